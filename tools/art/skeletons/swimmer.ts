import type { AnimationSource, BoneSource, SkeletonSource, SlotSource } from '#engine/animation/SkeletonSource';
import { type Point, type Points, pointsOf } from '../draw';
import { creature, type OwnMovements } from './creature';
import { cut, slice } from './cut';
import { wave } from './motion';

export interface Part {
  /** In its place on the body. */
  drawing: string;
  /** Where it hangs. */
  joint: Point;
  behind?: boolean;
  /** How far it swings, in degrees to each side, and how much later than the body, in beats. */
  flap?: number;
  lag?: number;
  /** How it looks in a wink, and once the creature has been caught. */
  shut?: string;
  caught?: string;
}

export interface Swimmer {
  /** The trunk in one piece, facing right. */
  body: string;
  /** Where it bends: from the neck, before which the head is stiff, to the tail. */
  spine: Points;
  /** From back to front. */
  parts: Record<string, Part>;
  /** Seconds of one beat of the tail. */
  beat?: number;
  /** How far the tail swings, in degrees, and how many waves run along the body. */
  swing?: number;
  waves?: number;
  own?: OwnMovements;
}

/** Beyond every nose and tail. */
const far = 999;

/**
 * A creature that swims by bending: its trunk is cut across into slices on a chain of bones, and fins, eyes and jaws
 * hang on the slice where they grow.
 */
export function swimmer({ body, parts, beat = 1, swing = 24, waves = 0.6, own, ...kind }: Swimmer): SkeletonSource {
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
    bones.push({ name, parent: chained ? nameOf(i - 1) : 'whole', ...step(joint, chained ? jointOf(i - 1) : [0, 0]) });
    trunk.unshift({ name, bone: name, picture: name });
  }

  const behind: SlotSource[] = [];
  const front: SlotSource[] = [];
  for (const [name, { drawing, joint, shut, caught, behind: isBehind }] of Object.entries(parts)) {
    const piece = spine.filter(([x]) => x >= joint[0]).length;
    bones.push({ name, parent: nameOf(piece), ...step(joint, jointOf(piece)) });
    pictures[name] = cut(drawing, joint);
    if (shut) pictures[`${name}Shut`] = cut(shut, joint);
    if (caught) pictures[`${name}Caught`] = cut(caught, joint);
    (isBehind ? behind : front).push({ name, bone: name, picture: name });
  }

  const swim = (duration: number, beats: number, strength: number): AnimationSource => {
    const moves: NonNullable<AnimationSource['bones']> = {
      head: { angle: wave(duration, -swing * 0.1 * strength, { beats }) },
    };
    for (let i = 1; i <= last; i++) {
      // Each slice adds its share to the swing, and the shares grow towards the tail.
      const share = (2.8 * i) / (last * (last + 1));
      moves[nameOf(i)] = { angle: wave(duration, swing * strength * share, { beats, lag: (waves * i) / last }) };
    }
    for (const [name, { flap = 0, lag = 0 }] of Object.entries(parts)) {
      if (flap) moves[name] = { angle: wave(duration, flap, { beats, lag }) };
    }
    return { duration, bones: moves };
  };
  return creature({ pictures, bones, slots: [...behind, ...trunk, ...front], beat, swim, own });
}
