import type { Node } from '../Node';
import { report } from '../report';
import { type Action, instant, type Play, type Run } from './Action';

class NodeRun implements Run {
  alive = true;
  private time = 0;
  private play: Play | null = null;

  constructor(
    readonly node: Node,
    readonly action: Action,
  ) {}

  /**
   * The action reads the node's state at the first step, not when it is started, so that the caller may still place the node after
   * `runAction`.
   */
  begin(): void {
    this.play ??= this.action.begin(this);
  }

  step(dt: number): void {
    this.time += dt;
    const { duration } = this.action;
    this.play?.(Math.min(this.time, duration));
    if (this.time >= duration - instant) this.alive = false;
  }
}

/** Runs the actions of all nodes, step by step. They pause while their node is inactive, and end when it is destroyed. */
export class ActionRunner {
  private readonly runs: NodeRun[] = [];

  run(node: Node, action: Action): void {
    if (node.isValid) this.runs.push(new NodeRun(node, action));
  }

  stop(node: Node, action: Action): void {
    for (const run of this.runs) if (run.node === node && run.action === action) run.alive = false;
  }

  stopAll(node: Node): void {
    for (const run of this.runs) if (run.node === node) run.alive = false;
  }

  step(dt: number): void {
    const { runs } = this;
    // Actions that are started by a callback in this step begin with the next one.
    const count = runs.length;
    // All new actions read their node's state before any of them changes it.
    this.each(count, (run) => run.begin());
    this.each(count, (run) => run.step(dt));
    let kept = 0;
    for (const run of runs) if (run.alive) runs[kept++] = run;
    runs.length = kept;
  }

  private each(count: number, act: (run: NodeRun) => void): void {
    for (let i = 0; i < count; i++) {
      const run = this.runs[i] as NodeRun;
      if (!run.alive || !run.node.awake) continue;
      try {
        act(run);
      } catch (error) {
        run.alive = false;
        report(error, 'action');
      }
    }
  }
}
