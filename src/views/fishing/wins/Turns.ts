import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';

/** Seconds after which a show must have gone wrong: the others stop waiting for it. */
const longest = 90;
/** Seconds for which other wins still wait when a game's window has closed: one with the award may follow. */
const follows = 1;

/** Lets the great wins of each seat be shown one after the other, so that every one can be read. */
export class Turns {
  private readonly seats = [0, 1, 2, 3].map(() => new SeatTurns());

  constructor(private readonly control: Component) {}

  /** The turns of a chair, by default the player's own. */
  of(chair = GameSceneData.getUserChairId() ?? 0): SeatTurns | undefined {
    return this.seats[chair];
  }

  /** Calls `show` once no win of the chair is being shown. It isn't called any more after so many seconds, or when the room has gone. */
  whenFree(show: () => void, seconds = Number.POSITIVE_INFINITY, chair?: number): void {
    const turns = this.of(chair);
    const until = clock.now() + seconds * 1000;
    if (turns?.isFree() === false) turns.wait(() => this.control.isValid && clock.now() < until && show());
    else show();
  }

  /** The player's other wins wait until `window` has gone. */
  holdFor(window: Node): void {
    const turns = this.of();
    turns?.begin(window);
    const end = () => turns?.end(window);
    whenGone(window, () => (this.control.isValid ? this.control.scheduleOnce(end, follows) : end()));
  }
}

/** The turns of one seat. A `teller` is whatever shows something: a win, or a window. */
class SeatTurns {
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
