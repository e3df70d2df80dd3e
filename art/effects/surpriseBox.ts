/*
 * Draws a box and its lid as separate pieces, so that they can be placed and moved apart. Both are
 * functions of a colour, and a ready pair is built from them once, when the module loads. The lid
 * is 184 wide and the box 160, which gives an overhang of 12 on each side.
 */
import { bulge, deep } from '../cannons/parts';
import { blend, clipped, down, line, lines, onBothSides, place, polygon, shape, smooth, solid } from '../draw';
import { glint, ink, thing } from '../items';

// A box with a surprise, about 180 wide, centred on (0,0).

const pink = '#f0408a';
const violet = '#8a4af0';
const front = smooth('-80,-34 -80,-34 80,-34 80,-34 72,76 72,76 0,82 -72,76 -72,76');
/**
 * The last part is a line one unit long, which its thick stroke turns into the dot. Stroked at 24
 * and then 13, the mark keeps an ink edge of 5.5.
 */
const mark = 'M-22 -14Q-24 -40 2 -40Q28 -40 24 -16Q22 -2 2 8L2 18M2 36L2 37';

/**
 * The stripes lean inwards by 0.9, like the sides, which go from 80 to 72. They run past the box
 * at top and bottom, and the clip trims them.
 */
export const boxFrontOf = (colour: string) =>
  solid(front, down(blend(colour, '#ffffff', 0.4), `${colour} 50%`, deep(colour)), ink, 5) +
  clipped(
    front,
    [-66, -22, 22, 66]
      .map((x) =>
        shape(
          polygon([
            [x - 10, -40],
            [x + 10, -40],
            [x * 0.9 + 9, 90],
            [x * 0.9 - 9, 90],
          ]),
          '#ffffff30',
        ),
      )
      .join(''),
  ) +
  place(0, 24, lines(mark, [ink, 24], ['#ffe04a', 13]) + line('M-20 -18Q-19 -34 0 -36', '#ffffff', 4)) +
  onBothSides(thing('-66,70 -40,76 -42,92 -62,90', '#ffc62e', 4));

const lid = smooth('-92,-14 -92,-14 -84,-36 -84,-36 0,-44 84,-36 84,-36 92,-14 92,-14 90,12 90,12 0,18 -90,12 -90,12');
/** The box's lid with a bow, centred on (0,0). */
export const boxLidOf = (colour: string) =>
  solid(lid, bulge(colour), ink, 5) +
  clipped(lid, shape('M-14 -50L14 -50L14 30L-14 30Z', '#ffc62e') + line('M-86 2Q0 8 86 2', deep(colour), 4)) +
  onBothSides(thing('2,-44 18,-74 48,-80 58,-60 40,-42', '#ffd23e', 4) + line('M14 -50Q26 -62 40 -64', '#b8640a', 4)) +
  thing('-12,-54 12,-54 14,-36 -14,-36', '#ffe27a', 4) +
  glint(-56, -28, 11);

export const boxFront = boxFrontOf(pink);
export const boxLid = boxLidOf(violet);
