/*
 * Draws stones in growing amounts, loose, in a basket and on a cart, and a fan of vouchers. The
 * containers are fixed strings, while the stones are placed anew for each picture. Stones listed
 * before a container seem to lie inside it, and those listed after it lie in front. The fan turns
 * five copies of one ticket around a shared point, and each copy gets its own name, t0 to t4.
 */
import { inset, line, lines, oval, place } from '#art/draw';
import { glint, gold, ink, thing } from '#art/items';
import { goods, shard } from '#art/treasure';
import tickets from '../../img/item/tickets.art';

const blue = '#3fb8ff';

/** Draws stones. The lower end of each is at its place. */
const stones = (...places: [x: number, y: number, scale?: number, angle?: number][]) =>
  places.map(([x, y, scale = 1, angle = 0]) => place(x, y, shard(blue, 14, -52, 0), { scale, angle })).join('');

/**
 * The rim comes last and covers the upper ends of the weave. It spans y -42 to -30, so stones
 * whose lower ends are at -34 or -36 seem to stand in the basket. Moving the rim means moving
 * those stones too.
 */
const basket =
  thing('-56,-34 56,-34 56,-34 46,4 30,10 -30,10 -46,4', '#c8843a', 4) +
  line('M-50 -18L50 -18M-46 -4L46 -4M-34 -32L-28 8M-12 -33L-10 9M12 -33L10 9M34 -32L28 8', '#7a4210', 3) +
  thing('-62,-42 -62,-42 62,-42 62,-42 62,-30 62,-30 -62,-30 -62,-30', '#e0a050', 4);

/**
 * Draws a wheel around (x, 0), from the tyre inwards. The spokes reach 13, which keeps them on the
 * wooden disc of 14.6, and the hub covers their crossing.
 */
const wheel = (x: number) =>
  place(
    x,
    0,
    oval(0, 0, 18, 18, ink) +
      oval(0, 0, 14.6, 14.6, '#c8743a') +
      oval(0, 0, 9, 9, ink) +
      line('M-13 0L13 0M0 -13L0 13M-9 -9L9 9M9 -9L-9 9', '#7a3a12', 3) +
      oval(0, 0, 5, 5, gold),
  );
/**
 * The shaft comes first, so the body hides its inner end, and the wheels come last, in front of
 * the body. The rim spans y -52 to -42 and hides the lower ends of the stones, which lie between
 * -48 and -42.
 */
const cart =
  lines('M58 -20L88 -34', [ink, 11], ['#c8743a', 5]) +
  thing('-74,-46 -74,-46 70,-46 70,-46 60,-14 60,-14 -62,-14 -62,-14', '#b8683a', 4) +
  line('M-68 -30L64 -30', '#6a3010', 3.4) +
  thing('-78,-52 -78,-52 74,-52 74,-52 74,-42 74,-42 -78,-42 -78,-42', gold, 3.6) +
  wheel(-38) +
  wheel(36);

/** Reinforced stones for sale, from a handful to a full cart. */
export default {
  stone_1: goods(stones([-15, 2, 0.84, -24], [2, 0, 1.04, 6], [10, 2, 0.7, 76]) + glint(6, -44, 7), 1.22),
  stone_2: goods(
    stones([-30, 0, 0.84, -22], [30, 0, 0.8, 24], [-9, 0, 1.16, -6], [12, 2, 1, 10], [-26, 2, 0.66, -74], [28, 2, 0.68, 77]) +
      glint(-8, -56, 8),
    1.06,
  ),
  stone_3: goods(
    stones(
      [-42, -2, 0.94, -28],
      [42, -2, 0.9, 28],
      [-16, -10, 1.34, -8],
      [18, -8, 1.24, 9],
      [-30, 2, 0.96, -14],
      [32, 2, 0.9, 14],
      [0, 4, 1.06, 2],
      [-34, 3, 0.66, -74],
      [36, 3, 0.66, 77],
    ) +
      glint(-22, -76, 9) +
      glint(36, -46, 6),
    0.98,
  ),
  stone_4: goods(
    stones([-38, -34, 0.94, -22], [40, -34, 0.9, 22], [-20, -36, 1.16, -9], [22, -36, 1.12, 10], [0, -34, 1.36, 1]) +
      basket +
      stones([-44, 4, 0.62, -76], [46, 4, 0.6, 78]) +
      glint(-4, -94, 9),
    0.92,
  ),
  stone_5: goods(
    place(
      0,
      -5,
      stones(
        [-56, -44, 0.92, -22],
        [54, -44, 0.9, 20],
        [-36, -46, 1.24, -12],
        [34, -46, 1.2, 11],
        [-12, -48, 1.46, -4],
        [14, -48, 1.38, 5],
      ) +
        stones([-46, -42, 0.72, -8], [-2, -42, 0.84, 3], [44, -42, 0.7, 8]) +
        cart,
    ) +
      glint(-16, -112, 11) +
      glint(48, -88, 7),
    0.76,
  ),
  /** Vouchers that are spread like a fan. */
  spot_1: goods(
    [-34, -17, 0, 17, 34]
      .map((angle, i) => place(0, 0, place(0, -62, inset(tickets.item_3 ?? '', `t${i}`), { angle: 108, scale: 0.92 }), { angle }))
      .join(''),
    0.96,
  ),
};
