import { WinBase } from '#common/windows/WinBase';
import { invite } from './share';

/** Lets the player send friends a link to the game. */
export class Win2NewRedPacketsSend extends WinBase {
  onShareBtnClicked(): void {
    invite();
  }
}
