import type { Label } from '#engine/text/Label';
import { watchedNumber } from '#GameUtils/numbers';

/** Seconds in which a number reaches its new value, and between two steps of that. */
const rollTime = 0.4;
const stepTime = 0.05;

/** A number on a label. What was won counts up, what was spent is gone at once. */
export class Purse {
  private shown: number | null = null;
  private target = 0;
  private step = 0;
  private wait = 0;

  constructor(private readonly label: Label) {}

  /** Whatever comes next is another one's, and shown as it is. */
  forget(): void {
    this.shown = null;
  }

  set(value: number): void {
    this.target = value;
    if (this.shown === null || value <= this.shown) this.write(value);
    // It is told again and again, less the shots that are fired meanwhile: that holds nothing up.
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
