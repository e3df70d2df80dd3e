import type { Blend } from '../draw/Pen';

/** One value for all, or a random one between two. */
export type Range = number | readonly [from: number, to: number];

/** What a particle effect looks like. Lengths are in design units, times in seconds, angles in degrees, anticlockwise. */
export interface ParticleSettings {
  /** New particles a second. */
  rate?: number;
  /** Particles that start all at once. */
  burst?: number;
  /** How long new ones come; without it, until it is stopped. */
  duration?: number;
  /** How long each lives. */
  life: Range;
  /** Width at the start and the end of a life. The height follows the picture. */
  startSize: Range;
  endSize?: Range;
  /** 0xRRGGBB. */
  startColor?: number;
  endColor?: number;
  /** 0 to 1. */
  startAlpha?: number;
  endAlpha?: number;
  /** How the picture lies at first, and its turning a second. */
  turn?: Range;
  spin?: Range;
  /** Direction and speed of the start; 0 is to the right. */
  angle?: Range;
  speed?: Range;
  /** Added to the speed every second: x and y. */
  gravity?: readonly [x: number, y: number];
  /** Width and height of the area about the node in which they start. */
  area?: readonly [width: number, height: number];
  blend?: Blend;
  /** Once started, they stay in their place in the scene when the node moves on. */
  free?: boolean;
}

export function pick(range: Range | undefined, otherwise = 0): number {
  if (range === undefined) return otherwise;
  return typeof range === 'number' ? range : range[0] + (range[1] - range[0]) * Math.random();
}

export function greatest(range: Range): number {
  return typeof range === 'number' ? range : Math.max(range[0], range[1]);
}
