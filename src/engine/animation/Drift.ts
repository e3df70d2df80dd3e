import { Component } from '../Component';
import { loop } from '../Loop';
import { NodeMotion, type NodeTracks } from './NodeMotion';

/**
 * Moves its node over and over by the game's own time. The same background in the next scene goes on where it was, without
 * a jump.
 */
export class Drift extends Component {
  tracks: NodeTracks = {};
  /** Seconds until it begins anew. */
  duration = 1;

  #motion: NodeMotion | null = null;

  override onEnable(): void {
    this.#motion = new NodeMotion(this.node, this.tracks);
    this.update();
  }

  override update(): void {
    this.#motion?.apply(loop.time % this.duration);
  }
}
