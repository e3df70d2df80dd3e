import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** Lets the number on its label run to another one. */
export class Roll extends Component {
  static override readonly requires = [Label];

  /** Formats a number. */
  write: (value: number) => string = fullNumber;

  private shown = 0;
  private way: { from: number; to: number; seconds: number; passed: number; arrived: () => void } | null = null;

  /** The number that the label shows, or is on its way to. Setting it shows it at once. */
  get value(): number {
    return this.way?.to ?? this.shown;
  }
  set value(value: number) {
    this.way = null;
    this.show(value);
  }

  /** Runs to a number. Resolves when the label shows it. */
  roll(to: number, seconds = 1): Promise<void> {
    return new Promise((arrived) => {
      this.way = { from: this.shown, to, seconds, passed: 0, arrived };
    });
  }

  override update(dt: number): void {
    const { way } = this;
    if (!way) return;
    way.passed += dt;
    const part = Math.min(1, way.passed / way.seconds);
    this.show(Math.round(way.from + (way.to - way.from) * part * (2 - part)));
    if (part < 1) return;
    this.way = null;
    way.arrived();
  }

  private show(value: number): void {
    this.shown = value;
    const label = this.getComponent(Label);
    if (label) label.string = this.write(value);
  }
}
