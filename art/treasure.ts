/*
 * Draws coins, jewels, a treasure chest and cut stones as SVG fragments joined with `+`, so a
 * later fragment covers an earlier one. The coins, ingot and gems are built once at load, and
 * `heap` scatters them with a seeded roller. `openChest` calls `heap` and `straps` while the
 * module loads, so the pieces they use must be defined above it. It joins lid, heap and front in
 * that order, which lets the front hide the foot of the gold.
 */
import { deep } from './cannons/parts';
import { across, dice, dots, down, line, oval, picture, place, polygon, shape, slant, solid } from './draw';
import { gold, ink, star, thing } from './items';

/** A gold bar shaped like a boat, as in old China. */
export const ingot =
  thing('-25,-8 -25,-8 -12,-4 0,-2 12,-4 25,-8 25,-8 18,14 18,14 0,18 -18,14 -18,14', '#ffc62e', 2.8) +
  thing('0,-18 12,-12 14,-3 0,2 -14,-3 -12,-12', '#ffdc5a', 2.4);

/**
 * The first two ovals lie 4 and 5 lower than the face and show below it as the coin's thickness,
 * so they must come first.
 */
const flat =
  oval(0, 5, 21, 10.4, ink) +
  oval(0, 4, 18.6, 8, '#b8660f') +
  oval(0, 0, 21, 10.4, ink) +
  oval(0, 0, 18.6, 8.2, slant('#fffbd0', '#ffd23e 45%', '#e08a14')) +
  oval(0, 0.6, 12, 4.6, '#f0a52a');
const upright =
  oval(0, 0, 17.4, 17.4, ink) +
  oval(0, 0, 15, 15, slant('#fffbd0', '#ffd23e 45%', '#e08a14')) +
  oval(0, 0, 10.6, 10.6, '#d8881a') +
  shape(star(8), '#fff0a0');

const gems = ['#ff4a5a', '#3fd07a', '#4fb8ff', '#c86aff'].map((colour) =>
  thing('-7,-9 7,-9 7,-9 13,-2 13,-2 0,13 0,13 -13,-2 -13,-2', colour, 2.4),
);

/** A heap of gold with jewels. At its bottom it reaches `half` to each side of (0,0). */
export function heap(half: number, high: number, seed = 3): string {
  const roll = dice(seed);
  // Rows are 13 apart. The loop runs from the top row down to row 0, so lower pieces overlap the
  // ones above them.
  const rows = Math.round(high / 13);
  let drawing = '';
  for (let row = rows; row >= 0; row--) {
    // The 0.6 keeps the fraction below 1, so the root stays real and the top row keeps some width.
    // With half 100 and high 62, `rows` is 5: row 0 reaches 100 to each side with 7 pieces, row 5
    // about 42 with 3.
    const wide = half * Math.sqrt(1 - (row / (rows + 0.6)) ** 1.7);
    const count = Math.max(1, Math.round((wide * 2) / 30));
    for (let i = 0; i < count; i++) {
      // A lone piece goes in the middle, because `count - 1` would divide by zero.
      const x = count === 1 ? 0 : -wide + (2 * wide * i) / (count - 1) + (roll() - 0.5) * 9;
      const y = -row * 13 + (roll() - 0.5) * 5;
      // All pieces share one roller, and a gem uses one roll more than the others. Adding or
      // dropping a roll therefore changes everything drawn after it.
      const kind = roll();
      if (kind < 0.13) drawing += place(x, y - 6, upright, { angle: (roll() - 0.5) * 50 });
      else if (kind < 0.2) drawing += place(x, y - 6, ingot, { scale: 0.92, angle: (roll() - 0.5) * 40 });
      else if (kind < 0.28) drawing += place(x, y - 7, gems[Math.floor(roll() * gems.length)] ?? '', { angle: (roll() - 0.5) * 60 });
      else drawing += place(x, y, flat, { angle: (roll() - 0.5) * 26 });
    }
  }
  return drawing;
}

const straps = (top: number, foot: number) =>
  [-74, 74]
    .map((x) =>
      thing(
        [
          [x - 11, top],
          [x - 11, top],
          [x + 11, top],
          [x + 11, top],
          [x + 11, foot],
          [x + 11, foot],
          [x - 11, foot],
          [x - 11, foot],
        ],
        gold,
        3.2,
      ),
    )
    .join('');

/** An open chest with so much gold that it can't be closed. (0,0) is the middle of the front's lower edge. */
export const openChest =
  thing('-112,-96 -108,-150 -70,-176 70,-176 108,-150 112,-96 112,-96 -112,-96', '#a8542a', 4.6) +
  shape('M-98 -100Q-96 -146 -62 -160L62 -160Q96 -146 98 -100Z', down('#3a1408', '#7a3614')) +
  straps(-174, -98) +
  place(0, -84, heap(100, 62, 8)) +
  thing('-116,-84 -116,-84 116,-84 116,-84 108,0 108,0 -108,0 -108,0', '#c8702f', 4.6) +
  line('M-111 -56L111 -56M-110 -28L110 -28', '#7a3210a0', 4) +
  straps(-84, 0) +
  thing('-122,-92 -122,-92 122,-92 122,-92 122,-74 122,-74 -122,-74 -122,-74', gold, 4) +
  thing('-22,-98 22,-98 22,-98 24,-58 0,-40 -24,-58 -22,-98', '#ffdc5a', 4) +
  oval(0, -76, 7, 7, ink) +
  line('M0 -74L0 -62', ink, 7);

/**
 * The paints end in two alpha digits, so the stone's gradient shines through the facets.
 */
const facets = (points: string, paint: string) => shape(polygon(points), paint);
/** A cut diamond, 80 wide, centred on (0,0). */
export const diamond =
  solid(polygon('-24,-30 24,-30 40,-9 0,38 -40,-9'), across('#6fe4ff', '#c8f8ff 45%', '#2a9cf0'), '#0b2f6b', 4) +
  facets('-24,-30 -14,-9 -40,-9', '#a8f0ffb0') +
  facets('24,-30 14,-9 40,-9', '#1f7fe0a0') +
  facets('-14,-9 14,-9 0,-30', '#ffffffc0') +
  facets('-14,-9 0,38 -40,-9', '#38b8f890') +
  facets('14,-9 0,38 40,-9', '#0f5cc8a0') +
  line('M-24 -30L-14 -9L0 -30L14 -9L24 -30M-38 -9L38 -9M-14 -9L0 36L14 -9', '#ffffff80', 1.8) +
  dots([[-20, -20]], '#ffffff', 5);

/** An upright cut crystal. */
export const shard = (colour: string, half: number, top: number, foot: number) => {
  // The shoulders sit 1.1 times `half` below the tip: with half 20 and top -100, at -78. `foot`
  // must lie below that.
  const cut = top + half * 1.1;
  // Body first, then a light left side and a dark right side. The `70` is an alpha appended to the
  // result of `deep`, which must therefore be a six-digit hex colour.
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

/** Goods for sale, which stand on (0,0). They are as wide as the middle of a card. */
export const goods = (drawing: string, scale: number) => picture(150, 120, place(0, 0, drawing, { scale }), [75, 104]);
