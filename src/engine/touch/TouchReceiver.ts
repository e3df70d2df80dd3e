import { Component } from '../Component';
import { isOver } from './area';
import type { TouchEvent } from './TouchEvent';

/** A component that takes the touches on its node's area. */
export abstract class TouchReceiver extends Component {
  /** Also hears the touches that nodes inside its own take, and may claim them. */
  get overhears(): boolean {
    return false;
  }

  /** What the mouse looks like over it. */
  get cursor(): 'default' | 'pointer' | 'text' {
    return 'default';
  }

  /** Only the ground of what lies in its node: a finger that just misses a button there means the button. */
  get isGround(): boolean {
    return false;
  }

  /** Whether a point of the scene belongs to its area. */
  covers(x: number, y: number): boolean {
    return isOver(this.node, x, y);
  }

  touchStart(_event: TouchEvent): void {}
  touchMove(_event: TouchEvent): void {}
  touchEnd(_event: TouchEvent): void {}
  touchCancel(_event: TouchEvent): void {}

  /** The mouse wheel over its area, to the right and down; true if it did something with it. */
  wheel(_right: number, _down: number): boolean {
    return false;
  }
}
