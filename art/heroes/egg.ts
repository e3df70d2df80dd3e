/*
 * Draws a creature in its egg and hands the parts to the shared hero code, which adds the body,
 * the eyes and the breathing. Shell, hole and eyes hang together on the head, so they rock as one,
 * while the nest hangs on `whole` and keeps still under them.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { line, oval } from '../draw';
import { ease } from '../skeletons/motion';
import { symmetric } from '../skeletons/points';
import { eyesOf } from './face';
import { alsoNamed, halo, hero } from './hero';
import { pieces } from './piece';

interface Egg {
  ink: string;
  /**
   * Must be a six-digit hex colour, because the halo appends two digits of opacity to it.
   */
  colour: string;
  iris: string;
  /** The drawing on the shell. */
  marks: string;
}

/** The broken shell in which the youngest creatures still sit. */
export const brokenShell = (ink: string, spots: string) =>
  pieces(ink)(
    '-92,-60 -70,-40 -50,-62 -26,-38 0,-60 26,-38 50,-62 70,-40 92,-60 92,-18 60,8 0,14 -60,8 -92,-18',
    '#fff6ea',
    [-62, -12, 44].map((x, i) => oval(x, -14 - i * 4, 10, 8, spots)).join(''),
  );

/** An egg in its nest. The creature inside already looks out. */
export function egg({ ink, colour, iris, marks }: Egg): SkeletonSource {
  const draw = pieces(ink);
  const shell =
    draw(symmetric('0,-300 -48,-286 -92,-222 -112,-140 -98,-62 -56,-16 0,-6'), colour, marks) +
    line('M-72 -214Q-56 -254 -28 -272', '#ffffffd0', 12);
  const hole = draw(
    '-76,-176 -60,-202 -40,-192 -22,-214 0,-200 20,-216 40,-194 62,-202 78,-174 66,-146 46,-154 26,-134 4,-150 -18,-132 -42,-152 -64,-142',
    deep(deep(colour)),
  );
  const straw = (y: number, seed: number) =>
    Array.from({ length: 13 }, (_, i) => {
      // Thirteen strands start from -126 to 126 in steps of 21, and each is 40 long, so neighbours
      // overlap. The remainders below scatter the heights the same way on each run: for `i` 3 and
      // seed 5, the left end drops by 15 % 9 = 6.
      const x = -126 + i * 21;
      return line(
        `M${x - 16} ${y + ((i * seed) % 9)}Q${x} ${y - 16 + ((i * 5) % 11)} ${x + 24} ${y + ((i * 7) % 13)}`,
        i % 2 ? '#f0c070' : '#d09040',
        6,
      );
    }).join('');
  const nest = draw(
    '-146,-52 -112,-40 -60,-28 0,-24 60,-28 112,-40 146,-52 140,-14 96,10 0,16 -96,10 -140,-14',
    '#b8743a',
    straw(-28, 5) + straw(-8, 7) + straw(8, 3),
  );
  // The head's own `at` replaces the hero's default of -166, which puts the pivot near the egg's
  // foot. The rocking ends at 5.55, just before the eyes laugh from 5.6 to 6.3.
  const skeleton = hero({
    eyes: eyesOf({ at: [0, -174], apart: 32, r: 15, ink, iris }),
    limbs: {
      light: {
        ...halo([0, -150], 230, colour),
        depth: -3,
      },
      head: { at: [0, -14], drawing: shell },
      hole: { on: 'head', at: [0, -174], drawing: hole, depth: 1 },
      nest: { on: 'whole', at: [0, 0], drawing: nest, depth: 7 },
    },
    looks: [[1.9], [3.6], [3.85], [5.6, 6.3]],
    gesture: {
      bones: {
        head: {
          angle: ease(0, 0, 2.2, 0, 2.35, 5, 2.55, -5, 2.75, 3, 2.95, 0, 4.4, 0, 4.55, 8, 4.8, -8, 5.05, 7, 5.3, -5, 5.55, 0),
          y: ease(4.4, 0, 4.6, 8, 4.8, 0, 5, 10, 5.2, 0),
        },
      },
    },
  });
  return alsoNamed(skeleton, { animation: 'idle' });
}
