/*
 * Draws dishes as stacks of ovals and outlines, from the back to the front, with the food passed
 * in as a finished drawing. Flat dishes put the food on top of everything, whereas bowls and the
 * cylinders behind the steamer and the pot paint their front wall after it, so that it seems to
 * lie inside. Dark ovals a little larger than the coloured ones serve as outlines.
 */
import { deep } from '../cannons/parts';
import { blend, clipped, down, eachSide, line, oval, picture, place, shape } from '../draw';
import { gold, ink, thing } from '../items';

// Dishes and pots, seen a little from above. (0,0) is the middle of the opening that holds the food.

/** The picture of a finished dish. */
export const dish = (drawing: string) => picture(220, 180, place(0, 0, drawing, { scale: 0.94 }), [110, 122]);

/** Steam over hot food. */
export const steam = (y: number, apart = 26) =>
  [-apart, 0, apart]
    .map((x, i) => line(`M${x - 2} ${y}Q${x - 11} ${y - 9} ${x - 2} ${y - 17}T${x + 1} ${y - 32 - (i % 2) * 5}`, '#ffffffa8', 5))
    .join('');

/**
 * The front half of an ellipse, from left to right through its lowest point. It is left open and
 * starts with the move, so that it can be stroked as a hoop or continued into a wall.
 */
const half = (rx: number, ry: number) => `M${-rx} 0A${rx} ${ry} 0 0 0 ${rx} 0`;

/**
 * The rim lies 7 above the underside, which makes the plate look thick. The food is added last and
 * isn't cut off, so it may reach over the rim.
 */
export const plate = (colour: string, food: string, rx = 98, ry = 35) =>
  oval(0, 8, rx + 4, ry + 4, ink) +
  oval(0, 8, rx, ry, blend(colour, '#4a3a6a', 0.5)) +
  oval(0, 1, rx + 3.4, ry + 3, ink) +
  oval(0, 1, rx, ry, down('#ffffff', '#f4f6ff 50%', '#c4cce8')) +
  `<ellipse cx="0" cy="1" rx="${rx - 8}" ry="${ry - 4}" fill="none" stroke="${colour}" stroke-width="4"/>` +
  oval(0, 3, rx * 0.72, ry * 0.66, '#b4bedc') +
  oval(0, 4.4, rx * 0.7, ry * 0.62, '#eef2ff') +
  food;

/** A bowl. Its front hides the food below the rim. */
export function bowl(colour: string, food: string, soup = '#ffe0a0', rx = 74, deepness = 54) {
  // The opening is flattened to 0.3 of its width, so the default 74 gives 22.2.
  const ry = rx * 0.3;
  // Follows the front of the rim, then curves down to a flat base 0.4 as wide as the opening: at
  // the default size from -29.6 to 29.6 at a depth of 54.
  const front = `${half(rx, ry)}C${rx} ${deepness * 0.62} ${rx * 0.62} ${deepness} ${rx * 0.4} ${deepness}L${-rx * 0.4} ${deepness}C${-rx * 0.62} ${deepness} ${-rx} ${deepness * 0.62} ${-rx} 0Z`;
  // Foot, inside and soup come before the food, and the front wall after it. Food may therefore be
  // drawn past the front rim, since the wall hides what lies below. The highlight is the rim's
  // curve moved down by 15 and cut off at the wall.
  return (
    oval(0, deepness + 2, rx * 0.44 + 3, 8, ink) +
    oval(0, deepness + 1, rx * 0.44, 5.4, deep(colour)) +
    oval(0, 0, rx + 4, ry + 4, ink) +
    oval(0, 0, rx, ry, blend(colour, '#ffffff', 0.5)) +
    oval(0, 2, rx - 6, ry - 4, ink) +
    oval(0, 3, rx - 7, ry - 5, soup) +
    food +
    line(front, ink, 7.4) +
    shape(front, down(blend(colour, '#ffffff', 0.45), `${colour} 45%`, deep(colour))) +
    clipped(
      front,
      `<path d="${half(rx, ry)}" transform="translate(0 15)" fill="none" stroke="#ffffffc0" stroke-width="5"/>` +
        line(`M${-rx * 0.78} 18Q${-rx * 0.76} ${deepness * 0.6} ${-rx * 0.5} ${deepness * 0.82}`, '#ffffff90', 7),
    )
  );
}

