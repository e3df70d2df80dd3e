import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { clipped, glow, oval, shape } from '../draw';
import { figure } from '../skeletons/figure';
import { both, ease, sharp, together, wave } from '../skeletons/motion';
import { mirrored, rays } from './parts';
import { rest, type Way } from './ways';

/** The drawings and settings that make up a cannon. */
export interface CannonLook {
  /** The colour of the cannon's shots, of its muzzle flash and of everything that glows. */
  light: string;
  /** The height of the muzzle, where shots leave. */
  muzzle: number;
  /** How much higher than other cannons this one stands above the point that it turns about. Its previews are moved down by as much. */
  lift?: number;
  /** The barrel, which jerks back with each shot. */
  barrel: string;
  /** The housing above the point that the cannon turns about. */
  housing: string;
  /** A part in the middle of the housing, which pulses. */
  core?: string;
  /** A fin, wing or claw on the right, joined at (16, 8). It is mirrored for the left side. Both move gently, and spread with each shot. */
  side?: string;
  /** A flickering picture behind everything else, such as flames, rays or a tail. */
  aura?: string;
  /** How the cannon moves, if it doesn't move like the others. */
  way?: Way;
  /** The outline of the muzzle flash, centred on (0,0) and reaching up to 54 from there. By default it is a star. */
  flash?: string;
}

export function cannon({ light, muzzle, lift = 0, barrel, housing, core, side, aura, way = {}, flash }: CannonLook): SkeletonSource {
  const halo = (reach: number, strength: string) => oval(0, 0, reach, reach, glow(light + strength, `${light}50 45%`, `${light}00`));
  const skeleton = figure({
    root: { at: [0, 0] },
    aura: { on: 'root', at: [0, 8], drawing: aura },
    left: { on: 'root', at: [-16, 8], drawing: side && mirrored(side) },
    right: { on: 'root', at: [16, 8], drawing: side },
    barrel: { on: 'root', at: [0, 0], drawing: barrel },
    housing: { on: 'root', at: [0, 8], drawing: housing },
    core: { on: 'root', at: [0, 8], drawing: core },
    shine: { on: 'core', at: 0, drawing: core && halo(34, 'a0'), glow: true },
    tip: { on: 'root', at: [0, -muzzle - 8] },
    blast: { on: 'tip', at: 0, drawing: blast(light, flash), alpha: 0 },
    light: { on: 'tip', at: 0, drawing: halo(39, 'd0'), scale: 2, alpha: 0, glow: true },
  });
  return {
    ...skeleton,
    bones: skeleton.bones.map((bone) => (bone.name === 'root' ? { ...bone, y: lift } : bone)),
    animations: { stand: together(animations.stand, way.stand ?? {}), animation: together(animations.animation, way.fire ?? {}) },
  };
}

function blast(light: string, star = rays(0, 8, 17, 54, 36)): string {
  return shape(star, light) + clipped(star, oval(0, 0, 36, 36, glow('#ffffff', '#ffffff 40%', `${light}00`)));
}

const animations = {
  stand: {
    duration: rest,
    bones: {
      barrel: { y: wave(rest, 1.2, { lag: 0.25, middle: 1.2 }) },
      left: { angle: wave(rest, 4, { lag: 0.1 }) },
      right: { angle: wave(rest, -4, { lag: 0.1 }) },
      shine: both(wave(rest, 0.14, { lag: 0.25, middle: 0.95 })),
      aura: { scaleX: wave(rest, 0.03, { beats: 2, middle: 1 }), scaleY: wave(rest, 0.05, { beats: 3, middle: 1 }) },
    },
  },
  animation: {
    duration: 0.34,
    bones: {
      root: { y: sharp(0, 0, 0.08, -8, 0.15, -1, 0.24, 0) },
      barrel: {
        // The barrel must be almost back before the next shot of a quick series, which would otherwise pull it forward.
        y: sharp(0, 0, 0.04, 5, 0.07, -24, 0.15, -3, 0.24, 3, 0.34, 0),
        scaleX: sharp(0, 1, 0.04, 0.92, 0.08, 1.15, 0.2, 1),
      },
      left: { angle: ease(0, 0, 0.08, -14, 0.34, 0) },
      right: { angle: ease(0, 0, 0.08, 14, 0.34, 0) },
      aura: both(ease(0, 1, 0.08, 1.16, 0.34, 1)),
      housing: both(ease(0, 1, 0.08, 1.07, 0.3, 1)),
      core: both(ease(0, 1, 0.06, 1.22, 0.3, 1)),
      blast: {
        scaleX: sharp(0.04, 0.5, 0.07, 1.1, 0.11, 0.8),
        scaleY: sharp(0.04, 0.5, 0.07, 1.2, 0.11, 0.7),
        angle: sharp(0.04, 0, 0.11, 16),
      },
      light: both(sharp(0.04, 0.6, 0.11, 1.3)),
    },
    slots: { blast: { alpha: sharp(0.03, 0, 0.05, 1, 0.08, 1, 0.11, 0) }, light: { alpha: sharp(0.03, 0, 0.05, 1, 0.11, 0) } },
    events: [[0.05, 'fire']],
  },
} satisfies SkeletonSource['animations'];
