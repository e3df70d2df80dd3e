import { WinBase } from '#common/windows/WinBase';
import { invite } from './share';

/** Sends friends the way into the game. */
export class Win2NewRedPacketsSend extends WinBase {
  onShareBtnClicked(): void {
    invite();
  }
}
