/*
 * Draws a round game board and two overlays of lit lamps for it. The board already contains all
 * the lamps unlit, so an overlay adds only glow and a bright centre. All three pictures have the
 * same size and take the lamps' places from `bulbs`, so they match when they are stacked.
 */
import { deep, gold } from '#art/cannons/parts';
import { ball, down, glow, line, oval, picture, place, shape } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { sector } from '#art/effects/rings';
import { ink, thing } from '#art/items';

const blue = '#2f8af0';
/**
 * Sixteen places at a radius of 104, which is in the golden ring between the blue field's edge at
 * 96 and the rim at 114. The number must be even, or two neighbours would flash together where the
 * circle closes.
 */
const bulbs = circle(16, 104);
const disc =
  oval(0, 5, 118, 118, ink) +
  oval(0, 5, 114, 114, '#a85a0c') +
  oval(0, 0, 114, 114, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, 96, 96, ink) +
  oval(0, 0, 92, 92, ball('#c8f0ff', `${blue} 55%`, deep(blue))) +
  Array.from({ length: 8 }, (_, i) => shape(sector(0.1, 92, i * 45, i * 45 + 22), '#ffffff24')).join('') +
  bulbs.map(([x, y]) => oval(x, y, 6, 6, '#5a2a08') + oval(x, y, 4.6, 4.6, '#e8a84a')).join('') +
  // The background of the score.
  thing('-88,14 -88,14 0,4 88,14 88,14 96,32 88,52 88,52 0,60 -88,52 -88,52 -96,32', gold, 4) +
  shape('M-82 20Q0 11 82 20L82 46Q0 54 -82 46Z', ink) +
  shape('M-79 23Q0 14 79 23L79 43Q0 51 -79 43Z', down('#0a2a6a', '#1a5ac0')) +
  line('M-88 -62Q-70 -88 -40 -101', '#ffffffd0', 4.4);
/**
 * `odd` is the remainder that picks the lamps: 0 takes the 1st, 3rd, 5th and so on, and 1 takes
 * those between. A glow reaches 104 + 16 = 120 from the centre, just inside the picture's half
 * width of 125.
 */
const lights = (odd: number) =>
  picture(
    250,
    250,
    bulbs
      .filter((_, i) => i % 2 === odd)
      .map(([x, y]) => place(x, y, oval(0, 0, 16, 16, glow('#fffbd0', '#ffe04a90 45%', '#ffb02e00')) + oval(0, 0, 5, 5, '#ffffff')))
      .join(''),
  );

/** The puffer game of another player: its disc, and two groups of lamps that flash alternately. */
export default { puffer_zo_bg: picture(250, 250, disc), puffer_zo_d1: lights(0), puffer_zo_d2: lights(1) };
