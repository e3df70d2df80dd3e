import { clock } from '#engine/time/Clock';

/** Seconds after which one has gone wrong: nothing waits for it any more. */
const longest = 90;

/** Great wins of one seat are told one after the other. */
export class Turns {
  /** Until when each is told at the latest. */
  private readonly telling = new Map<object, number>();
  private readonly waiting: (() => void)[] = [];

  /** Nothing is told, or only what belongs to this one. */
  isFree(teller?: object): boolean {
    return [...this.telling].every(([one, until]) => one === teller || until <= clock.now());
  }

  begin(teller: object): void {
    if (!this.telling.has(teller)) this.telling.set(teller, clock.now() + longest * 1000);
  }

  /** Calls back as soon as all has been told. One that has told a part of its own keeps nobody waiting meanwhile. */
  wait(call: () => void, teller?: object): void {
    if (teller) this.telling.delete(teller);
    this.waiting.push(call);
  }

  end(teller: object): void {
    this.telling.delete(teller);
    while (this.waiting.length > 0 && this.isFree()) this.waiting.shift()?.();
  }
}
