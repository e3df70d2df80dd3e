import { Component } from '../Component';
import { isOver } from './area';
import type { TouchEvent } from './TouchEvent';

/** A component that receives the touches on its node's area. */
export abstract class TouchReceiver extends Component {
  /** Whether it also receives the touches of nodes inside its own. It may then claim them. */
  get overhears(): boolean {
    return false;
  }

  /** The mouse pointer's shape over its area. */
  get cursor(): 'default' | 'pointer' | 'text' {
    return 'default';
  }

  /** Whether the area is only a background. If a finger narrowly misses a button on a background, the button is pressed. */
  get isGround(): boolean {
    return false;
  }

  /** Whether a point of the scene lies in its area. */
  covers(x: number, y: number): boolean {
    return isOver(this.node, x, y);
  }

  touchStart(_event: TouchEvent): void {}
  touchMove(_event: TouchEvent): void {}
  touchEnd(_event: TouchEvent): void {}
  touchCancel(_event: TouchEvent): void {}

  /** Called when the mouse wheel turns over its area, with the distance to the right and down. Returns whether it used the turn. */
  wheel(_right: number, _down: number): boolean {
    return false;
  }
}
