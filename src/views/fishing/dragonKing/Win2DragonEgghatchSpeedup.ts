import type { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import type { Label } from '#engine/text/Label';
import { ItemId } from '#rules/ItemId';
import { Hatch } from './HatchPage';

/** The window in which the player can use an hourglass, so that an egg hatches a quarter of an hour earlier. */
export class Win2DragonEgghatchSpeedup extends WinBase {
  readonly itemCount!: Label;
  readonly lastTime!: Countdown;

  private ends = 0;
  private hatch: (how: Hatch) => void = () => {};

  /**
   * Must be called before the node is added to the scene. `ends` is the moment at which the egg hatches, in seconds on the server's clock.
   */
  init(ends: number, hatch: (how: Hatch) => void): void {
    Object.assign(this, { ends, hatch });
  }

  override onLoad(): void {
    this.itemCount.string = `${BagData.getItemCnt(ItemId.TimeHourglass)}`;
    this.lastTime.count(this.ends);
  }

  hatchClick(): void {
    if (BagData.getItemCnt(ItemId.TimeHourglass) < 1) Mgr.alertTxt('game_683');
    else this.hatch(Hatch.Sooner);
    this.close();
  }
}
