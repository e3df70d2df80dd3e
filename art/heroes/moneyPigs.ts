/*
 * Turns a table of looks into finished piggy banks and their broken pieces. Both lists are made
 * once, when the module loads, and follow the table's order, so the same index gives a pig and its
 * own shards. For each entry the shared pig code supplies the body parts and the face code the
 * eyes, of which only the open picture is used, as these pigs are still drawings.
 */
import { deep } from '../cannons/parts';
import { line, onBothSides, place } from '../draw';
import { crown } from '../festive';
import { thing } from '../items';
import { diamond, heap, ingot } from '../treasure';
import { eyesOf } from './face';
import { bead, ribbon } from './piece';
import { pigIn, shardsOf } from './piggy';

interface MoneyPig {
  /**
   * The entries repeat this colour by hand inside `wear`, since an object literal can't read its
   * own fields, so change it in both places.
   */
  ink: string;
  skin: string;
  second: string;
  /** The drawing on its sides. */
  pattern: string;
  patternColour: string;
  iris: string;
  wear: string;
  /** Drawings on its head, and around its feet: behind and in front of the pig. */
  hat?: string;
  behind?: string;
  before: string;
}

const gold = '#ffc23a';
const blossom = 'M0 -16Q12 -14 8 -2Q18 6 4 12Q0 20 -4 12Q-18 6 -8 -2Q-12 -14 0 -16Z';
const cloud = 'M-22 10Q-34 -4 -18 -12Q-10 -28 8 -20Q26 -24 24 -6Q38 6 20 12H-14Q2 6 2 -4Q0 -12 -10 -6';
const wave = 'M-26 12Q-26 -14 0 -14Q20 -14 20 2Q18 14 6 10Q0 4 6 0M-36 14H30';

/**
 * The scale enlarges the heap but not its position: a `half` of 62 becomes about 69, while `x`
 * stays as given.
 */
const coins = (x: number, half: number, high: number, seed: number) => place(x, 8, heap(half, high, seed), { scale: 1.12 });
/**
 * The small beads climb with the ribbon towards the sides: at 52 from the middle they sit at about
 * -45, at 94 at about -55.
 */
const jewels = (colour: string, ink: string) =>
  ribbon('-124,-74 -64,-40 0,-32 64,-40 124,-74', gold, 10, ink) +
  [-94, -52, 52, 94].map((x) => bead(x, -34 - Math.abs(x) * 0.22, 9, colour, ink)).join('') +
  bead(0, -24, 20, colour, ink);

const looks: readonly MoneyPig[] = [
  {
    ink: '#5a1420',
    skin: '#ff9a84',
    second: '#ff5f4a',
    pattern: blossom,
    patternColour: '#fff0d8',
    iris: '#8a3a2a',
    wear:
      ribbon('-122,-66 -60,-36 0,-28 60,-36 122,-66', '#f0302c', 14, '#5a1420') +
      bead(0, -24, 18, gold, '#5a1420') +
      line('M-18 -22Q0 -16 18 -22', '#5a1420', 3.6),
    before: coins(-104, 26, 10, 3),
  },
  {
    ink: '#0c3a34',
    skin: '#4fdca0',
    second: '#1fa882',
    pattern: cloud,
    patternColour: '#ffe27a',
    iris: '#1f8a5a',
    wear: jewels('#ff9a2e', '#0c3a34'),
    before: coins(-100, 36, 18, 5) + place(104, 2, ingot, { scale: 1.5, angle: 6 }),
  },
  {
    ink: '#1a1450',
    skin: '#6f9cff',
    second: '#3a5ae8',
    pattern: wave,
    patternColour: '#ffffff',
    iris: '#3a3ad8',
    wear: jewels('#ff4a6a', '#1a1450'),
    hat: place(0, -282, crown(96)),
    before: coins(-102, 44, 26, 8) + coins(104, 40, 18, 4) + place(84, -18, diamond, { scale: 0.6, angle: 14 }),
  },
  {
    ink: '#5a2404',
    skin: '#ffb61e',
    second: '#ff8a1e',
    pattern: cloud,
    patternColour: '#e0302c',
    iris: '#0f8a5a',
    wear: jewels('#f0283c', '#5a2404'),
    hat: place(0, -288, crown(138)),
    behind: onBothSides(
      thing('96,-90 136,-158 178,-180 178,-180 170,-150 182,-136 182,-136 164,-112 172,-96 172,-96 148,-78 118,-62', '#fff6e0', 5) +
        line('M118 -88Q142 -132 168 -158M126 -80Q148 -112 172 -124M130 -72Q148 -86 162 -88', '#d8a860', 4),
    ),
    before:
      coins(-92, 62, 34, 9) +
      coins(94, 60, 30, 6) +
      place(-58, -22, diamond, { scale: 0.74, angle: -16 }) +
      place(72, -26, diamond, { scale: 0.66, angle: 18 }) +
      place(8, 6, ingot, { scale: 1.5 }),
  },
];

/**
 * Matched to the looks by index, so a new pig needs a size here too. The scale covers hat and
 * treasure as well: a crown placed at -288 ends up at -216 with 0.75.
 */
const sizes = [0.85, 0.85, 0.8, 0.75];

/** Piggy banks, each richer than the one before. They stand on (0,0) and are about 250 high. */
export const moneyPigs = looks.map(({ ink, skin, second, pattern, patternColour, iris, wear, hat = '', behind = '', before }, i) => {
  // The left drawing is mirrored, so that lopsided patterns such as the cloud and the wave face
  // opposite ways on the two sides.
  const marks = [-102, 102].map((x) => place(x, -100, line(pattern, patternColour, 6), { flip: x < 0 })).join('');
  const { ears, feet, body, snout, slot } = pigIn({ ink, skin, second, marks, wear });
  const eyes = eyesOf({ at: [0, -184], apart: 46, r: 16, ink, iris, brow: 5, stern: -2, browColour: deep(deep(second)) });
  // Later strings cover earlier ones, so the hat must follow the eyes and the treasure in front
  // must come last.
  return place(0, 0, behind + ears + feet + body + snout + slot + eyes.open + hat + before, { scale: sizes[i] });
});

/** The pieces into which they break. */
export const moneyPigShards = looks.map(({ ink, skin, second }) => shardsOf(ink, skin, second));
