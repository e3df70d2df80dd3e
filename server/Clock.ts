/** Corrections of the machine's clock up to so many milliseconds are taken as they are: nobody notices them. */
const TOUCH = 5000;

/**
 * The machine's time, except that it never jumps back. If the machine's clock is set back, all tables would stand still, and days would
 * come twice. Instead time goes on from where it was, until that clock has caught up or the server is restarted.
 */
export function steadyTime(machine = Date.now): () => number {
  let [last, ahead] = [0, 0];
  return () => {
    const time = machine();
    if (Math.abs(time - last) > TOUCH) ahead = Math.max(0, last + ahead - time);
    last = time;
    return time + ahead;
  };
}

/** The server's clock. The director can set it forward. */
export class Clock {
  private ahead = 0;
  private past?: number;

  constructor(private readonly source: () => number) {}

  /** Milliseconds since 1970. */
  now(): number {
    return this.past ?? this.present();
  }

  /** The real time, also while a missed moment is made up for. */
  present(): number {
    return this.source() + this.ahead;
  }

  /** Whether a missed moment is being made up for. */
  get isPast(): boolean {
    return this.past !== undefined;
  }

  forward(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  /** Calls `live` as if it were that moment, to make up for one that the server has missed. */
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
