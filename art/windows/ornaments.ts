/*
 * Builds small pictures as strings of SVG markup. The parts are joined in painting order, so a
 * later part lies over an earlier one. Fixed ornaments are constants, made once on import, while
 * the others are functions of a size or a colour. Y grows downwards, so a negative y is above the
 * centre.
 */
import { across, ball, blend, dots, down, edge, glow, line, lines, oval, type Point, place, polygon, shape, smooth, solid } from '../draw';
import { ink, star, thing } from '../items';
import { white } from './materials';

// Decorations for the titles and corners of windows, each centred on (0,0).

export const pearl = (r: number) =>
  oval(0, 0, r + 3, r + 3, '#4f1a3a') +
  oval(0, 0, r, r, ball(white, '#fff2fa 45%', '#c8a0d8')) +
  oval(-r * 0.3, -r * 0.4, r * 0.3, r * 0.2, white);

export function starfish(r: number, colour: string) {
  // Point i lies i × 36° clockwise from the top: with a reach of 10, i = 0 gives (0,-10) and i = 5
  // gives (0,10).
  const at = (i: number, reach: number): Point => [Math.sin((i * Math.PI) / 5) * reach, -Math.cos((i * Math.PI) / 5) * reach];
  const outline = Array.from({ length: 10 }, (_, i) => at(i, i % 2 ? r * 0.5 : r));
  // Even numbers are the tips of the arms in `outline`, so each arm gets two warts along its
  // middle.
  const warts = [0, 2, 4, 6, 8].flatMap((i) => [at(i, r * 0.66), at(i, r * 0.36)]);
  return (
    solid(smooth(outline), ball(blend(colour, white, 0.55), `${colour} 50%`, blend(colour, '#7a1408', 0.6)), '#5a1a08', 3.2) +
    dots([...warts, [0, 0]], '#fff0c0', r * 0.11)
  );
}

/** A glowing paper lantern. */
export const lantern =
  lines('M0 -34L0 -22', ['#4a1204', 6], ['#ffd25a', 2.6]) +
  oval(0, 2, 42, 36, glow('#ffd25a90', '#ff8a2a30 60%', '#ff8a2a00')) +
  solid(smooth('0,-20 20,-17 28,0 20,18 0,21 -20,18 -28,0 -20,-17'), ball('#ffb27a', '#ff4a2e 42%', '#a80f18'), '#4a0a08', 3.4) +
  line('M-10 -18Q-18 0 -10 19M10 -18Q18 0 10 19M0 -19L0 20', '#ffc04a', 2) +
  thing('-12,-24 -12,-24 12,-24 12,-24 12,-17 12,-17 -12,-17 -12,-17', '#ffc83a', 2.4) +
  thing('-12,17 -12,17 12,17 12,17 12,24 12,24 -12,24 -12,24', '#ffc83a', 2.4) +
  thing('-5,25 -5,25 5,25 5,25 8,48 8,48 -8,48 -8,48', '#ffb52e', 2.4) +
  line('M-2.6 29L-4 45M2.6 29L4 45', '#a85a0c', 1.6);

/** A golden cloud as on old silk. */
export const cloud =
  solid(
    smooth('-44,16 -46,2 -34,-6 -26,-2 -22,-18 -4,-24 10,-14 14,-4 28,-10 42,0 42,14 30,20 0,20'),
    down('#fff6c4', '#ffc83a 50%', '#d07a10'),
    '#5a2603',
    3.2,
  ) + line('M-30 8Q-34 0 -26 0M-8 2Q-16 -10 -4 -14Q6 -12 2 -4M26 8Q32 0 36 6', '#b8640a', 2.6);

export const blossom =
  [0, 72, 144, 216, 288]
    .map((angle) =>
      place(0, 0, solid(smooth('0,0 -9,-10 -6,-21 0,-18 6,-21 9,-10'), down('#fff0f0', '#ff9aa8'), '#6e1020', 2.4), { angle }),
    )
    .join('') + oval(0, 0, 4.4, 4.4, '#ffc83a');

/** An open fan, with its handle at (0,0). */
export const fan = [-60, -40, -20, 0, 20, 40, 60]
  .map((angle, i) => {
    const paper = down('#ffe08a', i % 2 ? '#ff6a3a 40%' : '#ffb52e 40%', '#b8181c');
    return place(0, 10, solid(smooth('-8,0 -8,0 -13,-46 0,-54 13,-46 8,0 8,0'), paper, '#4a0a08', 3), { angle });
  })
  .join('');

/** A golden feather that points to the right. */
export const feather = (long: number) =>
  thing(
    [
      [0, -7],
      [long * 0.5, -13],
      [long, -5],
      [long, -5],
      [long * 0.86, 5],
      [long * 0.5, 8],
      [0, 7],
    ],
    '#ffcf5a',
    2.8,
  ) + line(`M6 0Q${long * 0.5} -4 ${long * 0.86} -2`, '#a85a0c90', 2);

