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

  /** Such a moment is lived through. */
  get isPast(): boolean {
    return this.past !== undefined;
  }

  forward(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  relive(moment: number, live: () => void): void {
    const before = this.past;
    this.past = moment;
    try {
      live();
    } finally {
      this.past = before;
    }
  }
}
