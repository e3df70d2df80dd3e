import { guarded } from '../report';
import { Action, instant, type Play, type Run } from './Action';
import { Motion } from './Motion';

export function delay(duration: number): Action {
  return new Motion(
    duration,
    () => () => {},
    () => delay(duration),
  );
}

/** If the callback throws, the error is reported and the sequence goes on. */
export function call(callback: () => void): Action {
  return new Motion(
    0,
    () => () => guarded('action', callback),
    () => call(callback),
  );
}

/** Destroys the node. */
export function removeSelf(): Action {
  return new Motion(0, (node) => () => node.destroy(), removeSelf);
}

/** Runs the steps one after another. One long frame can finish several steps. */
export function sequence(...steps: Action[]): Action {
  return new Sequence(steps);
}

/** Runs all parts at once. It ends when the longest one ends. */
export function parallel(...parts: Action[]): Action {
  return new Parallel(parts);
}

export function repeat(action: Action, times: number): Action {
  return times < 1 ? delay(0) : new Repeat(action, times);
}

export function repeatForever(action: Action): Action {
  return new Repeat(action, Number.POSITIVE_INFINITY);
}

/** Returns the action that leads back. Throws for actions towards a fixed state, such as `moveTo`, which have no way back. */
export function reverse(action: Action): Action {
  return action.reverse();
}

/** Runs an action `factor` times as fast. */
export function speed(action: Action, factor: number): Action {
  return new Speed(action, factor);
}

class Sequence extends Action {
  /** For each step, its end in seconds since the start of the sequence. */
  private readonly ends: readonly number[];

  constructor(private readonly steps: readonly Action[]) {
    let end = 0;
    const ends = steps.map((step) => (end += step.duration));
    super(end);
    this.ends = ends;
  }

  protected play(run: Run): Play {
    const { steps, ends } = this;
    let index = 0;
    let current = steps[0]?.begin(run);
    return (time) => {
      while (index < steps.length - 1 && time >= (ends[index] as number) - instant) {
        current?.((steps[index] as Action).duration);
        if (!run.alive) return;
        index++;
        current = steps[index]?.begin(run);
      }
      // An easing may swing back to a time before this step began; the step then runs backwards.
      current?.(index === 0 ? time : time - (ends[index - 1] as number));
    };
  }

  protected back(): Action {
    return new Sequence(this.steps.map((step) => step.reverse()).reverse());
  }
}

class Parallel extends Action {
  constructor(private readonly parts: readonly Action[]) {
    super(Math.max(0, ...parts.map((part) => part.duration)));
  }

  protected play(run: Run): Play {
    const { parts, duration } = this;
    const plays = parts.map((part) => part.begin(run));
    return (time) => {
      for (let i = 0; i < plays.length && run.alive; i++) {
        const own = (parts[i] as Action).duration;
        plays[i]?.(own < duration ? Math.min(time, own) : time);
      }
    };
  }

  protected back(): Action {
    return new Parallel(this.parts.map((part) => part.reverse()));
  }
}

class Repeat extends Action {
  constructor(
    private readonly action: Action,
    private readonly times: number,
  ) {
    super(times === Number.POSITIVE_INFINITY ? times : action.duration * times);
  }

  protected play(run: Run): Play {
    const { action, times } = this;
    const length = action.duration;
    let done = 0;
    let current = action.begin(run);
    return (time) => {
      while (done < times - 1 && time >= (done + 1) * length - instant) {
        current(length);
        if (!run.alive) return;
        done++;
        current = action.begin(run);
        // An action that takes no time would loop here for ever, so it runs once per frame.
        if (length < instant && times === Number.POSITIVE_INFINITY) return;
      }
      current(time - done * length);
    };
  }

  protected back(): Action {
    return new Repeat(this.action.reverse(), this.times);
  }
}

class Speed extends Action {
  constructor(
    private readonly action: Action,
    private readonly factor: number,
  ) {
    super(action.duration / factor);
  }

  protected play(run: Run): Play {
    const current = this.action.begin(run);
    return (time) => current(time * this.factor);
  }

  protected back(): Action {
    return new Speed(this.action.reverse(), this.factor);
  }
}
