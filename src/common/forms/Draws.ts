import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** One draw or ten: the page's answers tell how much the player has to pay with. */
export class Draws extends Component {
  readonly owned!: Label;
  /** How many the buttons draw, and what that costs. */
  counts: readonly number[] = [1, 10];
  costs: readonly number[] = [];
  /** Called with how many are drawn. */
  draw: ClickHandler[] = [];
  /** Called when the player has too little; by the plus with `true`: there may be enough. */
  lacks: ClickHandler[] = [];

  /** What is paid with, if it lies in the bag. */
  item = 0;

  private count = 0;

  get have(): number {
    return this.count;
  }
  set have(count: number) {
    this.count = count;
    if (this.item > 0) BagData.setItemCnt(this.item, count);
    this.owned.string = fullNumber(count);
  }

  /** So many were drawn. The next answer tells what is left, but the window may have gone by then. */
  spend(count: number): void {
    this.have -= this.costs[this.counts.indexOf(count)] ?? 0;
  }

  onDraw(_event: unknown, way: string): void {
    if (this.have < (this.costs[Number(way)] ?? 0)) callAll(this.lacks);
    else callAll(this.draw, this.counts[Number(way)]);
  }

  onPlus(): void {
    callAll(this.lacks, true);
  }
}
