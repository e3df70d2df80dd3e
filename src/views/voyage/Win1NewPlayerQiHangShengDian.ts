import { Mgr } from '#common/Mgr';
import { rememberDeparture } from '#common/navigation/specialRoom';
import { WinBase } from '#common/windows/WinBase';
import { assets } from '#engine/assets/Assets';

/** Seconds until the ship has left. */
const sails = 3.8;

/** Welcomes players who open the voyage for the first time. The voyage's window follows. */
export class Win1NewPlayerQiHangShengDian extends WinBase {
  override onLoad(): void {
    rememberDeparture();
    this.scheduleOnce(this.goOn, sails);
    // The window is loaded now, so that the room doesn't show up between the two windows.
    assets.load('prefab', 'Win1/Win1QiHangShengDian', () => {});
  }

  /** Opens the voyage's window, at the end or when the player taps. If another window has opened meanwhile, that one stays. */
  readonly goOn = () => {
    if (Mgr.getWin2() || Mgr.getWin3()) this.close();
    else Mgr.showWin1('Win1QiHangShengDian');
  };
}
