/*
 * Draws four lucky bags as strings of SVG, once, when the module loads. Each colour scheme goes
 * through one function, which uses the same outlines and returns three separate layers, so a
 * caller can still draw something between them. Later strings cover earlier ones, so the order of
 * each sum matters.
 */
import { deep } from './cannons/parts';
import { ball, blend, dots, line, lines, onBothSides, oval, type Points, place, shape, smooth, solid } from './draw';
import { gold, ink, star, thing } from './items';
import { diamond, ingot } from './treasure';
import { cloud } from './windows/ornaments';

// Lucky bags that stand on (0,0), about 200 wide. Their neck is at the height -150.

export interface LuckyBag {
  /** The filled bag, the ruffle above its cord, and the cord with its charm. */
  bag: string;
  ruffle: string;
  cord: string;
}
interface Look {
  cloth: string;
  trim: string;
  /** The embroidery on the bag. */
  emblem: string;
  /**
   * Drawn around its own (0,0), because it is moved to the middle of the cord at (0,-148).
   */
  charm: string;
  /**
   * Uses the bag's coordinates and is painted first, so the lower fold, the trim and the emblem
   * cover it where they meet.
   */
  pattern?: string;
  /** Things on the ground in front of the bag. */
  foot?: string;
}

const sewn = (outline: Points, colour: string, marks = '') =>
  solid(smooth(outline), ball(blend(colour, '#ffffff', 0.55), `${colour} 48%`, deep(colour)), ink, 5, { marks });

/**
 * The emblem is moved to (0,-70) onto a disc of radius 32, so it must be drawn around (0,0).
 * `foot` is added after the finished bag instead of among its marks, so it lies in front of the
 * outline.
 */
const sew = ({ cloth, trim, emblem, charm, pattern = '', foot = '' }: Look): LuckyBag => ({
  bag:
    sewn(
      '0,-156 26,-154 66,-132 96,-88 100,-40 82,-8 44,2 0,4 -44,2 -82,-8 -100,-40 -96,-88 -66,-132 -26,-154',
      cloth,
      pattern +
        shape('M-120 -30Q0 14 120 -30L120 20L-120 20Z', blend(cloth, deep(cloth), 0.8)) +
        line('M-120 -31Q0 13 120 -31', trim, 7) +
        line('M-22 -152Q-40 -134 -46 -118M22 -152Q40 -134 46 -118M0 -154L0 -132', deep(cloth), 5) +
        place(
          0,
          -70,
          oval(0, 0, 42, 42, deep(deep(cloth))) +
            oval(0, 0, 38, 38, trim) +
            oval(0, 0, 32, 32, ball(blend(cloth, '#ffffff', 0.3), deep(cloth))) +
            emblem,
        ),
    ) + foot,
  ruffle: sewn(
    '0,-144 -26,-146 -44,-166 -62,-190 -50,-204 -32,-194 -16,-208 0,-196 16,-208 32,-194 50,-204 62,-190 44,-166 26,-146',
    cloth,
    line('M-36 -196L-18 -146M-12 -200L-7 -146M12 -200L7 -146M36 -196L18 -146', deep(cloth), 4.6) +
      line('M-66 -190Q-48 -200 -32 -190Q-16 -204 0 -192Q16 -204 32 -190Q48 -200 66 -190', trim, 6),
  ),
  cord:
    onBothSides(
      lines('M10 -150Q46 -146 62 -112L60 -92', [ink, 13], [trim, 7]) + thing('51,-94 69,-94 72,-66 72,-66 60,-72 48,-66 48,-66', trim, 4),
    ) +
    thing('0,-160 -36,-160 -44,-151 -36,-140 0,-138 36,-140 44,-151 36,-160', trim, 5) +
    place(0, -148, charm),
});

/**
 * Each petal lies 13 above the centre, so turning it in steps of 72 degrees spreads five of them
 * evenly. The gold dot comes last and covers the place where they meet.
 */
const blossom =
  [0, 72, 144, 216, 288].map((angle) => place(0, 0, oval(0, -13, 9.6, 11, '#fff0f4'), { angle })).join('') + oval(0, 0, 6, 6, gold);
const knot = oval(0, 0, 14, 14, ink) + oval(0, 0, 10.6, 10.6, ball('#ffffff', '#ffd25a 50%', '#c8780f'));
const gem = (colour: string) =>
  oval(0, 0, 17, 17, ink) + oval(0, 0, 13.4, 13.4, ball('#ffffff', `${colour} 45%`, deep(colour))) + oval(-4, -5, 4, 3, '#ffffff');

/**
 * The lines keep to x from 54 to 110 on either side, which leaves the middle free for the emblem.
 */
const waves = (colour: string) =>
  line('M-110 -104Q-82 -126 -54 -104M54 -104Q82 -126 110 -104M-110 -92Q-82 -114 -54 -92M54 -92Q82 -114 110 -92', colour, 4);
const stars = (colour: string) =>
  [
    [-72, -96, 9],
    [70, -104, 11],
    [-52, -122, 6],
    [86, -70, 7],
    [-86, -62, 7],
  ]
    .map(([x = 0, y = 0, r = 0]) => place(x, y, shape(star(r), colour)))
    .join('');

/** The bags from the most ordinary to the most precious: ordinary, rare, epic, legendary. */
export const luckyBags: readonly LuckyBag[] = [
  sew({ cloth: '#3fb868', trim: '#ffe6a8', emblem: blossom, charm: knot }),
  sew({
    cloth: '#3f86f0',
    trim: '#dfe9fb',
    emblem: place(0, 2, cloud, { scale: 0.56 }),
    charm: gem('#4fd8ff'),
    pattern: waves('#a8d4ff90'),
  }),
  sew({
    cloth: '#9a48ec',
    trim: '#ffc83a',
    emblem: place(0, 1, diamond, { scale: 0.52 }),
    charm: gem('#ff6ac0'),
    pattern: stars('#e8c0ffb0'),
  }),
  sew({
    cloth: '#e8302a',
    trim: '#ffc22e',
    emblem: place(
      0,
      3,
      thing('-22,14 -22,14 -27,-12 -27,-12 -12,-1 0,-21 0,-21 12,-1 27,-12 27,-12 22,14 22,14', '#ffd23e', 3.4) +
        dots('-12,8 0,8 12,8', '#ff3a4a', 6),
    ),
    charm: gem('#5af0b8'),
    pattern: stars('#ffd86ac0') + waves('#ffc83a60'),
    foot: place(-74, -12, ingot, { scale: 1.3, angle: -8 }) + place(78, -10, ingot, { scale: 1.2, angle: 10 }),
  }),
];

/**
 * The bag reaches up to -156 and hides the lower end of the ruffle at -144. The cord covers -160
 * to -138, so it must come last to hide that seam.
 */
export const closed = ({ bag, ruffle, cord }: LuckyBag) => ruffle + bag + cord;