/** A low wide cylinder with a pattern on its side. */
function drum(rx: number, high: number, side: string, rim: string, inside: string, food: string, pattern = '') {
  // The hoops use the same factor of 0.32, so both have to change together, or the hoops no longer
  // run parallel to the rim.
  const ry = rx * 0.32;
  // The lower edge sweeps back from right to left with the same radii as the rim, so the wall is
  // equally high everywhere.
  const front = `${half(rx, ry)}L${rx} ${high}A${rx} ${ry} 0 0 1 ${-rx} ${high}Z`;
  // The pattern comes last and is cut off at the wall, so it may be drawn larger than the wall, as
  // the slats of the steamer are.
  return (
    oval(0, 0, rx + 4, ry + 4, ink) +
    oval(0, 0, rx, ry, rim) +
    oval(0, 1, rx - 7, ry - 4.4, ink) +
    oval(0, 2.4, rx - 8.4, ry - 5.4, inside) +
    food +
    line(front, ink, 7.4) +
    shape(front, down(blend(side, '#ffffff', 0.4), `${side} 45%`, deep(side))) +
    clipped(front, pattern)
  );
}
/**
 * Repeats the front rim at the given heights below the opening. It needs the same `rx` as the
 * cylinder it decorates.
 */
const hoops = (rx: number, ys: readonly number[], colour: string, width: number) =>
  ys
    .map((y) => `<path d="${half(rx, rx * 0.32)}" transform="translate(0 ${y})" fill="none" stroke="${colour}" stroke-width="${width}"/>`)
    .join('');

/** A bamboo steamer, with paper under the food. */
export const steamer = (food: string) =>
  drum(
    82,
    30,
    '#e8b05a',
    down('#ffe0a0', '#d8963a'),
    '#fff6e4',
    food,
    hoops(82, [4, 27], '#8a4a14', 3) +
      Array.from({ length: 15 }, (_, i) => line(`M${-84 + i * 12} 60L${-76 + i * 12} 0`, '#a8621e80', 2.4)).join(''),
  );

/** A clay pot with two handles. */
export const pot = (colour: string, food: string, soup: string) =>
  eachSide((side) => place(side * 86, 14, thing('-12,-7 10,-8 16,0 10,8 -12,7', colour))) +
  drum(80, 34, colour, down(blend(colour, '#ffffff', 0.4), colour), soup, food, hoops(80, [12], '#ffffff70', 4));

/** An iron plate on a wooden board, on which the food still sizzles. */
export const iron = (food: string) =>
  thing('-104,14 -92,4 92,4 104,14 96,40 84,46 -84,46 -96,40', '#b8733a') +
  line('M-88 38L88 38', '#7a3f14', 3) +
  oval(0, 12, 88, 30, ink) +
  oval(0, 9, 84, 27, '#5a6280') +
  oval(0, 9, 75, 22, ink) +
  oval(0, 10, 73, 20.4, down('#2a2e44', '#454c68')) +
  food;

/** A wide pan with two handles. */
export const pan = (food: string, inside: string) =>
  eachSide((side) => place(side * 92, 10, thing('-14,-7 8,-8 13,0 8,8 -14,7', '#7a84a8'))) +
  oval(0, 12, 88, 34, ink) +
  oval(0, 10, 84, 30, down('#7a84a8', '#2c3148')) +
  oval(0, 5, 79, 27, ink) +
  oval(0, 6, 77, 25, inside) +
  food;

/**
 * A wooden board with food on it. The line at 12 divides its top, where the grain is, from its
 * front edge, which reaches down to 30.
 */
export const wood = (food: string) =>
  thing('-98,-4 -86,-16 86,-16 98,-4 98,22 88,30 -88,30 -98,22', '#d8955a') +
  line('M-92 12L92 12', '#8a4a1c', 3.4) +
  line('M-70 -6L-20 -6M10 0L66 0M-50 4L-10 4', '#a8642c90', 2.6) +
  food;

/** A tray for a feast. */
export const salver = (food: string) =>
  eachSide((side) => line(`M${side * 92} 2Q${side * 112} -6 ${side * 108} 12Q${side * 102} 22 ${side * 90} 14`, ink, 9)) +
  eachSide((side) => line(`M${side * 92} 2Q${side * 112} -6 ${side * 108} 12Q${side * 102} 22 ${side * 90} 14`, gold, 4)) +
  oval(0, 9, 99, 38, ink) +
  oval(0, 8, 95, 34, '#a8580c') +
  oval(0, 2, 98, 36, ink) +
  oval(0, 2, 94, 32.6, down('#fffbd0', '#ffcf3c 45%', '#d8820f')) +
  oval(0, 4, 76, 24, '#b8660f') +
  oval(0, 5, 74, 22.4, down('#ffd86a', '#fff0b0')) +
  food;
