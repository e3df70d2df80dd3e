import { ball, down, faded, glow, inset, line, lines, oval, picture, place, polygon, shape } from '#art/draw';
import { board, drawn, glass, ink, metal, night } from '#art/hud';
import { post } from '#art/items';
import money from '../../img/item/money.art';

const circle = (r: number) => `M0 ${-r}A${r} ${r} 0 1 1 0 ${r}A${r} ${r} 0 1 1 0 ${-r}Z`;

/** A closed padlock. */
const padlock =
  drawn('M-8 -2V-9C-8 -21 8 -21 8 -9V-2', '#dfe8f4', 4.4) +
  post('-14,-3 -14,-3 14,-3 14,-3 14,17 14,17 -14,17 -14,17', '#ffbb2c', 3) +
  oval(0, 5, 3.4, 3.4, ink) +
  line('M0 6V11', ink, 3.4);

const turning = 'M-40 12A42 42 0 0 1 -12 -40M40 -12A42 42 0 0 1 12 40';
const heads = (grow: number, colour: string) =>
  shape(polygon('-16,-52 2,-42 -11,-29') + polygon('16,52 -2,42 11,29'), colour).replace(
    '/>',
    grow ? ` stroke="${colour}" stroke-width="${grow}"/>` : '/>',
  );

const spikes = Array.from({ length: 24 }, (_, i) => {
  const [turn, far] = [(i / 24) * 2 * Math.PI, i % 2 ? 34 : i % 4 ? 52 : 66];
  return `${(Math.sin(turn) * far).toFixed(1)},${(-Math.cos(turn) * far).toFixed(1)}`;
}).join(' ');

export default {
  /** The bar behind the items. */
  item_bar: glass(120, 96, 22, { opacity: 0.78 }),
  /** The diamond beside a price. */
  item_diamond: picture(30, 30, place(0, 0, inset(money.item_1 ?? '', 'd'), { scale: 0.31 })),
  /**
   * The item's remaining time: a ring that gets shorter, the dark ring behind it, and the shade over an item that can't be used again yet.
   */
  item_time: picture(90, 90, lines(circle(39), ['#d8ffb8', 7.4], ['#6fe04a', 5.4]) + line(circle(40.4), '#e4ffc8', 1.6)),
  item_time_back: picture(90, 90, lines(circle(39), [ink, 10.4], ['#12305f', 6])),
  item_cooling: picture(80, 80, oval(0, 0, 37, 37, '#020c1fa8')),
  item_done: picture(
    140,
    140,
    shape(polygon(spikes), glow('#ffffff', '#d8ffb8e0 45%', '#6fe04a00')) +
      oval(0, 0, 40, 40, glow('#ffffff', '#ffffff80 60%', '#ffffff00')),
  ),
  /** The cover of an item that isn't unlocked yet. */
  item_lock: picture(84, 62, faded(0.88, shape(board(82, 58, 13), night)) + line(board(79, 55, 12), '#a8c8ea', 1.8)),
  item_padlock: picture(44, 52, padlock),
  /** The arrows that turn around an item while it is used automatically. */
  item_auto: picture(116, 116, line(turning, ink, 11) + heads(6, ink) + line(turning, ball('#e4ffc8', '#6fe04a'), 5) + heads(0, '#8cf25c')),
  /** The panel over the cannon that shows the chosen bomb and the number of bombs, and the panel's tip. */
  bomb_picker: picture(
    120,
    96,
    shape(board(118, 93, 22), ink) +
      shape(board(113, 88, 20), metal) +
      shape(board(104, 79, 16), '#2a1203') +
      shape(board(101, 76, 15), down('#12305f', night)),
  ),
  bomb_picker_tip: picture(48, 26, shape('M-22 -12H22L0 12Z', ink) + shape('M-15 -12H15L0 6Z', '#e09a2a')),
};
