import { Mgr } from '#common/Mgr';
import { Component } from '#engine/Component';

/** Presents a cannon and wings. */
export class Activity3048 extends Component {
  onJoinBtnClicked(): void {
    Mgr.quickGame();
  }
}
