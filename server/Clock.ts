/** The server's clock, which can be set forward. */
export class Clock {
  private ahead = 0;

  constructor(private readonly source: () => number) {}

  /** Milliseconds since 1970. */
  now(): number {
    return this.source() + this.ahead;
  }

  forward(milliseconds: number): void {
    this.ahead += milliseconds;
  }
}
