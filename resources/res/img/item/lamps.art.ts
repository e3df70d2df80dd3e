import { glow, line, lines, oval, place, shape, smooth } from '#art/draw';
import { glint, icon, ink, thing } from '#art/items';

/** A lamp with smoke that rises from its spout. */
const lamp = (metal: string, smoke: string, jewel: string) =>
  icon(
    oval(16, -20, 26, 26, glow(`${smoke}a0`, `${smoke}00`)) +
      thing('26,4 34,-4 32,-14 22,-18 14,-26 18,-40 32,-44 42,-36 40,-26 34,-28 32,-34 26,-34 24,-28 34,-22 43,-12 38,2', smoke, 2.8) +
      lines('M-24 8Q-44 4 -42 18Q-40 30 -22 26', [ink, 11], [metal, 5]) +
      thing('-27,6 -14,0 6,0 20,6 30,2 40,-4 40,-4 40,4 40,4 32,16 16,28 -6,32 -24,24', metal) +
      thing('-17,32 -17,32 13,32 13,32 18,41 18,41 -22,41 -22,41', metal, 3.2) +
      thing('-18,1 -14,-9 -4,-13 6,-9 10,1', metal, 3.2) +
      oval(-4, -16, 5.4, 5.4, ink) +
      oval(-4, -16, 3.4, 3.4, jewel) +
      oval(-3, 16, 7.6, 7.6, ink) +
      oval(-3, 16, 5.4, 5.4, jewel) +
      oval(-4.6, 14, 1.8, 1.4, '#fff') +
      line('M-20 13Q-19 8 -12 6', '#ffffffc0', 3.4),
  );

/** A horn that calls bosses. */
const horn = icon(
  place(
    0,
    4,
    thing('-38,12 -30,24 -14,30 6,26 22,12 32,-8 36,-22 36,-22 14,-30 14,-30 6,-12 -6,0 -20,6 -38,2', '#f4e2b8') +
      line('M-22 8Q-20 18 -14 28M-6 2Q0 12 6 24', '#a8783a', 3) +
      thing('-42,0 -42,0 -30,3 -30,3 -30,22 -30,22 -40,16 -40,16', '#ffbb2c', 3) +
      thing('-14,4 -8,2 -8,2 -1,26 -1,26 -8,29 -8,29', '#ffbb2c', 2.8) +
      `<g transform="rotate(20 25 -26)">${oval(25, -26, 16, 8.4, ink) + oval(25, -26, 12.8, 5.8, '#ffbb2c') + oval(25, -25.4, 9, 3.6, '#4a1a08')}</g>`,
  ) + line('M31 -34Q38 -36 39 -42M38 -25Q42 -25 45 -29M22 -36Q24 -40 22 -43', '#fff6c0', 3.4),
);

/** An axe with two curved blades. */
const axe = icon(
  place(
    0,
    0,
    thing('-4,-40 4,-40 4,-40 4,44 4,44 -4,44 -4,44 -4,-40', '#9a5a2a', 3.2) +
      thing('3,-30 16,-32 28,-42 28,-42 37,-24 37,-8 28,10 28,10 16,0 3,-2', '#c4d4e8') +
      thing('-3,-30 -16,-32 -28,-42 -28,-42 -37,-24 -37,-8 -28,10 -28,10 -16,0 -3,-2', '#c4d4e8') +
      shape(smooth('28,-37 28,-37 33,-24 33,-8 28,4 28,4 29,-16'), '#ffffffc0') +
      thing('-9,-34 9,-34 9,-34 9,2 9,2 -9,2 -9,2 -9,-34', '#f0402e', 3) +
      oval(0, -16, 6.6, 6.6, ink) +
      oval(0, -16, 4.6, 4.6, '#ffdc5a') +
      thing('-6,36 6,36 6,36 6,45 6,45 -6,45 -6,45 -6,36', '#ffbb2c', 2.6),
    { angle: 32, scale: 0.92 },
  ) + glint(33, -12, 7),
);

/** Items that call a fish or a boss. */
export default {
  /** The magic lamp and the hunter lamp. */
  item_10022: lamp('#ffc02e', '#5ad8ff', '#f0303c'),
  item_10178: lamp('#e0603a', '#a8f05a', '#2fd06a'),
  item_10179: lamp('#8a5cf0', '#ffa0e0', '#ffe04a'),
  item_10512: horn,
  item_10522: axe,
};
