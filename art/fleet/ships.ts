/*
 * Describes three ships as records of ready SVG strings, built from the shared parts when the
 * module loads. The strings of one ship share its coordinates, so they can be laid over each other
 * without being moved, and heights above the water are negative. A ship shows either `main` and
 * `fore` or `furled`, while its hull and masts fit both states.
 */
import { down, line, oval, type Point, place, shape, slant } from '../draw';
import { crown } from '../effects/emblems/things';
import { diamond, heap, openChest } from '../treasure';
import { barrel, fish, furled, ink, pennant, piece, portholes, sail, spar } from './rig';

// The ships of the idle fleet, about 160 wide. They sail to the right, and their waterline is at the height 0.

export interface Ship {
  /**
   * Each hull reaches down to y = 14, below the waterline. The coloured bands of the clipper and
   * the galleon are drawn far beyond the hull, down to y = 30, and count on `piece` to keep its
   * marks inside the outline.
   */
  hull: string;
  /**
   * Contains the ropes too, so they stay when the sails are rolled up. A rope's ends are fixed
   * numbers, so they have to be changed together with the mast they hang on.
   */
  masts: string;
  /** The sails on the rear and on the front mast, when they are set, and all of them rolled up. */
  main: string;
  /**
   * The sloop has a single mast, and its front sail hangs on the rope from that mast to the spar
   * at the bow. The sail's upper corner (34,-118) lies on this rope, which runs from (-4,-150) to
   * (100,-62), so moving one means moving the other.
   */
  fore: string;
  /**
   * Repeats the `x`, `top` and `half` of each square sail, as in `sail(-34, -92, 28, …)` and
   * `furled(-34, -92, 28, …)`. If they differ, the spar jumps when the sails are set. The sloop's
   * three-cornered front sail has no rolled form and just disappears.
   */
  furled: string;
  /**
   * Starts 2 to the left of a mast's tip and 4 above it, so that the cloth covers the tip. The
   * sloop's mast ends at (-4,-166), and its flag is at (-6,-170).
   */
  flag: string;
  /** The cargo that the ship brings home, piled up behind the railing. */
  cargo: string;
  /** The place where a gull sits. */
  perch: Point;
}

/**
 * One fish, 49 long and drawn around (0,0), so that it can be turned in its place. The sloop's
 * cargo uses it twice, and the angles -70 and -112 make both stand nearly upright.
 */
const catchOf =
  piece('22,0 10,-9 -6,-8 -16,-2 -16,-2 -27,-9 -27,-9 -23,0 -27,9 -27,9 -16,2 -16,2 -6,8 10,9', down('#e8fbff', '#6ac0f0 55%', '#ffffff')) +
  oval(12, -2, 2.6, 2.6, ink);

/** A fishing boat with a patched sail. */
const sloop: Ship = {
  hull:
    piece(
      '-70,-44 -70,-44 -42,-34 20,-32 80,-54 80,-54 66,-16 46,14 -46,14 -62,-14',
      slant('#f0b06a', '#b8682e 45%', '#6a2c12'),
      line('M-74 -22Q0 -6 76 -32M-70 -6Q0 8 64 -14', '#5a2008a0', 2.8) + line('M-74 -41Q0 -20 84 -51', '#4fb0e8', 8),
    ) +
    portholes(
      [
        [-36, -14],
        [-12, -11],
        [12, -12],
      ],
      '#fff6c0',
    ),
  masts: spar('M-4 -34L-4 -166', '#b8702e', 6) + spar('M62 -42L104 -64', '#b8702e', 4.6) + line('M-4 -150L100 -62M-4 -150L-66 -42', ink, 2),
  main: sail(-6, -142, 36, 92, '#ffeccc', fish(2, -92, 1.3) + shape('M-30 -74L-14 -76L-12 -60L-28 -58Z', '#6ab8e0')),
  fore: piece('34,-118 34,-118 64,-92 92,-64 92,-64 64,-54 42,-52 42,-52 48,-86', slant('#ffffff', '#ffe0b0 50%', '#e0a870')),
  furled: furled(-6, -142, 36, '#ffeccc'),
  flag: pennant(-6, -170, '#f0402e'),
  cargo:
    place(-44, -56, catchOf, { angle: -70 }) +
    place(-36, -54, catchOf, { angle: -112 }) +
    barrel(-40, -30) +
    place(18, -32, heap(50, 26, 5), { scale: 0.7 }),
  perch: [-62, -46],
};

