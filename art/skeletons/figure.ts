import type { BoneSource, SkeletonSource, SlotSource } from '#engine/animation/SkeletonSource';
import type { Point } from '../draw';
import { hundredth } from '../rounding';
import { cut } from './cut';

export interface Limb {
  /** The name of the limb on which this one hangs. */
  on?: string;
  /**
   * The joint: a point of the whole figure, or a distance along the limb on which this one hangs. The joint of the first limb is the point
   * by which the game places the figure.
   */
  at: Point | number;
  /**
   * The limb's angle at rest, in degrees, anticlockwise. If `at` is a point, it is the angle on the whole figure; if `at` is a distance, it
   * is the angle to the limb before.
   */
  angle?: number;
  /** The limb, drawn in its place on the figure. A limb with an angle is drawn lying flat, with its joint at (0,0). */
  drawing?: string;
  /** Drawings that replace the usual one when the creature winks, and when it has been caught. */
  shut?: string;
  caught?: string;
  /** A finished picture in place of a drawing. */
  picture?: string;
  /** The name of another limb whose picture is used. */
  like?: string;
  mirrored?: boolean;
  scale?: number;
  /** Limbs with a higher depth are in front. With equal depths, the later one is. */
  depth?: number;
  glow?: boolean;
  /** The opacity, from 0 to 1. */
  alpha?: number;
}

/** Makes the pictures, bones and slots of a figure with joints. Each limb must come after the one on which it hangs. */
export function figure(limbs: Record<string, Limb>): Omit<SkeletonSource, 'animations'> {
  const pictures: Record<string, string> = {};
  const bones: BoneSource[] = [];
  const slots: (SlotSource & { depth: number })[] = [];
  for (const [name, limb] of Object.entries(limbs)) {
    const { on, angle = 0, drawing, picture, like, mirrored = false, scale = 1, depth = 0, glow, alpha } = limb;
    const place = typeof limb.at === 'number' ? { x: limb.at, angle } : seenFrom(limbs[on ?? name], limb.at, angle);
    bones.push({ name, ...(on === undefined ? {} : { parent: on }), ...place, scaleX: scale, scaleY: mirrored ? -scale : scale });
    const joint: Point = angle === 0 && typeof limb.at !== 'number' ? limb.at : [0, 0];
    if (picture) pictures[name] = picture;
    else if (drawing) pictures[name] = cut(drawing, joint);
    if (limb.shut) pictures[`${name}Shut`] = cut(limb.shut, joint);
    if (limb.caught) pictures[`${name}Caught`] = cut(limb.caught, joint);
    if (picture || drawing || like) {
      slots.push({ name, bone: name, picture: like ?? name, depth, ...(glow ? { glow } : {}), ...(alpha === undefined ? {} : { alpha }) });
    }
  }
  slots.sort((a, b) => a.depth - b.depth);
  return { pictures, bones, slots: slots.map(({ depth: _, ...slot }) => slot) };
}

/** Converts a point of the figure to the space of the limb that carries it. */
function seenFrom(carrier: Limb | undefined, [x, y]: Point, angle: number) {
  const [fromX, fromY] = Array.isArray(carrier?.at) ? (carrier.at as Point) : [0, 0];
  const lean = carrier?.angle ?? 0;
  const turn = (lean * Math.PI) / 180;
  const [dx, dy] = [x - fromX, fromY - y];
  return {
    x: hundredth(dx * Math.cos(turn) + dy * Math.sin(turn)),
    y: hundredth(dy * Math.cos(turn) - dx * Math.sin(turn)),
    angle: angle - lean,
  };
}
