import { clock } from '#engine/time/Clock';

/** Seconds after which a show must have gone wrong: the others stop waiting for it. */
const longest = 90;

/** Lets the great wins of one seat be shown one after the other. A `teller` is whatever shows one: a win, or a window. */
export class Turns {
  /** What is being shown, and until when at the latest. */
  private readonly telling = new Map<object, number>();
  private readonly waiting: (() => void)[] = [];

  /** Whether nothing is being shown, except by `teller` itself. */
  isFree(teller?: object): boolean {
    return [...this.telling].every(([one, until]) => one === teller || until <= clock.now());
  }

  begin(teller: object): void {
    if (!this.telling.has(teller)) this.telling.set(teller, clock.now() + longest * 1000);
  }

  /** Calls back as soon as everything has been shown. A `teller` that waits between two of its steps doesn't keep others waiting. */
  wait(call: () => void, teller?: object): void {
    if (teller) this.telling.delete(teller);
    this.waiting.push(call);
  }

  end(teller: object): void {
    this.telling.delete(teller);
    while (this.waiting.length > 0 && this.isFree()) this.waiting.shift()?.();
  }
}
