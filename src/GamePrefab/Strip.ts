import { playStrip } from '#common/animations/strips';
import { fadeIn } from '#engine/actions/index';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';

/** Repeats a series of pictures as soon as they are loaded. The node's name is the beginning of their names. */
export class Strip extends Component {
  static override readonly requires = [Sprite];

  atlas = '';
  frames = 0;
  /** The number of the first picture. */
  first = 0;
  /** The duration of each picture. */
  seconds = 0.09;
  /** Whether the pictures are unimportant. They are then loaded when nothing else is, and fade in. */
  isLate = false;

  override start(): void {
    const { node, atlas } = this;
    if (!this.isLate) this.play();
    else {
      node.opacity = 0;
      assets.loadLate('strip', `${atlas}/${node.name}_`, this, () => {
        this.play();
        node.runAction(fadeIn(0.5));
      });
    }
  }

  private play(): void {
    const { node, atlas, frames, first, seconds } = this;
    playStrip(node.getComponent(Sprite) as Sprite, atlas, `${node.name}_`, first + frames - 1, { loops: true, first, seconds });
  }
}
