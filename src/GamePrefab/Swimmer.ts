import { stage } from '#engine/Stage';
import { Strip } from './Strip';

/** A fish turns up again when it is this far beyond the edge. */
const beyond = 120;

/** A fish of a background. It swims past over and over, the way it looks: to the right unless mirrored. */
export class Swimmer extends Strip {
  override atlas = 'Game/fishuv/fishgroup1';
  override frames = 12;
  /** Way in a second. */
  speed = 40;

  override update(dt: number): void {
    const { node } = this;
    const way = Math.sign(node.scaleX);
    const edge = stage.width / 2 + beyond;
    node.x += way * this.speed * dt;
    if (node.x * way > edge) node.x = -way * edge;
  }
}
