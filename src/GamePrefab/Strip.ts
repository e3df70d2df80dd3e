import { playFrameAni } from '#common/animations/strips';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';

/** Shows a strip of pictures over and over, from the moment they are loaded. Its node is named after them. */
export class Strip extends Component {
  static override readonly requires = [Sprite];

  atlas = '';
  frames = 0;
  /** The number of the first one. */
  first = 0;
  /** For each picture. */
  seconds = 0.09;

  override start(): void {
    const { node, atlas, frames, first, seconds } = this;
    playFrameAni(node.getComponent(Sprite) as Sprite, atlas, true, `${node.name}_`, first + frames - 1, true, null, first, seconds);
  }
}
