/** Milliseconds by which the machine's clock is put right without anybody noticing. */
const TOUCH = 5000;

/**
 * The machine's time. When its clock is set back, all tables would stand still for so long, and days would come twice: here time goes
 * on from where it was, until that clock has caught up or the server starts anew.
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
