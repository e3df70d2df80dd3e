import type { TouchEvent } from '#engine/touch/TouchEvent';
import { TouchReceiver } from '#engine/touch/TouchReceiver';

/** How far a finger must move sideways to turn the page. */
const swipe = 50;

/** Turned by a finger that moves sideways over it. The things under the finger can still be tapped. */
export class Swipe extends TouchReceiver {
  /** Called with 1 for the next page, and with -1 for the previous one. */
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
