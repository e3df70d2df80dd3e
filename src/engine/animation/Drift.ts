import { Component } from '../Component';
import { loop } from '../Loop';
import { NodeMotion, type NodeTracks } from './NodeMotion';

/** Repeats a movement of its node by the game's own time. If the next scene has the same background, it goes on without a jump. */
export class Drift extends Component {
  tracks: NodeTracks = {};
  /** The length of one repetition, in seconds. */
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
