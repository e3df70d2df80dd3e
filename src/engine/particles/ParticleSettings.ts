import type { Blend } from '../draw/Pen';

/** One value for all particles, or a random one between two. */
export type Range = number | readonly [from: number, to: number];

/** Describes a particle effect. Lengths are in design units, times in seconds, and angles in degrees, anticlockwise. */
export interface ParticleSettings {
  /** The number of new particles per second. */
  rate?: number;
  /** The number of particles that start at once. */
  burst?: number;
  /** For how long new particles appear. Without it, they appear until the effect is stopped. */
  duration?: number;
  /** The lifetime of each particle. */
  life: Range;
  /** A particle's width at the start and at the end of its life. Its height follows from the picture. */
  startSize: Range;
  endSize?: Range;
  /** As 0xRRGGBB. */
  startColor?: number;
  endColor?: number;
  /** 0 to 1. */
  startAlpha?: number;
  endAlpha?: number;
  /** The particle's rotation at the start, and how far it turns per second. */
  turn?: Range;
  spin?: Range;
  /** The direction and speed at the start. An angle of 0 points to the right. */
  angle?: Range;
  speed?: Range;
  /** How much the speed changes per second. */
  gravity?: readonly [x: number, y: number];
  /** The width and height of the area around the node in which particles start. */
  area?: readonly [width: number, height: number];
  blend?: Blend;
  /** If true, particles stay in their place in the scene when the node moves. */
  free?: boolean;
}

export function pick(range: Range | undefined, otherwise = 0): number {
  if (range === undefined) return otherwise;
  return typeof range === 'number' ? range : range[0] + (range[1] - range[0]) * Math.random();
}

export function greatest(range: Range): number {
  return typeof range === 'number' ? range : Math.max(range[0], range[1]);
}
