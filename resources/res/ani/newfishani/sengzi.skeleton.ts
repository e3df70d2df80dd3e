/*
 * Draws the rope that ties up the bull and, as a second animation, a burst of clouds and stars,
 * both on one skeleton. The parts written out start with alpha 0, and each animation brings in its
 * own: shengzi the noose, the windings and the knot, baozha the ring, the clouds and the stars.
 * The lists turns and clouds give both the limbs and their tracks, and the position in the list
 * makes the names match.
 */
import { ball, glow, oval, picture, shape } from '#art/draw';
import { star } from '#art/items';
import { rope } from '#art/rope';
import { figure, type Limb } from '#art/skeletons/figure';
import { ease, sharp, sized } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';

const noose = picture(360, 190, rope('M-150 0C-150 -80 150 -80 150 0C150 80 -150 80 -150 0Z', 20));
/** The visible part of one turn of the rope around his body. */
const winding = picture(90, 230, rope('M-8 -96C34 -50 34 50 -8 96', 21), [45, 115]);
/**
 * Two loops and two loose ends that meet at 0, 0. The discs come last in the drawing, so they
 * cover the place where the strands cross.
 */
const knot = picture(
  130,
  130,
  rope('M0 0C-60 -50 -70 30 0 0C60 -50 70 30 0 0M0 0C-10 20 -30 34 -34 54M0 0C14 20 26 30 40 50', 17) +
    oval(0, 0, 15, 15, '#3a1a08') +
    oval(0, 0, 11, 11, '#d99a4a'),
);

/**
 * Each row is the x, y and radius of one puff. The first round of the map lays down the dark
 * outlines of all the puffs, each 4 larger, such as 34 around 30, before the first white ball. If
 * each puff drew its own outline, the later ones would cut across their neighbours.
 */
const cloud = picture(
  150,
  110,
  [
    [-36, 10, 30],
    [0, -14, 38],
    [38, 8, 30],
    [4, 22, 30],
  ]
    .map(
      ([x = 0, y = 0, r = 0], i, all) =>
        (i === 0 ? all.map(([cx = 0, cy = 0, cr = 0]) => oval(cx, cy, cr + 4, cr + 4, '#6a8ab8')).join('') : '') +
        oval(x, y, r, r, ball('#ffffff', '#f4f9ff 50%', '#c0d6f0')),
    )
    .join(''),
);
/**
 * The dark star of 21 under the coloured one of 15 leaves a dark edge around it.
 */
const stones = ['#ffd23e', '#ffffff', '#ff8a3e'].map((colour) => picture(44, 44, shape(star(21), '#3a1a08') + shape(star(15), colour)));
/**
 * The last star leaves at 0.12 and flies for 1, so the shower is over at 1.12, within the 1.2 of
 * baozha.
 */
const stars = shower('star', {
  things: stones,
  count: 18,
  from: [0, 20],
  wide: 200,
  end: 0.12,
  flight: 1,
  up: 330,
  aside: 460,
  down: 120,
  depth: 3,
  seed: 4,
});

/**
 * The x of each turn around his body, 56 apart. Their order is also the order in which they
 * appear, from left to right.
 */
const turns = [-116, -60, -4];
/**
 * How far each cloud has flown at 0.5. It starts at 0.2 of this and drifts on to 1.12 of it, so
 * 330 goes from 66 through 330 to 369.6. The outer clouds rise less: at 0.4 the y is 3.6 for 330
 * and 22.8 for 90.
 */
const clouds = [-330, -210, -90, 90, 210, 330];
/**
 * Turns a list into limbs named by position, such as winding0 and winding1. The callers draw a
 * picture for position 0 and let the others be like it, so the first entry has to exist.
 */
const each = (names: readonly number[], limb: (at: number, i: number) => Limb, name: string) =>
  Object.fromEntries(names.map((at, i) => [`${name}${i}`, limb(at, i)]));