/**
 * The colour is only in the base. Both facets are translucent white, so they suit any colour. The
 * second lies within the first, and there the white adds up to about 0.31 + 0.69 × 0.44 = 0.62.
 */
export const jewel = (colour: string) =>
  thing('-9,-16 -9,-16 9,-16 9,-16 17,-8 17,-8 17,8 17,8 9,16 9,16 -9,16 -9,16 -17,8 -17,8 -17,-8 -17,-8', colour, 3) +
  shape('M-6 -10L6 -10L10 -5L10 5L6 10L-6 10L-10 5L-10 -5Z', '#ffffff50') +
  shape('M-6 -10L6 -10L-10 5L-10 -5Z', '#ffffff70');

/** A sword that points upwards, with its guard at (0,0). */
export const sword =
  solid(smooth('-6,0 -6,0 -8,-70 4,-122 4,-122 12,-70 6,0 6,0'), across(white, '#c8d8ec 50%', '#7a90b4'), '#2a2440', 3.2) +
  thing('-22,-2 -22,-2 22,-2 26,6 14,10 -14,10 -26,6', '#ffc83a', 3) +
  thing('-5,10 -5,10 5,10 5,10 5,34 5,34 -5,34 -5,34', '#8a3a1c', 3) +
  oval(0, 38, 8, 8, ink) +
  oval(0, 38, 5.6, 5.6, '#ffd25a');

/**
 * The jaw must follow the head, whose ovals would otherwise cover its top. Its pale part starts at
 * y = 12, above its dark part at 14, so that no dark line separates it from the face.
 */
export const skull =
  oval(0, 0, 25, 24, ink) +
  oval(0, 0, 21.6, 20.6, ball(white, '#fff6dc 50%', '#d8b888')) +
  shape(smooth('-11,14 -11,14 11,14 11,14 9,28 9,28 -9,28 -9,28'), ink) +
  shape('M-8 12L8 12L7 25L-7 25Z', '#fff2d4') +
  line('M-3 19L-3 25M3 19L3 25', ink, 2) +
  oval(-8, 1, 6.4, 7, '#2a1208') +
  oval(8, 1, 6.4, 7, '#2a1208') +
  shape('M0 7L-3.4 13L3.4 13Z', '#2a1208') +
  oval(-9, -11, 7, 3.6, white);

/** A shape for cold things, without the warm light on its lower edge. */
const cold = (d: string, fill: string, dark: string, width: number) =>
  line(d, dark, width * 2) + shape(d, fill) + edge(d, 'above', width * 1.2, '#ffffffa0');

/** A crystal that grows upwards from (0,0). */
export function crystal(half: number, tall: number, colour: string) {
  // The height of the shoulders, where the point begins: half = 10 and tall = 50 give -38. `tall`
  // must be more than 1.2 × half, or the shoulders sink to the base or below it.
  const cut = -tall + half * 1.2;
  const outline = polygon([
    [0, -tall],
    [half, cut],
    [half * 0.8, 0],
    [-half * 0.8, 0],
    [-half, cut],
  ]);
  // The lit left facet. Its insets are fixed and don't shrink with the crystal: for half = 10 its
  // lower edge runs from x = -6 to -2, but below a half of about 3.3 it would turn inside out.
  const light = polygon([
    [0, -tall + 4],
    [-half + 2, cut],
    [-half * 0.8 + 2, -3],
    [-half * 0.2, -3],
    [-half * 0.22, cut + 3],
  ]);
  const paint = across(blend(colour, white, 0.65), `${colour} 60%`, blend(colour, '#14206a', 0.45));
  return cold(outline, paint, blend(colour, '#140a48', 0.82), 3) + shape(light, '#ffffff80');
}

/**
 * Hangs down from y = 0. `cold` strokes the outline 3 wide and then covers the inner half with the
 * fill, so a dark rim of 1.5 remains.
 */
export const icicle = (long: number) => cold(`M-7 0L7 0L0 ${long + 2}Z`, down(white, '#b8e8ff'), '#2a5c9c', 1.5);

export const snow = (outline: string) => cold(smooth(outline), down(white, '#f4fbff 55%', '#a8d4f4'), '#2a5c9c', 3);

export function snowflake(r: number) {
  const arm = `M0 0L0 ${-r}M0 ${-r * 0.56}L${-r * 0.26} ${-r * 0.82}M0 ${-r * 0.56}L${r * 0.26} ${-r * 0.82}`;
  const arms = (paint: string, width: number) =>
    [0, 60, 120, 180, 240, 300].map((angle) => place(0, 0, line(arm, paint, width), { angle })).join('');
  // All dark arms come before all white ones. If each arm were finished in turn, the dark edge of
  // the next would cut across its white near the centre. The rim that stays visible is (0.3 -
  // 0.14) / 2 = 0.08 of r on each side.
  return arms('#1a4e90', r * 0.3) + arms(white, r * 0.14) + oval(0, 0, r * 0.17, r * 0.17, white);
}

/** A small golden star for dark backgrounds. */
export const spangle = (r: number) => shape(star(r + 2.6), ink) + shape(star(r), '#ffd25a');
