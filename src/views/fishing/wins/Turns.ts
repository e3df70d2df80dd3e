import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';

/** Seconds after which a show no longer keeps others waiting, because something must have gone wrong. */
const longest = 90;
/** Seconds for which other wins still wait when a game's window has closed, because a window with the award may follow. */
const follows = 1;

/** Lets the great wins of each seat be shown one after the other, so that players can read them. */
export class Turns {
  private readonly seats = [0, 1, 2, 3].map(() => new SeatTurns());

  constructor(private readonly control: Component) {}

  /** The turns of a chair. Without an argument, the player's own. */
  of(chair = GameSceneData.getUserChairId() ?? 0): SeatTurns | undefined {
    return this.seats[chair];
  }

  /**
   * Calls `show` as soon as no win of the chair is being shown. If that takes longer than `seconds`, or if the room is left, `show` isn't
   * called.
   */
  whenFree(show: () => void, seconds = Number.POSITIVE_INFINITY, chair?: number): void {
    const turns = this.of(chair);
    const until = clock.now() + seconds * 1000;
    if (turns?.isFree() === false) turns.wait(() => this.control.isValid && clock.now() < until && show());
    else show();
  }

  /** Lets the player's other wins wait until `window` has closed. */
  holdFor(window: Node): void {
    const turns = this.of();
    turns?.begin(window);
    const end = () => turns?.end(window);
    whenGone(window, () => (this.control.isValid ? this.control.scheduleOnce(end, follows) : end()));
  }
}

/** The turns of one seat. A `teller` is an object that is being shown: a win or a window. */
class SeatTurns {
  /** Everything that is being shown, with the time at which it stops to keep others waiting. */
  private readonly telling = new Map<object, number>();
  private readonly waiting: (() => void)[] = [];

  /** Whether nothing is being shown, except by `teller` itself. */
  isFree(teller?: object): boolean {
    return [...this.telling].every(([one, until]) => one === teller || until <= clock.now());
  }

  begin(teller: object): void {
    if (!this.telling.has(teller)) this.telling.set(teller, clock.now() + longest * 1000);
  }

  /** Calls `call` as soon as everything has been shown. While a `teller` waits between two of its steps, it doesn't keep others waiting. */
  wait(call: () => void, teller?: object): void {
    if (teller) this.telling.delete(teller);
    this.waiting.push(call);
  }

  end(teller: object): void {
    this.telling.delete(teller);
    while (this.waiting.length > 0 && this.isFree()) this.waiting.shift()?.();
  }
}
