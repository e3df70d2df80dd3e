import { oval } from '../draw';
import { bulge, gold, ink } from './parts';
import { bone } from './plumage';
import { row, wing } from './wing';

interface Spread {
  /** The angles of the highest and the lowest blade, in degrees: 0 points to the right, 90 upwards. */
  from?: number;
  to?: number;
  /** The size of the lowest blade. The highest has the size 1. */
  last?: number;
}

/** A wing of equal blades that spread from one joint. Each is about 140 long. */
export const spread = (count: number, blade: string, arm: string, { from = 74, to = -40, last = 0.68 }: Spread = {}) =>
  wing(row(count, blade, { at: [36, -24], angle: from, scale: 1 }, { at: [26, 10], angle: to, scale: last }), arm);

/** A wing with one row of equal blades along an arm of this colour. */
export const along = (count: number, blade: string, colour: string, jewel: string, { from = 64, to = -44, last = 0.6 }: Spread = {}) =>
  wing(row(count, blade, { at: [92, -66], angle: from, scale: 0.86 }, { at: [24, 8], angle: to, scale: last }), bone(colour, jewel));

/** The joint of a wing whose blades spread from one point, with a jewel. */
export const boss = (jewel: string, metal = gold) =>
  oval(28, -8, 21, 26, ink) +
  oval(28, -8, 17.6, 22.6, bulge(metal)) +
  oval(28, -8, 11, 14, ink) +
  oval(28, -8, 8.4, 11.4, bulge(jewel)) +
  oval(25, -13, 3, 3.4, '#ffffffd0');
