import { picture } from '#art/draw';
import { queen } from '#art/effects/emblems/people';
import { hitPanel } from '#art/effects/hitPanel';

/**
 * The width and the height of the number's field on each panel, from the smallest panel to the largest. Later strikes get larger panels.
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
/** The panels that show what the strikes of a beaten boss of the palace have won. The number is 7 above the middle. */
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
