import { Mgr } from '#common/Mgr';
import { rememberDeparture } from '#common/navigation/specialRoom';
import { WinBase } from '#common/windows/WinBase';
import { assets } from '#engine/assets/Assets';

/** Seconds until the ship has sailed. */
const sails = 3.8;

/** Greets whoever looks at the voyage for the first time. Its window follows. */
export class Win1NewPlayerQiHangShengDian extends WinBase {
  override onLoad(): void {
    rememberDeparture();
    this.scheduleOnce(this.goOn, sails);
    // Nobody looks at the room in between.
    assets.load('prefab', 'Win1/Win1QiHangShengDian', () => {});
  }

  /** Also with a tap. What has opened over it meanwhile stays. */
  readonly goOn = () => {
    if (Mgr.getWin2() || Mgr.getWin3()) this.close();
    else Mgr.showWin1('Win1QiHangShengDian');
  };
}
