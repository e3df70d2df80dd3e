import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Seconds after which the player gets the screen back, whatever was waited for. */
const longestWait = 10;

/** Keeps the player from touching anything while a window or an answer is awaited. */
export class LoadingTips extends Component {
  /** What moves on the mask. */
  visual: Node | null = null;

  override onLoad(): void {
    this.scheduleOnce(() => this.node.destroy(), longestWait);
  }

  /** Leaves only the shade. */
  waitingNoLoading(): void {
    if (this.visual) this.visual.active = false;
  }
}
