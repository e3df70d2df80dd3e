import { Component } from '#engine/Component';
import { Mgr } from '../../common/Mgr';

/** A cannon and wings on show. */
export class Activity3048 extends Component {
  onJoinBtnClicked(): void {
    Mgr.quickGame();
  }
}
