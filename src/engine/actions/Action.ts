import type { Node } from '../Node';

/** Changes the pace of an action: maps the part of its time that has passed (0 to 1) to the part of the movement that is shown. */
export type Easing = (part: number) => number;

/** One run of an action on a node. `alive` is false after the run was stopped or has ended. */
export interface Run {
  readonly node: Node;
  readonly alive: boolean;
}

/** Shows the state at a time, in seconds since the run began. With an easing, the time can also lie before the start or after the end. */
export type Play = (time: number) => void;

/** Times that differ by less than this many seconds count as equal, because sums of steps are never exact. */
export const instant = 1e-6;

/**
 * Something that a node does over time, such as a movement. An action is only a description, so the same action may run several times, on
 * several nodes at once, and in several places of a sequence.
 */
export abstract class Action {
  /** In seconds; Infinity for an action that never ends. */
  readonly duration: number;
  private pace: Easing | null = null;

  constructor(duration: number) {
    // Callers divide a distance by a speed: 0 / 0 is NaN, and counts as 0 here.
    this.duration = Math.max(0, duration || 0);
  }

  /** Runs the whole action at an uneven pace. Works for sequences, too. */
  easing(pace: Easing): this {
    this.pace = pace;
    return this;
  }

  /** Begins a run from the node's current state. */
  begin(run: Run): Play {
    const { duration, pace } = this;
    const play = this.play(run);
    // The time is kept in an object because a plain variable would allocate memory for a new number at each step.
    const last = { time: Number.NaN };
    return (time) => {
      const now = duration < instant || Math.abs(time - duration) < instant ? duration : time;
      // An action that has ended must not write its last state again: it would overwrite what other code does with the node.
      if (now === last.time) return;
      last.time = now;
      play(pace && now > 0 && now < duration && duration < Number.POSITIVE_INFINITY ? pace(now / duration) * duration : now);
    };
  }

  /** Returns the action that leads back, at the mirrored pace. */
  reverse(): Action {
    const back = this.back();
    const { pace } = this;
    return pace ? back.easing((part) => 1 - pace(1 - part)) : back;
  }

  protected abstract play(run: Run): Play;
  protected abstract back(): Action;
}