/** A fast white clipper with platinum fittings. */
const clipper: Ship = {
  hull:
    piece(
      '-80,-52 -80,-52 -46,-36 24,-34 92,-58 92,-58 72,-14 48,14 -50,14 -70,-10',
      slant('#ffffff', '#dfe9fb 42%', '#7f95d0'),
      shape('M-90 -14Q0 2 90 -24L90 30L-90 30Z', down('#4a7af0', '#1f3a9a')) +
        line('M-84 -14Q0 2 86 -24', '#ffffff', 4) +
        line('M-86 -48Q0 -22 96 -54', '#8f9fd0', 8),
    ) +
    portholes(
      [
        [-46, -24],
        [-20, -18],
        [6, -18],
        [32, -22],
      ],
      '#c8f0ff',
    ) +
    piece('86,-60 86,-60 104,-70 104,-70 98,-54', down('#ffffff', '#9fb0dc')),
  masts:
    spar('M-32 -36L-32 -150', '#8f9fd0', 5.4) +
    spar('M30 -36L30 -170', '#8f9fd0', 5.4) +
    line('M30 -158L104 -66M-32 -148L-78 -50M-32 -148L30 -158', ink, 2),
  main: sail(-34, -92, 28, 42, '#e4eeff') + sail(-34, -140, 24, 40, '#f4f8ff'),
  fore: sail(29, -94, 30, 44, '#e4eeff', place(38, -72, diamond, { scale: 0.3 })) + sail(29, -148, 25, 46, '#f4f8ff'),
  furled:
    furled(-34, -92, 28, '#e4eeff') + furled(-34, -140, 24, '#f4f8ff') + furled(29, -94, 30, '#e4eeff') + furled(29, -148, 25, '#f4f8ff'),
  flag: pennant(28, -174, '#5a6af0'),
  cargo: place(22, -34, heap(60, 26, 9), { scale: 0.7 }) + place(-16, -32, openChest, { scale: 0.3 }),
  perch: [-70, -52],
};

/** The treasure ship. */
const galleon: Ship = {
  hull:
    piece(
      '-88,-84 -88,-84 -48,-78 -44,-40 -44,-40 26,-36 94,-62 94,-62 76,-14 50,14 -54,14 -76,-14',
      slant('#fff6b0', '#ffc23a 42%', '#b8600c'),
      shape('M-100 -18Q0 0 100 -26L100 30L-100 30Z', down('#e0342a', '#8a0f1c')) +
        line('M-94 -18Q0 0 96 -26', '#fff2a0', 4) +
        line('M-92 -58L-44 -54M-50 -36Q10 -26 98 -58', '#a8460c', 6),
    ) +
    [-76, -60]
      .map((x) =>
        piece(
          [
            [x - 5, -72],
            [x - 5, -72],
            [x + 5, -71],
            [x + 5, -71],
            [x + 5, -61],
            [x + 5, -61],
            [x - 5, -62],
            [x - 5, -62],
          ],
          '#8af0ff',
        ),
      )
      .join('') +
    portholes(
      [
        [-52, -26],
        [-28, -21],
        [-4, -20],
        [20, -21],
        [44, -26],
      ],
      '#5a1a08',
    ) +
    place(98, -66, diamond, { scale: 0.34, angle: 34 }),
  masts:
    spar('M-30 -40L-30 -156', '#c8742e', 6) +
    spar('M32 -38L32 -176', '#c8742e', 6) +
    line('M32 -160L100 -72M-30 -152L-84 -84M-30 -152L32 -160', ink, 2),
  main: sail(-32, -96, 28, 42, '#f0483a') + sail(-32, -146, 25, 42, '#ff6a52'),
  fore: sail(31, -98, 31, 48, '#f0483a', place(40, -74, crown, { scale: 0.44 })) + sail(31, -152, 26, 46, '#ff6a52'),
  furled:
    furled(-32, -96, 28, '#f0483a') + furled(-32, -146, 25, '#ff6a52') + furled(31, -98, 31, '#f0483a') + furled(31, -152, 26, '#ff6a52'),
  flag: pennant(30, -180, '#ffc23a'),
  cargo: place(18, -32, heap(72, 78, 4), { scale: 0.74 }),
  perch: [-70, -86],
};

/**
 * Has no type annotation, so TypeScript knows the exact names of the ships and rejects a wrong
 * one.
 */
export const fleet = { sloop, clipper, galleon };
