import { Component } from '../Component';
import type { Echo } from './Echo';
import type { Pen } from './Pen';

/** A component that shows something: its node's own picture, behind the node's children. */
export abstract class Drawable extends Component {
  /** Its picture changes only with its node, or when it calls `alter`. Any other is drawn anew in every frame. */
  get rests(): boolean {
    return false;
  }

  private below: Echo | null = null;
  private above: Echo | null = null;

  /** The picture once more, behind it. */
  get behind(): Echo | null {
    return this.below;
  }
  set behind(echo: Echo | null) {
    if (echo === this.below) return;
    this.below = echo;
    this.alter();
  }

  /** The picture once more, in front of it. */
  get over(): Echo | null {
    return this.above;
  }
  set over(echo: Echo | null) {
    if (echo === this.above) return;
    this.above = echo;
    this.alter();
  }

  /** Called while the node and the component are shown, in every frame in which it may look otherwise. Must not change the tree. */
  abstract draw(pen: Pen): void;

  /** It looks otherwise from now on. */
  protected alter(): void {
    this.node?.alter();
  }
}
