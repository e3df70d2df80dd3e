import type { Node } from '../Node';
import { Action, instant, type Play, type Run } from './Action';

/** An action that changes its node according to the part of its time that has passed: 0 at the start, 1 at the end. */
export class Motion extends Action {
  /** `start` reads the node's current state and returns the function that changes it. Without `opposite`, the action can't be reversed. */
  constructor(
    duration: number,
    private readonly start: (node: Node) => (part: number) => void,
    private readonly opposite?: () => Action,
  ) {
    super(duration);
  }

  protected play({ node }: Run): Play {
    const change = this.start(node);
    const { duration } = this;
    return (time) => change(duration < instant ? 1 : time / duration);
  }

  protected back(): Action {
    if (!this.opposite) throw new Error("An action towards a fixed state, such as moveTo, can't be reversed");
    return this.opposite();
  }
}
