import type { Point } from '../Matrix';
import type { Node } from '../Node';
import type { ManualClock } from '../time/ManualClock';
import { touches } from '../touch/Touches';

/** A finger that tests can move. */
export class Finger {
  private at: Point = { x: 0, y: 0 };

  constructor(
    private readonly clock: ManualClock,
    private readonly id = 1,
  ) {}

  /** Taps the middle of a node's area. */
  tap(node: Node): void {
    this.down(node);
    this.up();
  }

  down(on: Node | Point): void {
    this.at = 'children' in on ? middle(on) : { x: on.x, y: on.y };
    touches.start(this.id, this.at.x, this.at.y);
  }

  /** Moves the finger evenly over some frames. Positive y is up. */
  move(x: number, y: number, seconds = 0.1): void {
    const steps = Math.max(1, Math.round(seconds * 60));
    for (let i = 0; i < steps; i++) {
      this.at = { x: this.at.x + x / steps, y: this.at.y + y / steps };
      touches.move(this.id, this.at.x, this.at.y);
      this.clock.play(1 / 60);
    }
  }

  up(): void {
    touches.end(this.id, this.at.x, this.at.y);
  }

  cancel(): void {
    touches.cancel(this.id);
  }
}

function middle(node: Node): Point {
  return node.convertToWorldSpace({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
}
