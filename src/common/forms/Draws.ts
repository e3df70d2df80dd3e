import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** Buttons for one draw or several. The page sets how much the player has to pay with, as the server's answers tell it. */
export class Draws extends Component {
  readonly owned!: Label;
  readonly buttons!: Button[];
  /** How many draws each button makes, and what they cost. */
  counts: readonly number[] = [1, 10];
  costs: readonly number[] = [];
  /** Called with the number of draws. */
  draw: ClickHandler[] = [];
  /** Called with `false` when the player has too little, and with `true` when they tap the plus: then they may have enough. */
  lacks: ClickHandler[] = [];
  /** Whether draws that the player can't pay for look disabled. For currencies that can't be bought. */
  pales = false;

  /** The item that draws cost, if it is one from the bag. */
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

  /** Subtracts the price of a number of draws. The server's next answer tells what is left, but the window may be closed by then. */
  spend(count: number): void {
    this.have -= this.costs[this.counts.indexOf(count)] ?? 0;
  }

  onDraw(_event: unknown, way: string): void {
    if (this.isEnough(Number(way))) callAll(this.draw, this.counts[Number(way)]);
    else callAll(this.lacks, false);
  }

  onPlus(): void {
    callAll(this.lacks, true);
  }

  private isEnough(way: number): boolean {
    return this.have >= (this.costs[way] ?? 0);
  }
}
