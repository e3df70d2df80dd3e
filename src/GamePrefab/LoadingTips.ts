import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Seconds after which the mask disappears, even if the answer hasn't come. */
const longestWait = 10;

/** Blocks all touches while a window or an answer is awaited. */
export class LoadingTips extends Component {
  /** The animation on the mask. */
  visual: Node | null = null;

  override onLoad(): void {
    this.scheduleOnce(() => this.node.destroy(), longestWait);
  }

  /** Hides the animation, so that only the dark background remains. */
  waitingNoLoading(): void {
    if (this.visual) this.visual.active = false;
  }
}
