import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** One draw or ten: the page's answers tell how much the player has to pay with. */
export class Draws extends Component {
  readonly owned!: Label;
  readonly buttons!: Button[];
  /** How many the buttons draw, and what that costs. */
  counts: readonly number[] = [1, 10];
  costs: readonly number[] = [];
  /** Called with how many are drawn. */
  draw: ClickHandler[] = [];
  /** Called when the player has too little; by the plus with `true`: there may be enough. */
  lacks: ClickHandler[] = [];
  /** A draw that the player can't pay for looks off: for what can only be earned. */
  pales = false;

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
    for (const [i, button] of this.buttons.entries()) button.looksOff = this.pales && !this.isEnough(i);
  }

  /** So many were drawn. The next answer tells what is left, but the window may have gone by then. */
  spend(count: number): void {
    this.have -= this.costs[this.counts.indexOf(count)] ?? 0;
  }

  onDraw(_event: unknown, way: string): void {
    if (this.isEnough(Number(way))) callAll(this.draw, this.counts[Number(way)]);
    else callAll(this.lacks);
  }

  onPlus(): void {
    callAll(this.lacks, true);
  }

  private isEnough(way: number): boolean {
    return this.have >= (this.costs[way] ?? 0);
  }
}
