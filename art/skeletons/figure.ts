import type { BoneSource, SkeletonSource, SlotSource } from '#engine/animation/SkeletonSource';
import type { Point } from '../draw';
import { cut } from './cut';

export interface Limb {
  /** The limb that it hangs on. */
  on?: string;
  /** Where it is joined: seen on the whole figure, or steps along the limb that it hangs on. The first one's is where the game holds it. */
  at: Point | number;
  /** How it lies at rest, in degrees, anticlockwise: seen on the whole figure, or after steps from the limb before. */
  angle?: number;
  /** Drawn in its place on the figure; one with an angle lies flat, its joint at (0,0). */
  drawing?: string;
  /** How it looks in a wink, and once its owner has been caught. */
  shut?: string;
  caught?: string;
  /** A picture that is finished already. */
  picture?: string;
  /** Shows the picture of another limb. */
  like?: string;
  mirrored?: boolean;
  scale?: number;
  /** Higher ones lie in front; equal ones in the order of writing. */
  depth?: number;
  glow?: boolean;
  /** 0 to 1. */
  alpha?: number;
}

/** The pictures, bones and slots of a jointed figure. Limbs stand before those that hang on them. */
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

/** A place on the figure in the space of the limb that carries it. */
function seenFrom(carrier: Limb | undefined, [x, y]: Point, angle: number) {
  const [fromX, fromY] = Array.isArray(carrier?.at) ? (carrier.at as Point) : [0, 0];
  const lean = carrier?.angle ?? 0;
  const turn = (lean * Math.PI) / 180;
  const [dx, dy] = [x - fromX, fromY - y];
  return {
    x: round(dx * Math.cos(turn) + dy * Math.sin(turn)),
    y: round(dy * Math.cos(turn) - dx * Math.sin(turn)),
    angle: angle - lean,
  };
}

const round = (value: number) => Math.round(value * 100) / 100;
