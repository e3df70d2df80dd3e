import { playStrip } from '#common/animations/strips';
import { fadeIn } from '#engine/actions/index';
import { assets } from '#engine/assets/Assets';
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
  /** Nobody misses it: it fades in when nothing else is on its way. */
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
