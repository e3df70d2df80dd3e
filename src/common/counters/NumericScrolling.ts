import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { RollingNumber } from './RollingNumber';

export enum E_NumericScrollingType {
  /** Counts up to a value and stops there. */
  section = 0,
  /** Counts up without an end. */
  Incremental = 1,
}

/** Lets the number on its label grow, for example the gold in a pool. */
export class NumericScrolling extends Component {
  static override readonly requires = [Label];
  static override readonly single = true;

  scrollingType = E_NumericScrollingType.Incremental;
  /** Seconds between two steps. */
  scrollingSpeed = 0.02;
  addValue = 1000;
  /** The character between groups of three digits. */
  separator = '';
  /** The part of the value at which the type `section` starts to count. */
  sectionStartRatio = 0.8;

  private count: RollingNumber | null = null;

  setData(value: number): void {
    const isSection = this.scrollingType === E_NumericScrollingType.section;
    const least = Math.round(value * this.sectionStartRatio);
    // If the number is on its way already, it goes on from there: a pool must not fall because its value is sent again.
    const start = isSection ? Math.max(least, this.value <= value ? this.value : 0) : value;
    this.count = new RollingNumber(start, isSection ? value : Number.POSITIVE_INFINITY, this.addValue);
    this.schedule(this.roll, this.scrollingSpeed);
  }

  /** The number that the label shows now. */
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
