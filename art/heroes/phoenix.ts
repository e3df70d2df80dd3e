/*
 * Builds the skeleton of a phoenix at one of three ages, with its drawings made of strings in the
 * coordinates of the whole figure. The age picks a row of sizes, from which the same helpers make
 * the breast, wings, tail and crest, and it decides which extra limbs are added. The finished
 * drawings go to `hero` together with the eyes and the movements. A separate set of colours tints
 * the bird, so age and colouring can be combined freely.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { blend, eachSide, line, oval, type Point } from '../draw';
import { both, ease, wave } from '../skeletons/motion';
import { at, symmetric } from '../skeletons/points';
import { brokenShell } from './egg';
import { eyesOf } from './face';
import { alsoNamed, calm, halo, hero } from './hero';
import { bead, pieces, turned } from './piece';

/**
 * The feather and beak colours need the form #rrggbb, because `pieces` cuts the pairs of digits
 * out of them to tell pale colours from others.
 */
interface Plumage {
  /**
   * Besides the outlines, it colours the dark ring of the tail's eyes and darkens the line across
   * the bill.
   */
  ink: string;
  /** The colours of the feathers, from the body to the tips. */
  colours: readonly [string, string, string];
  /**
   * Used for the feet as well as for the bill.
   */
  beak: string;
  iris: string;
}

