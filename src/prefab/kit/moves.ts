import { Animation, type Clip } from '#engine/animation/Animation';
import { Drift } from '#engine/animation/Drift';
import type { NodeTracks } from '#engine/animation/NodeMotion';
import type { Key } from '#engine/animation/SkeletonSource';
import { type PartSpec, part } from '../Spec';

/**
 * For a tag's `parts`: moves the node as the keys say, from the moment it is first shown. The movement is repeated unless `loop` is false.
 */
export function moves(tracks: NodeTracks, loop = true): PartSpec {
  const clip: Clip = { duration: lengthOf(tracks), loop, nodes: { '': tracks } };
  return part(Animation, { clips: { moves: clip }, defaultClip: 'moves', playOnLoad: true });
}

/** Like `moves`, for something that two scenes share: in the next scene, the movement goes on where it was. */
export const drifts = (tracks: NodeTracks): PartSpec => part(Drift, { tracks, duration: lengthOf(tracks) });

/** The node pops up `after` seconds after it is first shown. */
export function popsUp(after = 0, size = 1): PartSpec {
  const keys: Key[] = [
    [after, 0.01, 'smooth'],
    [after + 0.16, size * 1.12, 'smooth'],
    [after + 0.26, size * 0.96, 'smooth'],
    [after + 0.34, size],
  ];
  return moves({ scaleX: keys, scaleY: keys }, false);
}

/** The node grows a little and shrinks again, repeatedly, to attract attention. */
export function breathes(by = 0.05, seconds = 1.4): PartSpec {
  const keys = sway(1, 1 + by, seconds);
  return moves({ scaleX: keys, scaleY: keys });
}

/** The node rotates without end, with one turn in `seconds`. A negative number means clockwise. */
export const turns = (seconds: number): PartSpec => moves({ angle: turn(seconds) });

/** The keys of one full turn. */
export const turn = (seconds: number): Key[] => [
  [0, 0],
  [Math.abs(seconds), 360 * Math.sign(seconds)],
];

export const lengthOf = (tracks: NodeTracks) =>
  Math.max(
    ...Object.values(tracks)
      .flat()
      .map(([time]) => time),
  );

/** The keys of a way to a value and back in `seconds`. */
export const sway = (from: number, to: number, seconds: number): Key[] => [
  [0, from, 'smooth'],
  [seconds / 2, to, 'smooth'],
  [seconds, from, 'smooth'],
];

/**
 * The keys of a way that starts again when it has reached its end. `start` is the part of the way that is already done at the beginning.
 */
export function passing(from: number, to: number, seconds: number, start: number): Key[] {
  const place = from + (to - from) * start;
  const turn = seconds * (1 - start);
  return [
    [0, place],
    [turn, to, 'step'],
    [turn, from],
    [seconds, place],
  ];
}
