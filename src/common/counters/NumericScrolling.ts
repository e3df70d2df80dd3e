import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { RollingNumber } from './RollingNumber';

export enum E_NumericScrollingType {
  /** Up to a value. */
  section = 0,
  /** Without end. */
  Incremental = 1,
}

/** Lets the number on its label grow, as that of a pool. */
export class NumericScrolling extends Component {
  static override readonly requires = [Label];
  static override readonly single = true;

  scrollingType = E_NumericScrollingType.Incremental;
  /** Seconds between two steps. */
  scrollingSpeed = 0.02;
  addValue = 1000;
  /** Between groups of three digits. */
  separator = '';
  /** Up to a value it grows from this part of it. */
  sectionStartRatio = 0.8;

  private count: RollingNumber | null = null;

  setData(value: number): void {
    const isSection = this.scrollingType === E_NumericScrollingType.section;
    const least = Math.round(value * this.sectionStartRatio);
    // What is on its way there goes on: a pool doesn't fall when it is told anew.
    const start = isSection ? Math.max(least, this.value <= value ? this.value : 0) : value;
    this.count = new RollingNumber(start, isSection ? value : Number.POSITIVE_INFINITY, this.addValue);
    this.schedule(this.roll, this.scrollingSpeed);
  }

  /** What stands there now. */
  get value(): number {
    return this.count?.value ?? 0;
  }

  private readonly roll = (): void => {
    const { count } = this;
    const label = this.getComponent(Label);
    if (!count || !label) return;
    if (!count.advance()) this.unschedule(this.roll);
    label.string = fullNumber(count.value, this.separator);
  };
}
