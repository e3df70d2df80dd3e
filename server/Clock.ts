/** The server's clock, which can be set forward. */
export class Clock {
  private ahead = 0;
  private past?: number;

  constructor(private readonly source: () => number) {}

  /** Milliseconds since 1970. */
  now(): number {
    return this.past ?? this.present();
  }

  /** The same, also while a moment that was missed is lived through. */
  present(): number {
    return this.source() + this.ahead;
  }

  forward(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  relive(moment: number, live: () => void): void {
    this.past = moment;
    live();
    this.past = undefined;
  }
}
