import { Component } from '../Component';
import type { Pen } from './Pen';

/** A component that shows something: its node's own picture, behind the node's children. */
export abstract class Drawable extends Component {
  /**
   * Called while the node and the component are shown, in every frame in which it may look otherwise: when the node has changed,
   * or after `alter`. A picture that never rests calls that here. Must not change the tree.
   */
  abstract draw(pen: Pen): void;

  /** It looks otherwise from now on. */
  protected alter(): void {
    this.node?.alter();
  }
}
