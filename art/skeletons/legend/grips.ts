import type { BoneTracks, Key } from '#engine/animation/SkeletonSource';
import type { Point } from '../../draw';
import type { Limb } from '../figure';
import { reach } from '../reach';

/** How a fighter holds the weapon at a moment. Places are those on the figure at rest. */
export interface Grip {
  time: number;
  /** The place of the nearer hand. */
  hand: Point;
  /** The direction of the weapon, in degrees anticlockwise from the right. */
  weapon: number;
  /** The other hand: a distance along the weapon, or a place of its own. */
  other: number | Point;
  /** Whether the nearer elbow points upwards. */
  raised?: true;
}

const arms = { near: ['nearArm', 'nearFore'], far: ['farArm', 'farFore'] } as const;
/** The distance from the elbow to the middle of the fist. */
const fore = 74;

/** The movement of both arms and the weapon, calculated from the places of the hands. */
export function grips(limbs: Record<string, Limb>, moments: readonly Grip[]): Record<string, BoneTracks> {
  const angles: Record<string, Key[]> = { nearArm: [], nearFore: [], farArm: [], farFore: [], weapon: [] };
  const turn = (limb: string, time: number, seen: number, carrier: number) => {
    const keys = angles[limb] ?? [];
    const last = keys.at(-1)?.[1] ?? 0;
    const angle = seen - carrier - (limbs[limb]?.angle ?? 0);
    // The limb turns the shorter way from where it was.
    keys.push([time, Math.round(angle - 360 * Math.round((angle - last) / 360)), 'smooth']);
  };
  const lead = (side: keyof typeof arms, time: number, hand: Point, elbow: 1 | -1 = -1) => {
    const [arm, forearm] = arms[side];
    const [shoulder, upper] = [limbs[arm]?.at as Point, limbs[forearm]?.at as number];
    const lies = reach({ shoulder, upper, fore, elbow }, hand);
    turn(arm, time, lies.upper, 0);
    turn(forearm, time, lies.fore, lies.upper);
    return lies.fore;
  };
  for (const { time, hand, weapon, other, raised } of moments) {
    turn('weapon', time, weapon, lead('near', time, hand, raised ? 1 : -1));
    const way = (weapon * Math.PI) / 180;
    const along = (steps: number): Point => [hand[0] + Math.cos(way) * steps, hand[1] - Math.sin(way) * steps];
    lead('far', time, typeof other === 'number' ? along(other) : other);
  }
  return Object.fromEntries(Object.entries(angles).map(([limb, angle]) => [limb, { angle }]));
}
