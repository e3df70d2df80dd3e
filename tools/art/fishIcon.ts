import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { portrait } from './cannons/portrait';
import { clipped, inset, picture, place } from './draw';

const size = 96;
/** What is too large for the round window behind it ends at its lower edge. */
const porthole = 'M-48 -48L48 -48L48 0C48 26 26 46 0 46C-26 46 -48 26 -48 0Z';

/** A fish as the news show it, from a frame of its swimming. */
export function fishIcon(frame = ''): string {
  const [, width, height] = /width="([\d.]+)" height="([\d.]+)"/.exec(frame) ?? [];
  return picture(size, size, place(0, 0, inset(frame, 'f'), { scale: size / Math.max(Number(width), Number(height)) }));
}

/** The same from a skeleton; (x, y) is the point of it that lies in the middle. */
export const bigFishIcon = (skeleton: SkeletonSource, scale: number, x = 0, y = 0) =>
  picture(size, size, clipped(porthole, place(-x * scale, -y * scale, portrait(skeleton), { scale })));
