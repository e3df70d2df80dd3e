import { ball, line, onBothSides, oval, picture, shape, smooth } from '#art/draw';
import { hitPanel } from '#art/effects/hitPanel';
import { ink, thing } from '#art/items';

/** The skeleton king's skull with a crown. */
const skull =
  thing('-32,-10 -28,-30 -10,-42 10,-42 28,-30 32,-10 26,8 26,8 18,14 16,28 16,28 -16,28 -16,28 -18,14 -26,8 -26,8', '#f4ecd8', 4) +
  onBothSides(oval(13, -8, 9, 10, ink) + oval(13, -6, 4.6, 5, ball('#ffffff', '#7affb0 50%', '#0aa05a'))) +
  shape(smooth('0,4 6,13 0,11 -6,13'), ink) +
  line('M-9 20L-9 27M0 20L0 27M9 20L9 27', ink, 3.4) +
  thing('-30,-30 -36,-60 -36,-60 -16,-46 0,-66 0,-66 16,-46 36,-60 36,-60 30,-30 0,-36', '#ffc62e', 3.6) +
  oval(0, -46, 6, 6, ink) +
  oval(0, -46, 4, 4, '#ff5a5a');

const sizes = [
  [250, 50],
  [250, 50],
  [250, 50],
  [250, 50],
  [286, 58],
  [320, 68],
  [334, 68],
  [390, 72],
  [390, 72],
] as const;

/**
 * The panels that show what the strikes of the beaten skeleton king have won. The number is 10 below the middle. `xhh` is the panel for a
 * single song, and (0,0) is its lower edge.
 */
export default {
  ...Object.fromEntries(
    sizes.map(([wide, high], i) => {
      const drawing = hitPanel({
        half: wide / 2,
        high: high / 2,
        y: 10,
        colour: ['#4a3ab8', '#1f8a6a', '#7a2ac8'][Math.floor(i / 3)] ?? '#4a3ab8',
        emblem: skull,
        hit: i + 1,
      });
      return [`ZP${i + 1}`, picture(wide + 190, high + 280, drawing)];
    }),
  ),
  xhh: picture(360, 210, hitPanel({ half: 128, high: 30, y: -61, colour: '#4a3ab8', emblem: skull, hit: 3 }), [180, 206]),
};
