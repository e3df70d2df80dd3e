/*
 * Draws a piece of coral and a clock in a gear, each built up from dark outlines to bright
 * details.
 */
import { ball, dots, line, lines, oval, place, shape } from '#art/draw';
import { glint, gold, icon, ink, thing } from '#art/items';

/**
 * Each side branch starts on or near the trunk, so the strokes run together.
 */
const twigs =
  'M0 36L0 10M0 12Q-2 -6 -18 -14L-30 -10M-18 -14L-22 -32M0 10Q4 -10 4 -36M3 -8Q16 -12 20 -26L16 -38M20 -24L34 -26M0 20Q18 16 28 2';

/**
 * The rock comes last and hides the trunk's foot at y 36.
 */
const coral =
  lines(twigs, [ink, 17], ['#f0402f', 10], ['#ff9a7a', 3]) + thing('-26,36 -14,28 0,30 14,28 26,36 24,42 -24,42', '#c8a07a', 3.2);

const cog = Array.from({ length: 10 }, (_, i) => place(0, 0, shape('M-5 -42L5 -42L6 -32L-6 -32Z', gold), { angle: i * 36 })).join('');
/**
 * The outlines are separate from the gold teeth because the dark disc of radius 36 must lie
 * between them. The gold disc of 33 then hides the inner ends of the teeth, which stop at 32.
 */
const cogInk = Array.from({ length: 10 }, (_, i) => place(0, 0, line('M-5 -42L5 -42L6 -32L-6 -32Z', ink, 6), { angle: i * 36 })).join('');

/** A clock in a gear. */
const machine =
  cogInk +
  oval(0, 0, 36, 36, ink) +
  cog +
  oval(0, 0, 33, 33, ball('#fff0b0', `${gold} 50%`, '#a8560c')) +
  oval(0, 0, 24, 24, ink) +
  oval(0, 0, 21.5, 21.5, ball('#e8fbff', '#9adcf0 55%', '#3f8ab0')) +
  dots('0,-17 17,0 0,17 -17,0', '#1a4a6c', 4) +
  line('M0 0L-8 -11M0 0L-12 5', '#7a2a0c', 4.4) +
  oval(0, 0, 3.6, 3.6, '#7a2a0c');

/** The other things for forging the time cannon. The stones are in `stones.art.ts`. */
export default {
  item_10024: icon(coral + glint(-24, -22, 7)),
  item_10028: icon(machine + glint(22, -22, 8)),
};
