import type { Label } from '#engine/text/Label';
import { watchedNumber } from '#GameUtils/numbers';

/** Seconds in which a number reaches its new value, and seconds between two steps on the way. */
const rollTime = 0.4;
const stepTime = 0.05;

/** A number on a label. It counts up when it has grown, and changes at once when it has shrunk. */
export class Purse {
  private shown: number | null = null;
  private target = 0;
  private step = 0;
  private wait = 0;

  constructor(private readonly label: Label) {}

  /** Shows the next value at once, because it belongs to another player. */
  forget(): void {
    this.shown = null;
  }

  set(value: number): void {
    this.target = value;
    if (this.shown === null || value <= this.shown) this.write(value);
    // While the number counts up, each shot lowers its target a little. The steps don't get smaller by that, so that it still arrives in
    // time.
    else this.step = Math.max(this.step, Math.ceil((value - this.shown) * (stepTime / rollTime)));
  }

  update(dt: number): void {
    if (this.shown === null || this.shown >= this.target) return;
    this.wait -= dt;
    if (this.wait > 0) return;
    this.wait = stepTime;
    this.write(Math.min(this.target, this.shown + this.step));
  }

  private write(value: number): void {
    if (value >= this.target) this.step = 0;
    if (value === this.shown) return;
    this.shown = value;
    this.label.string = watchedNumber(value);
  }
}
