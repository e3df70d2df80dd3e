import type { Node } from '../Node';
import { Action, instant, type Play, type Run } from './Action';

/** Changes its node by how much of the time has passed: 0 at the begin, 1 at the end. */
export class Motion extends Action {
  /** `start` reads where the node is and gives the function that changes it. Without `opposite` there is no way back. */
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
    if (!this.opposite) throw new Error('An action towards a fixed state has no way back');
    return this.opposite();
  }
}
