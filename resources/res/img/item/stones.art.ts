import { deep } from '../../../../tools/art/cannons/parts';
import { ball, blend, glow, line, oval, place, shape, smooth } from '../../../../tools/art/draw';
import { glint, icon, ink, thing } from '../../../../tools/art/items';

/** A cut crystal that stands upright. */
const shard = (colour: string, half: number, top: number, foot: number) => {
  const cut = top + half * 1.1;
  return (
    thing(
      `0,${top} 0,${top} ${half},${cut} ${half},${cut} ${half * 0.8},${foot} ${half * 0.8},${foot} ${-half * 0.8},${foot} ${-half * 0.8},${foot} ${-half},${cut} ${-half},${cut}`,
      colour,
      3.2,
    ) +
    shape(
      `M0 ${top + 3}L${-half + 2} ${cut}L${-half * 0.8 + 2} ${foot - 2}L${-half * 0.15} ${foot - 2}L${-half * 0.2} ${cut + 3}Z`,
      '#ffffff66',
    ) +
    shape(`M${half - 2} ${cut}L${half * 0.8 - 2} ${foot - 2}L${half * 0.35} ${foot - 2}L${half * 0.4} ${cut + 3}Z`, `${deep(colour)}70`)
  );
};

const cluster = (colour: string) =>
  place(-18, 6, shard(colour, 11, -24, 26), { angle: -24 }) +
  place(19, 8, shard(colour, 10, -20, 24), { angle: 26 }) +
  place(1, 0, shard(colour, 15, -40, 32)) +
  thing('-32,30 -20,22 -8,28 4,22 16,28 30,24 34,34 22,41 -22,41 -34,38', blend(colour, '#5a4a6a', 0.62), 3.2);

const ring = (d: string) => line(d, ink, 7) + shape(d, ball('#eaffe0', '#5fd88a 45%', '#137a4a'));
const cord = (d: string) => line(d, ink, 8.6) + line(d, '#f0503a', 4.4);

/** A ring of jade on a cord with a tassel. */
const jade =
  cord('M-5 -26Q-9 -42 0 -42Q9 -42 5 -26') +
  cord('M0 22L0 30') +
  thing('-6,28 6,28 9,43 9,43 -9,43 -9,43', '#f0503a', 2.8) +
  line('M-3 34L-4 41M2 34L3 41', '#8a1210', 1.8) +
  ring('M-28 -3A28 28 0 1 1 28 -3A28 28 0 1 1 -28 -3ZM-11 -3A11 11 0 1 0 11 -3A11 11 0 1 0 -11 -3Z') +
  line('M-19 -9Q-14 -21 -2 -22', '#ffffffd0', 4.4) +
  line('M13 14Q20 8 21 -1', '#ffffff70', 3);

/** A dark stone in which something burns. */
const soul =
  thing('-6,-42 16,-36 34,-16 36,10 20,34 -8,41 -30,30 -38,4 -28,-24', '#4a3a78') +
  oval(0, 0, 30, 30, glow('#ff8af0c0', '#c03af070 55%', '#c03af000')) +
  shape(smooth('0,26 -15,16 -16,0 -7,-10 -6,-22 -6,-22 6,-14 9,-2 13,-8 13,-8 18,6 13,20'), '#ff5ac8') +
  shape(smooth('0,22 -8,14 -7,4 1,-6 1,-6 8,8 7,17'), '#ffe0fa') +
  line('M-24 -18L-14 -28', '#ffffffa0', 4);

export default {
  /** Jadestone, reinforced stone, soul stone. */
  item_10005: icon(jade),
  item_10104: icon(cluster('#3fb8ff') + glint(9, -24, 8)),
  item_10743: icon(soul + glint(24, -20, 7)),
};
