import type { Node } from '../Node';

/** How the time of an action runs: from how much of it has passed to how much is shown, 0 to 1. */
export type Easing = (part: number) => number;

/** One run of an action on a node. It isn't alive any more once it was stopped or has ended. */
export interface Run {
  readonly node: Node;
  readonly alive: boolean;
}

/** Shows the state at a time in seconds since the begin. An easing may ask for times before the begin and after the end. */
export type Play = (time: number) => void;

/** Times closer than this are the same, whatever the sums of steps say. */
export const instant = 1e-6;

/**
 * What a node does over a time. It is only the description: the same action may run again, on several nodes at once and
 * in several places of a sequence.
 */
export abstract class Action {
  /** Seconds; without end, Infinity. */
  readonly duration: number;
  private pace: Easing | null = null;

  constructor(duration: number) {
    // A way of no length at no speed takes no time.
    this.duration = Math.max(0, duration || 0);
  }

  /** Lets the whole action, also a sequence, run unevenly. */
  easing(pace: Easing): this {
    this.pace = pace;
    return this;
  }

  /** Begins a run from where the node is now. */
  begin(run: Run): Play {
    const { duration, pace } = this;
    const play = this.play(run);
    // An object, as it holds a number without a new one being made at each step.
    const last = { time: Number.NaN };
    return (time) => {
      const now = duration < instant || Math.abs(time - duration) < instant ? duration : time;
      // What has ended must not go on to write its last state over what others do.
      if (now === last.time) return;
      last.time = now;
      play(pace && now > 0 && now < duration && duration < Number.POSITIVE_INFINITY ? pace(now / duration) * duration : now);
    };
  }

  /** The way back. */
  reverse(): Action {
    const back = this.back();
    const { pace } = this;
    return pace ? back.easing((part) => 1 - pace(1 - part)) : back;
  }

  protected abstract play(run: Run): Play;
  protected abstract back(): Action;
}
