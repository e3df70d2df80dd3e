import { type Point, smooth } from '../draw';

/**
 * An outline with so many round lobes. The numbers are the distances from the middle to the notches, the lobes' shoulders and their tips.
 */
const lobes = (count: number, notch: number, shoulder: number, tip: number) =>
  smooth(
    Array.from({ length: count * 5 }, (_, i): Point => {
      // The notch is a corner, and a point that is given twice makes one.
      const part = Math.max(0, (i % 5) - 1);
      const turn = ((Math.floor(i / 5) + part / 4) / count) * 2 * Math.PI;
      const reach = [notch, shoulder, tip, shoulder][part] ?? tip;
      return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
    }),
  );

/** Outlines for muzzle flashes, centred on (0,0). */
export const smoke = lobes(6, 38, 50, 54);
export const blossom = lobes(5, 15, 46, 55);
export const splash = lobes(8, 24, 32, 56);
export const heart = smooth('0,46 -46,8 -48,-26 -26,-42 0,-22 0,-22 26,-42 48,-26 46,8 0,46');
