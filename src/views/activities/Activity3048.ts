import { Mgr } from '#common/Mgr';
import { Component } from '#engine/Component';

/** A cannon and wings on show. */
export class Activity3048 extends Component {
  onJoinBtnClicked(): void {
    Mgr.quickGame();
  }
}
