import type { ItemStrip } from '#common/forms/ItemStrip';
import { type Awards, shining } from '#common/items/awardItems';
import { WinBase } from '#common/windows/WinBase';

/** Shows what the winning and the losing camp get at the end. */
export class Win2DEpView extends WinBase {
  readonly winItem!: ItemStrip;
  readonly failItem!: ItemStrip;

  setActiveInfo(winner: Awards, loser: Awards): void {
    this.winItem.fill(shining(winner));
    this.failItem.fill(shining(loser));
  }
}
