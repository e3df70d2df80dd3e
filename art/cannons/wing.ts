import type { BoneTracks, SkeletonSource } from '#engine/animation/SkeletonSource';
import type { Point } from '../draw';
import { figure, type Limb } from '../skeletons/figure';
import { ease, wave } from '../skeletons/motion';

/** A feather or another part that the wing spreads like a fan. */
export interface Blade {
  /** The blade lies flat and points to the right, with its joint at (0,0). */
  drawing: string;
  at: Point;
  /** The blade's angle when the wing is open, in degrees: 0 points to the right, 90 upwards. */
  angle: number;
  scale: number;
}

/** A row of equal blades between the first and the last one, which is in front. */
export function row(count: number, drawing: string, first: Omit<Blade, 'drawing'>, last: Omit<Blade, 'drawing'>): Blade[] {
  return Array.from({ length: count }, (_, i) => {
    const between = (from: number, to: number) => from + ((to - from) * i) / (count - 1);
    return {
      drawing,
      at: [between(first.at[0], last.at[0]), between(first.at[1], last.at[1])],
      angle: between(first.angle, last.angle),
      scale: between(first.scale, last.scale),
    };
  });
}

/** The right wing of a pair, which the game mirrors. (0,0) is the point that the cannon turns about. */
export function wing(blades: readonly Blade[], arm: string): SkeletonSource {
  const limbs: Record<string, Limb> = { root: { at: [0, 0], scale: 0.85 } };
  const beat: Record<string, BoneTracks> = { root: { scaleX: wave(rest, 0.05, { middle: 0.97 }), angle: wave(rest, 2.5, { lag: 0.1 }) } };
  const unfold: Record<string, BoneTracks> = {
    root: { scaleX: ease(0, 0.4, 0.4, 1.06, 0.7, 1), scaleY: ease(0, 0.5, 0.35, 1.04, 0.7, 1) },
  };
  blades.forEach(({ drawing, angle, at, scale }, i) => {
    const first = blades.findIndex((other) => other.drawing === drawing);
    limbs[`blade${i}`] = { on: 'root', at, angle, scale, ...(first < i ? { like: `blade${first}` } : { drawing }) };
    beat[`blade${i}`] = { angle: wave(rest, 3.5, { lag: 0.2 + 0.06 * i }) };
    unfold[`blade${i}`] = { angle: ease(0, folded - angle, 0.15, folded - angle, 0.5, 7, 0.8, 0) };
  });
  limbs.arm = { on: 'root', at: [0, 0], drawing: arm };
  return { ...figure(limbs), animations: { start: { duration: 0.8, bones: unfold }, standby: { duration: rest, bones: beat } } };
}

const rest = 2.4;
/** The angle of a closed wing's feathers. */
const folded = 64;
