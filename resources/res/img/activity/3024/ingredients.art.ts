/*
 * Draws the ten ingredients as icons, some from shapes of their own and the others by scaling
 * drawings that the dishes use too. The seafood takes its raw colours here, while the dishes use
 * the cooked ones. The names in the export join the shelf's side with the place on it.
 */
import { clipped, dots, line, oval, place, shape, smooth } from '#art/draw';
import { gold, icon, ink, post, thing } from '#art/items';
import { bowl } from '#art/kitchen/crockery';
import { chilli, mound } from '#art/kitchen/garnish';
import { crab, fish, lobster, raw, scales, shrimp, squid } from '#art/kitchen/seafood';

const rice = icon(place(0, 6, bowl('#3f9af0', place(0, 4, mound(58, 50, '#fffaf0', [], 6))), { scale: 0.56 }));

/**
 * These are the strands' positions at the top. Each narrows to 0.62 of it at the ribbon and widens
 * to 1.1 at the bottom, so 15 becomes 9.3 and then 16.5. All the dark strokes are painted before
 * the coloured ones; strand by strand, the dark edge of one would cover the colour of its
 * neighbour.
 */
const strands = [-15, -9, -3, 3, 9, 15];
/** Dry noodles, tied with a ribbon. */
const noodles = icon(
  place(
    0,
    0,
    strands.map((x) => line(`M${x} -40L${x * 0.62} 0L${x * 1.1} 40`, ink, 11)).join('') +
      strands.map((x, i) => line(`M${x} -40L${x * 0.62} 0L${x * 1.1} 40`, i % 2 ? '#ffd86a' : '#ffe9a0', 5.6)).join('') +
      post('-17,-8 -17,-8 17,-8 17,-8 17,8 17,8 -17,8 -17,8', '#e8302a', 3.2) +
      line('M-12 0L12 0', gold, 3),
    { angle: 34 },
  ),
);

/**
 * The grips of the rolling pin are centred at -36 and 36 and begin at 29, so they overlap the ends
 * of the roller by 1.
 */
const dough = icon(
  thing('-38,18 -32,-6 -14,-20 10,-22 30,-10 38,12 30,28 0,34 -28,30', '#ffe6bc') +
    line('M-20 -2Q-12 -12 2 -13M10 22Q22 18 26 6', '#d8a86a90', 3.4) +
    place(
      4,
      -14,
      post('-9,-30 9,-30 9,30 -9,30', '#d8904a', 3.4) +
        [-1, 1].map((end) => place(0, end * 36, post('-4,-7 4,-7 4,7 -4,7', '#e8302a', 3))).join('') +
        line('M-4 -22L-4 16', '#ffffff90', 3),
      { angle: 62 },
    ),
);

const chillies = icon(place(-11, 4, chilli(), { angle: 22, scale: 1.56 }) + place(14, 6, chilli('#ff5a1e'), { angle: -24, scale: 1.5 }));

const wedge = '-40,3 -40,3 30,-30 40,-24 44,-12 44,-12';
const holes = '-20,16 4,26 24,10 -32,24 34,26';
/**
 * The front face covers the lower edge of the top. The clip is needed because the light strip runs
 * from -44 to 46, past the face on both sides. Each hole is painted twice, and the larger, darker
 * dot leaves a rim.
 */
const cheese = icon(
  thing(`${wedge} 44,8 44,8 -40,8`, '#ffe98a') +
    thing('-42,4 -42,4 44,-8 44,-8 44,30 44,30 -42,34 -42,34', '#ffc42e') +
    clipped(
      smooth('-42,4 -42,4 44,-8 44,-8 44,30 44,30 -42,34 -42,34'),
      dots(holes, '#c8780c', 13) + dots(holes, '#f0a01e', 9) + shape('M-44 3L46 -9L46 -4L-44 8Z', '#fff6c0'),
    ) +
    oval(12, -12, 7, 3.4, '#e8a82a'),
);

/**
 * Mind the order of the last parameters: y comes before x, so the 5 and 1 for the lobster move it
 * 5 down and 1 to the right.
 */
const caught = (drawing: string, scale: number, angle = 0, y = 0, x = 0) => icon(place(x, y, drawing, { scale, angle }));

/** The ingredients on the left and on the right shelf. The last ones are the most valuable. One from each shelf makes a dish. */
export default {
  left_1: rice,
  left_2: noodles,
  left_3: dough,
  left_4: chillies,
  left_5: cheese,
  right_1: caught(shrimp(raw.shrimp), 0.9, 0, 5, 5),
  right_2: caught(fish('#ff8a5a', scales('#ffe8d0')), 0.62, -14, 0, -3),
  right_3: caught(squid('#ffa8c0'), 0.78, 18, -1),
  right_4: caught(crab(raw.crab), 0.63, 0, 6),
  right_5: caught(lobster(raw.lobster), 0.5, 20, 5, 1),
};
