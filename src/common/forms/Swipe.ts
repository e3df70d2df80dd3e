import type { TouchEvent } from '#engine/touch/TouchEvent';
import { TouchReceiver } from '#engine/touch/TouchReceiver';

/** A finger that has gone so far sideways turns the page. */
const swipe = 50;

/** What lies here is turned by a finger that goes sideways over it. What is under the finger hears taps all the same. */
export class Swipe extends TouchReceiver {
  /** Called with 1 for what comes next, and -1 for what was before. */
  turned: ((by: number) => void) | null = null;

  #finger: number | null = null;

  override get overhears(): boolean {
    return true;
  }

  override touchStart({ id }: TouchEvent): void {
    this.#finger = id;
  }

  override touchMove(event: TouchEvent): void {
    const way = event.x - event.startX;
    if (event.id !== this.#finger || Math.abs(way) <= swipe) return;
    this.#finger = null;
    event.claim();
    this.turn(-Math.sign(way));
  }

  override touchEnd(): void {
    this.#finger = null;
  }

  turn(by: number): void {
    this.turned?.(by);
  }
}
