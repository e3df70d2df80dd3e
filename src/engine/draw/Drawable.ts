import { Component } from '../Component';
import type { Pen } from './Pen';

/** A component that draws the node's own picture. The pictures of the node's children lie in front of it. */
export abstract class Drawable extends Component {
  /**
   * Called in every frame in which the picture may have changed: after a change of the node, or after `alter`. An animated picture calls
   * `alter` in here each time. It must not add, remove or move nodes.
   */
  abstract draw(pen: Pen): void;

  /** Tells the renderer that the picture has changed. */
  protected alter(): void {
    this.node?.alter();
  }
}
