/*
 * Describes a machine cannon in white plates with glowing lines. The barrel draws the two outer
 * tubes before the inner ones, which overlap them by half a unit, then closes the top with a steel
 * oval and sets the openings on it. The plate at the foot comes last and covers the lower ends of
 * the tubes.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, gem, ink, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, line, lines, oval, polygon, slant } from '#art/draw';

const plate = slant('#ffffff', '#dfe8f4 45%', '#8fa2c0');
const steel = '#8ca0c4';
/**
 * The bright stroke lies on a wider dark one, which leaves 1.3 of dark edge on both sides.
 */
const neon = (d: string) => lines(d, ['#0a4a8a', 6], ['#4af0ff', 3.4]);
/**
 * Six openings lie on an ellipse 20 wide and 8.6 high around (0, -106), flattened like the steel
 * oval beneath them. The angle 30 gives about (10, -113.4) and 90 gives (20, -106).
 */
const muzzles = [30, 90, 150, 210, 270, 330].map((angle) => {
  const turn = (angle * Math.PI) / 180;
  // Marking the pair as constant keeps it a tuple of two numbers instead of an array of any
  // length.
  return [Math.sin(turn) * 20, -106 - Math.cos(turn) * 8.6] as const;
});

/** A white machine with six barrels. */
export default cannon({
  light: shots[10208].light,
  muzzle: 112,
  side:
    piece(polygon('12,-14 44,-34 64,-26 76,4 66,40 48,46 14,32'), plate) +
    piece(polygon('50,-24 62,-22 70,2 63,34 52,36'), down('#ff9a3c', '#e2521a')) +
    neon('M26 -8L42 -16M26 22L42 30'),
  barrel:
    [-21, 21, -7.5, 7.5].map((x) => piece(`M${x - 7} -104L${x + 7} -104L${x + 7} -40L${x - 7} -40Z`, round(steel), 2.4)).join('') +
    band(-72, 32, 8, '#ff8a2a') +
    oval(0, -106, 34, 17, ink) +
    oval(0, -106, 31, 14, round(steel)) +
    muzzles.map(([x, y]) => oval(x, y, 7, 4.2, ink) + oval(x, y + 0.6, 4.6, 2.4, '#4af0ff')).join('') +
    piece(polygon('-35,-48 -28,-54 28,-54 35,-48 36,-28 28,-24 -28,-24 -36,-28'), plate) +
    neon('M-20 -38L20 -38'),
  housing:
    piece(polygon('-24,-34 24,-34 44,-12 44,26 24,46 -24,46 -44,26 -44,-12'), plate) +
    piece(polygon('-15,-20 15,-20 29,-6 29,20 15,33 -15,33 -29,20 -29,-6'), bulge('#3a4a68')) +
    line('M-38 -9L-28 -2M38 -9L28 -2M-38 24L-28 18M38 24L28 18', ink, 2.6),
  core: gem(15, '#2ae0ff'),
});