/**
 * The windings stand at their own x from the start, but the clouds all share one place, and the
 * tracks of baozha spread them out.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  noose: { on: 'root', at: [-40, 0], picture: noose, depth: 2, alpha: 0 },
  ...each(turns, (x, i) => ({ on: 'root', at: [x, 6], alpha: 0, ...(i ? { like: 'winding0' } : { picture: winding }) }), 'winding'),
  knot: { on: 'root', at: [-56, -90], picture: knot, depth: 3, alpha: 0 },
  ring: {
    on: 'root',
    at: [0, 30],
    picture: picture(500, 500, oval(0, 0, 250, 250, glow('#ffffff00 55%', '#ffffffe0 82%', '#bfe6ff00'))),
    glow: true,
    alpha: 0,
  },
  ...each(clouds, (_, i) => ({ on: 'root', at: [0, 70], depth: 1, alpha: 0, ...(i ? { like: 'cloud0' } : { picture: cloud }) }), 'cloud'),
  ...stars.limbs,
});

/** The rope that catches the bull, and the things that fly around when he lands from his wild jump. */
export default {
  ...skeleton,
  animations: {
    shengzi: {
      duration: 1.3,
      bones: {
        // The rope circles over him, falls around him and is pulled tight.
        noose: {
          y: ease(0, 250, 0.5, 210, 0.7, 10),
          angle: ease(0, -16, 0.17, 12, 0.34, -12, 0.5, 0),
          scaleX: ease(0, 0.5, 0.2, 1.1, 0.35, 0.9, 0.5, 1.15, 0.7, 1, 0.82, 0.7),
          scaleY: ease(0, 0.5, 0.5, 0.8, 0.7, 0.7, 0.82, 0.5),
        },
        ...Object.fromEntries(
          turns.map((_, i) => {
            // The turns follow each other at 0.74, 0.83 and 0.92. The noose fades between 0.76 and
            // 0.84, so the first winding takes its place. The slots below repeat this sum, and the
            // two have to stay equal.
            const at = 0.74 + i * 0.09;
            // A turn begins at twice its width, is pulled in to 0.8 and settles at 1 after 0.18.
            // The last one settles at 1.1, when the knot that began at 0.98 is at its largest.
            return [
              `winding${i}`,
              { scaleX: ease(at, 2, at + 0.1, 0.8, at + 0.18, 1), scaleY: ease(at, 1.35, at + 0.1, 0.92, at + 0.18, 1) },
            ];
          }),
        ),
        knot: sized(0.98, 0.2, 1.1, 1.3, 1.2, 1),
      },
      slots: {
        noose: { alpha: sharp(0, 0, 0.1, 1, 0.76, 1, 0.84, 0) },
        ...Object.fromEntries(turns.map((_, i) => [`winding${i}`, { alpha: sharp(0, 0, 0.74 + i * 0.09, 0, 0.78 + i * 0.09, 1) }])),
        knot: { alpha: sharp(0, 0, 0.98, 0, 1.02, 1) },
      },
    },
    baozha: {
      duration: 1.2,
      bones: {
        ring: { scaleX: ease(0, 0.1, 0.5, 2.2), scaleY: ease(0, 0.06, 0.5, 0.9) },
        ...Object.fromEntries(
          clouds.map((x, i) => [
            `cloud${i}`,
            {
              x: ease(0, x * 0.2, 0.5, x, 1.1, x * 1.12),
              y: ease(0, 0, 0.4, 30 - Math.abs(x) * 0.08, 1.1, 70),
              ...sized(0, 0.3, 0.35, 1.5, 1.1, 0.7),
            },
          ]),
        ),
        ...stars.bones,
      },
      slots: {
        ring: { alpha: ease(0, 1, 0.2, 1, 0.5, 0) },
        ...Object.fromEntries(clouds.map((_, i) => [`cloud${i}`, { alpha: ease(0, 0, 0.05, 1, 0.5, 1, 1.1, 0) }])),
        ...stars.slots,
      },
    },
  },
};
