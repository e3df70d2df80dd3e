/*
 * Draws the chest as separate layers that share one origin, so that they fit together without
 * being moved. From back to front the order is inside, gold, foot and then the closed lid with its
 * lock; the open lid stands behind, above the back rim. Edges overlap on purpose: the golden band
 * of the foot, from -104 to -84, covers the seams with the inside and the closed lid.
 */
import { bulge, deep } from '../cannons/parts';
import { ball, clipped, down, glow, line, onBothSides, oval, place, shape, smooth, solid } from '../draw';
import { glint, gold, ink, thing } from '../items';
import { heap } from '../treasure';
import { dragon } from './emblems/animals';

// The dragon god's treasure chest, about 260 wide. (0,0) is the middle of the front's lower edge.

const jade = '#178a6a';
/**
 * Serves both as the painted front and as the clip for the scales, so that the pattern follows any
 * change of the outline.
 */
const front = smooth('-118,-92 -118,-92 118,-92 118,-92 108,-2 108,-2 0,6 -108,-2 -108,-2');
/**
 * A golden fitting around the middle x, 30 wide above and 24 below. At 98 its foot reaches 110 and
 * so covers the corner of the front at 108.
 */
const corner = (x: number) =>
  thing(
    [
      [x - 15, -96],
      [x - 15, -96],
      [x + 15, -96],
      [x + 15, -96],
      [x + 12, 3],
      [x + 12, 3],
      [x - 12, 4],
      [x - 12, 4],
    ],
    gold,
    4,
  );
/**
 * Three rows of nine arcs, with the middle row shifted by 12 so that its scales sit between the
 * others. Its first one has its middle at -88,-42 and runs from -100,-48 to -76,-48. The last arcs
 * reach past the front, hence the clip.
 */
const scales = [0, 1, 2]
  .flatMap((row) => Array.from({ length: 9 }, (_, i) => [-100 + i * 25 + (row % 2) * 12, -66 + row * 24] as const))
  .map(([x, y]) => `M${x - 12} ${y - 6}Q${x} ${y + 16} ${x + 12} ${y - 6}`)
  .join('');

/**
 * The feet come first so that the front hides their inner ends, and the band comes after the
 * corner fittings to cover their tops.
 */
export const chestFoot =
  onBothSides(thing('84,-2 118,-4 128,10 116,20 90,16', gold, 4)) +
  solid(front, down('#3ad09a', `${jade} 45%`, deep(jade)), ink, 5) +
  clipped(front, line(scales, '#0a4a3a90', 4)) +
  corner(-98) +
  corner(98) +
  thing('-124,-104 -124,-104 124,-104 124,-104 126,-84 126,-84 -126,-84 -126,-84', gold, 4.4) +
  line('M-112 -97L60 -97', '#ffffffb0', 4);

/** The inside and the back rim, behind the gold. */
export const chestInside =
  thing('-118,-96 -116,-124 -96,-134 96,-134 116,-124 118,-96 118,-96 -118,-96', '#5a2a10', 4.4) +
  oval(0, -102, 100, 24, glow('#ffe88a', '#c8700f'));
/**
 * Starts at -96, the lower edge of the inside, so the band of the foot hides the bottom of the
 * heap.
 */
export const chestGold = place(0, -96, heap(98, 66, 8));

/**
 * The lower edge at -88 lies within the band of the foot, which leaves no gap when the lid is
 * closed.
 */
const lid = smooth('-122,-88 -126,-120 -108,-158 -66,-178 0,-184 66,-178 108,-158 126,-120 122,-88 122,-88 -122,-88');
export const chestLid =
  solid(lid, down('#5af0b8', `${jade} 55%`, deep(jade)), ink, 5) +
  clipped(lid, line('M-120 -130Q0 -152 120 -130M-108 -156Q0 -176 108 -156', '#0a4a3a70', 5)) +
  onBothSides(thing('76,-90 76,-90 74,-134 62,-180 62,-180 86,-172 98,-134 102,-90 102,-90', gold, 4)) +
  line('M-58 -170Q-20 -176 20 -175', '#ffffffb0', 5) +
  glint(96, -150, 12);
/** The open lid, seen from inside. */
export const chestLidOpen =
  solid(smooth('-118,-126 -118,-126 -110,-180 -82,-206 0,-214 82,-206 110,-180 118,-126 118,-126'), bulge('#8a4a1e'), ink, 5) +
  shape(smooth('-100,-130 -100,-130 -94,-174 -72,-192 0,-198 72,-192 94,-174 100,-130 100,-130'), down('#3a1408', '#a8501e')) +
  onBothSides(thing('78,-128 78,-128 74,-170 60,-208 60,-208 84,-202 96,-168 100,-128 100,-128', gold, 4));

/** The dragon that keeps the chest closed. */
export const chestLock = place(
  0,
  -88,
  oval(0, 2, 43, 43, ink) + oval(0, 0, 39, 39, ball('#fffbd0', `${gold} 50%`, '#c0700f')) + place(0, 2, dragon, { scale: 0.74 }),
);
