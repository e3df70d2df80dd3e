import { picture } from '#art/draw';
import { queen } from '#art/effects/emblems/people';
import { hitPanel } from '#art/effects/hitPanel';

/**
 * The width and the height of the line on which the lights are, for each strike. From the seventh strike on, the room shows the panel at a
 * scale of 0.8.
 */
const sizes = [
  [250, 51],
  [250, 51],
  [250, 51],
  [250, 51],
  [286, 58],
  [320, 67],
  [418, 86],
  [486, 90],
  [486, 90],
] as const;
/** The panels for the strikes against a boss of the palace. The number is a little above the middle. */
export default Object.fromEntries(
  sizes.map(([wide, high], i) => {
    const drawing = hitPanel({
      half: wide / 2,
      high: high / 2,
      y: -7,
      colour: ['#c8307a', '#9a3ad0', '#d8302a'][Math.floor(i / 3)] ?? '#c8307a',
      emblem: queen,
      hit: i + 1,
    });
    return [`ZP_${i + 1}`, picture(wide + 190, high + 290, drawing)];
  }),
);