/** A phoenix: with the age 1 a chick with the eggshell on its head, with 2 half-grown, with 3 fully grown. */
export function phoenix(age: 1 | 2 | 3, { ink, colours, beak, iris }: Plumage): SkeletonSource {
  const draw = pieces(ink);
  const [coat, middle, tip] = colours;
  // A pale tint of the tips, shared by the breast, the face and the eyes of the tail feathers.
  const soft = blend(tip, '#ffffff', 0.6);

  /** A feather that grows upwards from a place and leans to the side. */
  const feather = (x: number, y: number, long: number, lean: number, colour: string, eyed = false) => {
    // Half the feather's width grows with its length up to 33. A crest feather of 34 gets 10.78,
    // while from a length of about 165 the limit holds, so the tail feathers of 372 stay slender.
    const half = Math.min(33, long * 0.17 + 5);
    // The base lies on (0,0) and the tip at -long, because y grows downwards. The feather has to
    // stand there upright, so that it can be turned about its base afterwards.
    const outline: Point[] = [
      [-half * 0.4, 0],
      [-half, -long * 0.5],
      [-half * 0.8, -long * 0.84],
      [0, -long],
      [0, -long],
      [half * 0.8, -long * 0.84],
      [half, -long * 0.5],
      [half * 0.4, 0],
    ];
    // The eye sits at 76% of the length and comes after the quill in the marks, so it covers the
    // quill there.
    const spot = eyed ? oval(0, -long * 0.76, half * 0.56, half * 0.72, ink) + oval(0, -long * 0.76, half * 0.36, half * 0.5, soft) : '';
    const d = draw(outline, colour, line(`M0 -6L0 ${-long * 0.86}`, blend(colour, '#ffffff', 0.5), 4) + spot, 3.8);
    return turned(d, lean, [0, 0], [x, y]);
  };
  // Spreads the feathers evenly between two angles: five sizes from -66 to 66 lean by -66, -33, 0,
  // 33 and 66. It needs at least two sizes, because one alone would divide 0 by 0. Later feathers
  // lie over earlier ones, and the three colours repeat in turn.
  const fan = (x: number, y: number, sizes: readonly number[], from: number, to: number, eyed = false) =>
    sizes.map((long, i) => feather(x, y, long, from + ((to - from) * i) / (sizes.length - 1), colours[i % 3] ?? tip, eyed)).join('');

  // One row for each age, picked with age - 1. The wing lengths start with the uppermost feather
  // and shrink downwards, while those of the tail and the crest run from left to right and mirror
  // themselves about the middle.
  const [breast, wings, tail, crest] = [
    { body: '0,-176 -40,-168 -64,-124 -66,-70 -46,-22 0,-8', wing: [56, 50, 42], tail: [60, 74, 60], crest: [34, 46, 34] },
    {
      body: '0,-180 -42,-172 -66,-128 -68,-74 -48,-26 0,-10',
      wing: [112, 104, 90, 74],
      tail: [206, 226, 236, 226, 206],
      crest: [44, 64, 44],
    },
    {
      body: '0,-182 -42,-174 -66,-130 -68,-76 -46,-26 0,-10',
      wing: [176, 168, 152, 130, 104, 80],
      tail: [296, 344, 366, 372, 366, 344, 296],
      crest: [54, 78, 92, 78, 54],
    },
  ].map(({ body, wing, tail, crest }) => [body, wing, tail, crest] as const)[age - 1] as readonly [string, number[], number[], number[]];

  // More feathers open the wing further: three span 34 to 91 degrees, six span 34 to 148, so the
  // last ones point down. The left side has the same angles negated. The shoulder is drawn last to
  // cover the bases of the feathers.
  const wing = (side: number) =>
    (side > 0 ? fan(52, -134, wings, 34, 34 + wings.length * 19) : fan(-52, -134, wings, -34, -34 - wings.length * 19)) +
    draw(at(0, 0, '38,-156 62,-160 78,-138 72,-116 50,-110', side), coat);
  const feet = eachSide((side) => draw(at(0, 0, '14,-20 28,-20 32,-6 48,4 38,10 28,6 22,12 14,6 4,8', side), beak, '', 3.8));
  // Four rows of two scallops each run down the breast. Each row is 2 narrower on both sides than
  // the one above, from 34 at the top to 28 at the bottom.
  const body = draw(
    symmetric(breast),
    coat,
    oval(0, -70, 40, 62, soft) +
      [-100, -76, -52, -28]
        .map((y, i) => line(`M${-34 + i * 2} ${y}Q${-17} ${y + 15} 0 ${y}Q17 ${y + 15} ${34 - i * 2} ${y}`, middle, 4))
        .join(''),
  );
  // The cheeks are added after the head is drawn, so unlike the pale ovals on the face they are
  // not cut off at its edge.
  const head =
    draw(
      symmetric('0,-300 -46,-292 -74,-252 -76,-210 -56,-174 -24,-160 0,-158'),
      coat,
      eachSide((side) => oval(side * 34, -224, 30, 36, soft)),
    ) + eachSide((side) => oval(side * 54, -192, 11, 7, '#ff7a8a80'));
  const bill = draw(
    '0,-222 16,-214 18,-200 8,-186 0,-176 -8,-186 -18,-200 -16,-214',
    beak,
    line('M-16 -200Q0 -192 16 -200', blend(beak, ink, 0.6), 3.4),
    3.8,
  );
  const ruff = draw(symmetric('0,-140 -16,-152 -30,-136 -44,-152 -56,-140 -74,-158 -66,-172 -30,-158 0,-154'), tip, '', 3.8);
  const shell = brokenShell(ink, middle);
  const cap = draw(
    '-52,-284 -40,-316 0,-334 40,-316 52,-284 34,-296 18,-280 0,-296 -18,-280 -34,-296',
    '#fff6ea',
    oval(-14, -314, 8, 6, middle),
  );
  const jewel = draw('-26,-284 0,-296 26,-284 16,-266 0,-256 -16,-266', '#ffc83a', '', 3.8) + bead(0, -275, 8, tip, ink);

  // The point `at` is given in the coordinates of the figure too, so it has to move along when a
  // drawing is shifted. The wings sway and flap with opposite signs to stay mirrored. The light
  // exists only at age 3, so its movement in the gesture depends on the same condition as the
  // limb; change both together.
  const skeleton = hero({
    eyes: eyesOf({ at: [0, -226], apart: 33, r: 14.5, ink, iris, lashes: age > 2 }),
    limbs: {
      ...(age > 2
        ? {
            light: {
              ...halo([0, -180], 310, middle),
              depth: -9,
            },
          }
        : {}),
      tail: { at: [0, -60], drawing: fan(0, -50, tail, age > 1 ? -66 : -44, age > 1 ? 66 : 44, age > 2), depth: -6, sway: 1.4, lag: 0.4 },
      feet: { at: [0, 0], drawing: feet, depth: -1 },
      trunk: { at: [0, 0], drawing: body },
      wingLeft: { at: [-52, -136], drawing: wing(-1), depth: age > 1 ? -3 : 1, sway: 5, lag: 0.3 },
      wingRight: { at: [52, -136], drawing: wing(1), depth: age > 1 ? -3 : 1, sway: -5, lag: 0.3 },
      head: { at: [0, -166], drawing: head, depth: 3 },
      crest: { on: 'head', at: [0, -288], drawing: fan(0, -284, crest, -34, 34), depth: 2, sway: 3, lag: 0.4 },
      bill: { on: 'head', at: [0, -204], drawing: bill, depth: 6 },
      ...(age > 1
        ? { ruff: { at: [0, -156] as Point, drawing: ruff, depth: 2 } }
        : {
            shell: { on: 'whole', at: [0, 0] as Point, drawing: shell, depth: 7 },
            cap: { on: 'head', at: [0, -300] as Point, drawing: cap, depth: 7, sway: 2, lag: 0.5 },
          }),
      ...(age > 2 ? { jewel: { on: 'head', at: [0, -276] as Point, drawing: jewel, depth: 7 } } : {}),
    },
    looks: [[1.9], [3.6], [4.7, 6]],
    gesture: {
      bones: {
        wingLeft: { angle: ease(0, 0, 1.2, 5, 2.4, 0, 3.6, 5, 4.4, 0, 4.6, -24, 4.8, 12, 5, -24, 5.2, 12, 5.4, -20, 5.7, 0, 7.2, 0) },
        wingRight: { angle: ease(0, 0, 1.2, -5, 2.4, 0, 3.6, -5, 4.4, 0, 4.6, 24, 4.8, -12, 5, 24, 5.2, -12, 5.4, 20, 5.7, 0, 7.2, 0) },
        body: { y: ease(4.4, 0, 4.7, 12, 5.4, 12, 5.7, 0) },
        ...(age > 2 ? { light: both(wave(calm, 0.07, { beats: 3, middle: 1 })) } : {}),
      },
    },
  });
  return alsoNamed(skeleton, { animation: 'idle' });
}

export const icePhoenix: Plumage = { ink: '#142a64', colours: ['#4ab4f8', '#7ae0ff', '#a88aff'], beak: '#ffd070', iris: '#4a6af0' };
export const firePhoenix: Plumage = { ink: '#5a1410', colours: ['#ff5a3a', '#ffa02e', '#ffd84a'], beak: '#ffe08a', iris: '#e0682a' };
