import { stage } from '#engine/Stage';
import { Strip } from './Strip';

/** How far a fish swims beyond the screen's edge before it appears again on the other side. */
const beyond = 120;

/**
 * A fish in the background. It swims past again and again, in the direction in which it looks: to the right, or to the left if it is
 * mirrored.
 */
export class Swimmer extends Strip {
  override atlas = 'Game/fishuv/fishgroup1';
  override frames = 12;
  /** In design units per second. */
  speed = 40;

  override update(dt: number): void {
    const { node } = this;
    const way = Math.sign(node.scaleX);
    const edge = stage.width / 2 + beyond;
    node.x += way * this.speed * dt;
    if (node.x * way > edge) node.x = -way * edge;
  }
}
