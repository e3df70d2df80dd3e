import { Animation, type Clip } from '#engine/animation/Animation';
import { Drift } from '#engine/animation/Drift';
import type { NodeTracks } from '#engine/animation/NodeMotion';
import type { Key } from '#engine/animation/SkeletonSource';
import { type PartSpec, part } from '../Spec';

/** For a tag's `parts`: its node moves along these keys from the moment it is first shown, over and over unless told otherwise. */
export function moves(tracks: NodeTracks, loop = true): PartSpec {
  const clip: Clip = { duration: lengthOf(tracks), loop, nodes: { '': tracks } };
  return part(Animation, { clips: { moves: clip }, defaultClip: 'moves', playOnLoad: true });
}

/** The same for what two scenes share: in the next one it goes on where it was. */
export const drifts = (tracks: NodeTracks): PartSpec => part(Drift, { tracks, duration: lengthOf(tracks) });

/** Its node springs up when it is first shown, after so many seconds. */
export function popsUp(after = 0, size = 1): PartSpec {
  const keys: Key[] = [
    [after, 0.01, 'smooth'],
    [after + 0.16, size * 1.12, 'smooth'],
    [after + 0.26, size * 0.96, 'smooth'],
    [after + 0.34, size],
  ];
  return moves({ scaleX: keys, scaleY: keys }, false);
}

/** Its node grows a little and shrinks again, over and over, to be noticed. */
export function breathes(by = 0.05, seconds = 1.4): PartSpec {
  const keys = sway(1, 1 + by, seconds);
  return moves({ scaleX: keys, scaleY: keys });
}

/** Its node turns without end, once in so many seconds; clockwise if negative. */
export const turns = (seconds: number): PartSpec => moves({ angle: turn(seconds) });

/** Keys of one whole turn. */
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

/** Keys that lead there and back in so many seconds. */
export const sway = (from: number, to: number, seconds: number): Key[] => [
  [0, from, 'smooth'],
  [seconds / 2, to, 'smooth'],
  [seconds, from, 'smooth'],
];

/** Keys of a way that begins anew at its end. At first this part of it lies behind. */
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
