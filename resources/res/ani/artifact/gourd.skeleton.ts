/*
 * Builds a gourd with a face, a sash and a stopper that pops out in the animation A2 and lets
 * three sparks escape. The drawings become limbs of `hero`; sash, bows and stopper hang on the
 * head, so they follow when it tilts. The list `wishes` is used three times, for the limbs, their
 * movement and their alpha, which keeps names and times in step.
 */
import { eachSide, line, smooth } from '#art/draw';
import { spark } from '#art/festive';
import { cheeks, eyesOf, laugh } from '#art/heroes/face';
import { alsoNamed, halo, hero, look } from '#art/heroes/hero';
import { bead, medallion, pieces, ribbon } from '#art/heroes/piece';
import { both, ease, together } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#4a1610';
const [peel, gold, teal, green] = ['#f8642e', '#ffc23a', '#2fc4c4', '#6ac04a'];
const draw = pieces(ink);

/**
 * Half of the outline is given and `symmetric` adds the other half. The waist lies near y = -204,
 * where the sash is tied, so the two shapes have to be changed together.
 */
const gourd =
  draw(
    symmetric('0,-300 -28,-296 -52,-268 -54,-232 -38,-204 -50,-190 -96,-158 -116,-104 -100,-44 -54,-6 0,0'),
    peel,
    eachSide((side) => medallion(side * 84, -58, 17, '#ffc46a')) + medallion(0, -248, 19, '#ffc46a'),
  ) + line('M-88 -132Q-80 -158 -56 -170M-36 -262Q-32 -280 -18 -284', '#ffffffd0', 9);
const sash = draw(symmetric('0,-212 -36,-218 -50,-206 -46,-188 0,-180'), teal, line('M-50 -200Q0 -186 50 -200', '#d0fff4', 4));
/**
 * One loop and one loose end of the bow. The side is passed to `at`, so both bows come from the
 * same points. The limbs turn around a point near the knot at y = -196, and so the bows swing from
 * there.
 */
const bow = (side: number) =>
  draw(
    at(0, 0, '4,-198 34,-222 58,-216 56,-190 30,-184', side),
    teal,
    line(smooth(at(0, 0, '12,-198 44,-204', side), false), '#0f7a84', 4),
    3.8,
  ) + ribbon(at(0, 0, '10,-190 62,-168 104,-176 138,-150', side), teal, 13, ink);
/**
 * The cork, its bead and the leaf are one drawing, so they jump out together. Its depth of -1
 * hides the lower end behind the neck of the gourd.
 */
const stopper =
  draw('-20,-296 -20,-296 -17,-322 -17,-322 17,-322 17,-322 20,-296 20,-296', gold) +
  bead(0, -332, 13, '#ff5a5a', ink) +
  draw('16,-310 44,-336 74,-330 62,-310 38,-300', green, line('M22 -310L62 -324', '#c8f09a', 3.4), 3.8);

/**
 * The sparks start at 0.4, 0.58 and 0.76 and fly for 0.9, so the last one is gone at 1.66. x is
 * half of the distance they drift sideways: the first one ends at -92, the middle one goes
 * straight up.
 */
const wishes = [-46, 0, 48].map((x, i) => ({ name: `wish${i}`, x, start: 0.4 + i * 0.18 }));

/** The gourd that doubles wins from wheels and dice. */
const lucky = hero({
  eyes: eyesOf({ at: [0, -116], apart: 36, r: 17, ink, iris: '#8a3ac0' }),
  limbs: {
    light: { ...halo([0, -330], 130, '#ffc8b0'), alpha: 0, depth: -3 },
    head: { at: [0, -6], drawing: gourd + cheeks(0, -90, 68, '#ff4a6a70') + laugh(0, -86, 14, 12, ink) },
    sash: { on: 'head', at: [0, -196], drawing: sash, depth: 2 },
    bowLeft: { on: 'head', at: [-6, -196], drawing: bow(-1), depth: 1, sway: 5, lag: 0.3 },
    bowRight: { on: 'head', at: [6, -196], drawing: bow(1), depth: 1, sway: -5, lag: 0.3 },
    stopper: { on: 'head', at: [0, -298], drawing: stopper, depth: -1 },
    ...Object.fromEntries(
      wishes.map(({ name }) => [name, { at: [0, -330] as const, picture: spark, glow: true, alpha: 0, depth: 6, scale: 1.7 }]),
    ),
  },
  looks: [[1.9], [4.6, 5.8]],
  gesture: {
    bones: {
      stopper: { y: ease(4.4, 0, 4.6, 12, 4.75, 0, 4.9, 9, 5.05, 0) },
      head: { angle: ease(0, 0, 4.3, 0, 4.6, 4, 4.9, -4, 5.2, 3, 5.6, 0) },
    },
  },
  // The order of the times tells the story: the gourd crouches until 0.2, the stopper then rises
  // to 92 at 0.55, the light comes up from 0.3, and the first spark leaves at 0.4 through the open
  // neck. The stopper is back at 1.6 and the light is out at 1.7. The light and the sparks have
  // alpha 0 as limbs, so without the slots here they would stay invisible.
  own: (breathe) => ({
    A2: together(together(breathe(2.4, 1), look(2.4, [[0.3, 2]])), {
      bones: {
        whole: { scaleY: ease(0, 1, 0.2, 0.88, 0.42, 1.08, 0.7, 1) },
        stopper: { y: ease(0.2, 0, 0.55, 92, 1.2, 84, 1.6, 0), angle: ease(0.3, 0, 0.7, 24, 1.2, -16, 1.6, 0) },
        bowLeft: { angle: ease(0.2, 0, 0.5, -34, 0.8, 6, 1.1, -34, 1.4, 6, 1.8, 0) },
        bowRight: { angle: ease(0.2, 0, 0.5, 34, 0.8, -6, 1.1, 34, 1.4, -6, 1.8, 0) },
        light: both(ease(0.3, 0.3, 0.8, 1.2, 1.6, 0.4)),
        ...Object.fromEntries(
          wishes.map(({ name, x, start }) => [
            name,
            { x: ease(start, 0, start + 0.9, x * 2), y: ease(start, 0, start + 0.9, 90), angle: ease(start, 0, start + 0.9, 120) },
          ]),
        ),
      },
      slots: {
        light: { alpha: ease(0.3, 0, 0.6, 1, 1.2, 0.8, 1.7, 0) },
        ...Object.fromEntries(wishes.map(({ name, start }) => [name, { alpha: ease(start, 0, start + 0.2, 1, start + 0.9, 0) }])),
      },
    }),
  }),
});

export default alsoNamed(lucky, { A1: 'idle' });
