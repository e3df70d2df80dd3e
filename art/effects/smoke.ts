/*
 * Draws puffs and bubbles from one list of seven overlapping circles. `cloud` paints the larger
 * ink circles before the coloured ones, so the outline shows round the whole cloud and not between
 * its lobes. `foam` spreads the same centres by 1.1 and gives them its own radii.
 */
import { ball, glow, oval, picture } from '../draw';

const lobes = [
  [-34, -30, 33],
  [8, -42, 34],
  [42, -18, 32],
  [40, 24, 31],
  [2, 42, 34],
  [-38, 22, 35],
  [2, 0, 38],
] as const;

/** A round cloud of fire or smoke, about 170 wide. */
export const cloud = (light: string, colour: string, dark: string, ink: string, outline = 6) =>
  picture(
    176,
    176,
    lobes.map(([x, y, r]) => oval(x, y, r + outline, r + outline, ink)).join('') +
      lobes.map(([x, y, r]) => oval(x, y, r, r, ball(light, `${colour} 52%`, dark))).join('') +
      oval(2, 0, 36, 36, glow(colour, `${colour}c0 60%`, `${colour}00`)) +
      oval(-26, -40, 13, 8, '#ffffffa0'),
  );

/** The bubbles that a fire under water leaves behind. */
export const foam = picture(
  176,
  176,
  lobes
    .map(([x, y], i) => {
      // One radius for each lobe, in the same order; a lobe added without a radius here gets 16.
      const r = [26, 17, 22, 13, 24, 16, 19][i] ?? 16;
      return (
        oval(x * 1.1, y * 1.1, r, r, glow('#ffffff10 60%', '#e8faff90 86%', '#ffffff')) +
        oval(x * 1.1 - r * 0.38, y * 1.1 - r * 0.42, r * 0.26, r * 0.2, '#ffffff')
      );
    })
    .join(''),
);

export const bubble = picture(
  44,
  44,
  oval(0, 0, 19, 19, glow('#ffffff10 56%', '#d8f6ff80 84%', '#ffffff')) + oval(-7, -8, 5, 4, '#ffffff'),
);
