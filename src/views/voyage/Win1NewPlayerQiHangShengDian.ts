import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { assets } from '#engine/assets/Assets';

/** Seconds until the ship has sailed. */
const sails = 3.8;

/** Greets whoever looks at the voyage for the first time. Its window follows. */
export class Win1NewPlayerQiHangShengDian extends WinBase {
  override onLoad(): void {
    this.scheduleOnce(this.goOn, sails);
    // Nobody looks at the room in between.
    assets.load('prefab', 'Win1/Win1QiHangShengDian', () => {});
  }

  /** Also with a tap. */
  readonly goOn = () => Mgr.showWin1('Win1QiHangShengDian');
}
