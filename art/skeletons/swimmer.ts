import type { AnimationSource, BoneSource, SkeletonSource, SlotSource } from '#engine/animation/SkeletonSource';
import { type Point, type Points, pointsOf } from '../draw';
import { creature, type OwnMovements } from './creature';
import { cut, slice } from './cut';
import { ease, together, wave } from './motion';

export interface Part {
  /** The part's drawing, in its place on the body. */
  drawing?: string;
  /** A finished picture, or the name of the part whose picture is used. */
  picture?: string;
  like?: string;
  /** The point on which the part hangs. */
  joint: Point;
  /** The part's angle at rest, in degrees, anticlockwise. If it is given, the part is drawn lying flat. */
  angle?: number;
  scale?: number;
  behind?: boolean;
  /** How far the part swings to each side, in degrees, and how much later than the body, in beats. */
  flap?: number;
  lag?: number;
  /** Drawings that replace the usual one when the creature winks, and when it has been caught. */
  shut?: string;
  caught?: string;
  /** The opacity, from 0 to 1. */
  alpha?: number;
}

export interface Swimmer {
  /** The drawing of the whole body without its parts, facing right. */
  body: string;
  /** The places where the body bends, from the neck to the tail. The head in front of the neck is stiff. */
  spine: Points;
  /** The parts, from back to front. */
  parts: Record<string, Part>;
  /** The seconds for one beat of the tail. */
  beat?: number;
  /** How far the tail swings, in degrees, and how many waves run along the body. */
  swing?: number;
  waves?: number;
  own?: OwnMovements;
  /** The point of the body by which the game places the creature. */
  middle?: Point;
}

/** A distance beyond every nose and tail. */
const far = 999;

/**
 * A creature that swims by bending. Its body is cut into slices on a chain of bones. Fins, eyes and jaws hang on the slice where they grow.
 */
export function swimmer({ body, parts, beat = 1, swing = 24, waves = 0.6, own, middle = [0, 0], ...kind }: Swimmer): SkeletonSource {
  const spine = pointsOf(kind.spine);
  const pictures: Record<string, string> = {};
  const bones: BoneSource[] = [{ name: 'root' }, { name: 'whole', parent: 'root' }];
  const last = spine.length;
  const nameOf = (piece: number) => (piece === 0 ? 'head' : `body${piece}`);
  const jointOf = (piece: number) => spine[Math.max(0, piece - 1)] as Point;
  const step = ([x, y]: Point, [fromX, fromY]: Point) => ({ x: x - fromX, y: fromY - y });

  const trunk: SlotSource[] = [];
  for (let i = 0; i <= last; i++) {
    const [name, joint] = [nameOf(i), jointOf(i)];
    pictures[name] = slice(body, joint, spine[i]?.[0] ?? -far, i === 0 ? far : joint[0]);
    const chained = i > 1;
    bones.push({ name, parent: chained ? nameOf(i - 1) : 'whole', ...step(joint, chained ? jointOf(i - 1) : middle) });
    trunk.unshift({ name, bone: name, picture: name });
  }

  const behind: SlotSource[] = [];
  const front: SlotSource[] = [];
  for (const [name, part] of Object.entries(parts)) {
    const { drawing, joint, shut, caught, like, angle, scale, alpha } = part;
    const piece = spine.filter(([x]) => x >= joint[0]).length;
    const pose = { ...(angle ? { angle } : {}), ...(scale ? { scaleX: scale, scaleY: scale } : {}) };
    bones.push({ name, parent: nameOf(piece), ...step(joint, jointOf(piece)), ...pose });
    if (part.picture) pictures[name] = part.picture;
    else if (drawing) pictures[name] = cut(drawing, joint);
    if (shut) pictures[`${name}Shut`] = cut(shut, joint);
    if (caught) pictures[`${name}Caught`] = cut(caught, joint);
    (part.behind ? behind : front).push({ name, bone: name, picture: like ?? name, ...(alpha === undefined ? {} : { alpha }) });
  }

  const swim = (duration: number, beats: number, strength: number): AnimationSource => {
    const moves: NonNullable<AnimationSource['bones']> = {
      head: { angle: wave(duration, -swing * 0.1 * strength, { beats }) },
    };
    for (let i = 1; i <= last; i++) {
      // Each slice adds a part of the swing. These parts grow towards the tail.
      const share = (2.8 * i) / (last * (last + 1));
      moves[nameOf(i)] = { angle: wave(duration, swing * strength * share, { beats, lag: (waves * i) / last }) };
    }
    for (const [name, { flap = 0, lag = 0 }] of Object.entries(parts)) {
      if (flap) moves[name] = { angle: wave(duration, flap, { beats, lag }) };
    }
    return { duration, bones: moves };
  };
  /** The bend of a creature that swims a loop, with its nose and tail up. */
  const bend = (duration: number): AnimationSource => {
    const curve = (size: number, lag: number) => ({
      angle: ease(0, 0, duration * (0.25 + lag), size, duration * (0.6 + lag), size, duration, 0),
    });
    const trunkBends = Array.from({ length: last }, (_, i) => [nameOf(i + 1), curve(-85 / last, (0.2 * i) / last)]);
    return together(swim(duration, 1, 1), { bones: { ...Object.fromEntries(trunkBends), head: curve(14, 0) } });
  };
  return creature({ pictures, bones, slots: [...behind, ...trunk, ...front], beat, swim, bend, own });
}
