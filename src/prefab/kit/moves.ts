import { Animation, type Clip } from '#engine/animation/Animation';
import type { NodeTracks } from '#engine/animation/NodeMotion';
import type { Key } from '#engine/animation/SkeletonSource';
import { type PartSpec, part } from '../Spec';

/** For a tag's `parts`: its node moves along these keys from the moment it is first shown, over and over unless told otherwise. */
export function moves(tracks: NodeTracks, loop = true): PartSpec {
  const duration = Math.max(
    ...Object.values(tracks)
      .flat()
      .map(([time]) => time),
  );
  const clip: Clip = { duration, loop, nodes: { '': tracks } };
  return part(Animation, { clips: { moves: clip }, defaultClip: 'moves', playOnLoad: true });
}

/** Keys that lead there and back in so many seconds. */
export const sway = (from: number, to: number, seconds: number): Key[] => [
  [0, from, 'smooth'],
  [seconds / 2, to, 'smooth'],
  [seconds, from, 'smooth'],
];
