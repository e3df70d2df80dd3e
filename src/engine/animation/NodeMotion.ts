/*
 * Turns the tracks of one node into curves, and writes their values for a given time straight to
 * the node. The curves are built once, in the constructor, so later changes to the tracks have no
 * effect. The values depend only on the time passed in, so it may jump forwards or back.
 */
import type { Node } from '../Node';
import { Curve } from './Curve';
import type { Key } from './SkeletonSource';

type NumberProperty = 'x' | 'y' | 'scaleX' | 'scaleY' | 'angle' | 'opacity';

/** What a clip changes on one node. The values are absolute, not offsets. */
export interface NodeTracks extends Partial<Record<NumberProperty, Key[]>> {
  /** As 0xRRGGBB. */
  color?: Key[];
  active?: [time: number, shown: boolean][];
}

const numberProperties: readonly NumberProperty[] = ['x', 'y', 'scaleX', 'scaleY', 'angle', 'opacity'];

/** Changes one node over time, as its keys say. */
export class NodeMotion {
  private readonly curves: [NumberProperty, Curve][];
  /** Red, green and blue change separately. */
  private readonly color: Curve[];
  private readonly active: Curve | null;

  constructor(
    private readonly node: Node,
    tracks: NodeTracks,
  ) {
    // A property without keys gets no curve, so `apply` leaves it as other code has set it.
    this.curves = numberProperties.flatMap((property): [NumberProperty, Curve][] => {
      const keys = tracks[property];
      return keys ? [[property, new Curve(keys)]] : [];
    });
    const { color, active } = tracks;
    const channel = (keys: Key[], shift: number) => new Curve(keys.map(([time, value, way]): Key => [time, (value >> shift) & 255, way]));
    this.color = color ? [16, 8, 0].map((shift) => channel(color, shift)) : [];
    this.active = active ? new Curve(active.map(([time, shown]): Key => [time, shown ? 1 : 0, 'step'])) : null;
  }

  apply(time: number): void {
    const { node } = this;
    if (!node.isValid) return;
    for (const [property, curve] of this.curves) node[property] = curve.at(time);
    // Without this check, a node with no color track would turn black, as the sum starts from 0.
    // Halfway from 0xff0000 to 0x0000ff, red and blue are 127.5 and round to 128, which gives
    // 0x800080.
    if (this.color.length > 0) {
      node.color = this.color.reduce((color, curve) => (color << 8) | Math.round(curve.at(time)), 0);
    }
    if (this.active) node.active = this.active.at(time) > 0;
  }
}
