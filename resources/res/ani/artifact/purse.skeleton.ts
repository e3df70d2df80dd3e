/*
 * Builds a purse with a face that holds two jewels, which peep out while idling and jump out in
 * the animation C2. The drawings become limbs of `hero`, and everything except the head itself
 * hangs on the head. The depths make the trick work: the jewels at -2 lie behind the ruffle at -1,
 * which lies behind the bag, so moving them up is enough to make them appear.
 */
import { eachSide, line, picture, place, shape } from '#art/draw';
import { cheeks, eyesOf, laugh } from '#art/heroes/face';
import { alsoNamed, hero, look } from '#art/heroes/hero';
import { bead, medallion, pieces, ribbon } from '#art/heroes/piece';
import { ease, together } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#2a1450';
const [cloth, gold, rose, ice] = ['#9a52f0', '#ffc23a', '#ff7ab8', '#6ad8ff'];
const draw = pieces(ink);

/**
 * The seams and the darker bottom are passed to `draw` together with the outline, while the two
 * short gold lines are added afterwards and so lie on top of the finished piece.
 */
const bag =
  draw(
    symmetric('0,-206 -46,-204 -98,-164 -128,-98 -112,-34 -62,-2 0,4'),
    cloth,
    shape('M-140 -50Q0 6 140 -50L140 20L-140 20Z', '#6a28c8') +
      line('M-140 -52Q0 4 140 -52', gold, 8) +
      eachSide(
        (side) => medallion(side * 92, -104, 18, '#d8b0ff') + line(`M${side * 26} -200Q${side * 40} -176 ${side * 42} -158`, '#6a28c8', 5),
      ),
  ) + eachSide((side) => line(`M${side * 22} -10L${side * 22} -4`, gold, 9));
/**
 * The neck of the purse, a separate drawing so that it can be widened without stretching the face.
 */
const ruffle = draw(
  symmetric('0,-262 -22,-274 -42,-258 -66,-268 -74,-244 -50,-222 -40,-204 0,-198'),
  cloth,
  line('M-40 -252L-28 -208M-12 -262L-10 -204M14 -262L10 -204M42 -252L28 -208', '#6a28c8', 5) +
    line('M-80 -250Q-40 -262 0 -252Q40 -262 80 -250', gold, 6),
);
/**
 * A cord with its bead and tassel for one side. The ribbon and the tassel are mirrored by `at`,
 * the bead by multiplying its x with the side.
 */
const cord = (side: number) =>
  ribbon(at(0, 0, '10,-206 60,-196 110,-204 140,-176', side), gold, 10, ink) +
  bead(side * 142, -168, 11, rose, ink) +
  draw(at(0, 0, '132,-158 152,-158 160,-122 150,-130 142,-118 134,-130 124,-122', side), rose, '', 3.8);
/**
 * Lies at depth 2, above the cords at 1, and covers the place where they meet.
 */
const knot = draw(symmetric('0,-218 -34,-222 -52,-208 -34,-192 0,-190'), gold) + bead(0, -204, 11, rose, ink);

/**
 * Takes the colour as a parameter because the limbs `gem` and `ruby` use the same cut; the ruby is
 * shown at a scale of 0.7.
 */
const gem = (colour: string) =>
  draw(
    '-22,-24 -22,-24 22,-24 22,-24 38,-2 38,-2 0,38 0,38 -38,-2 -38,-2',
    colour,
    line('M-38 -2L38 -2M-14 -2L0 36L14 -2L8 -24M-14 -2L-8 -24', '#ffffffa0', 3.4),
  );

/** The purse that adds something to every gift. */
const purse = hero({
  eyes: eyesOf({ at: [0, -116], apart: 38, r: 17, ink, iris: '#2f8ad8' }),
  limbs: {
    gem: { on: 'head', at: [4, -274], picture: picture(96, 92, place(0, 0, gem(ice))), depth: -2 },
    ruby: { on: 'head', at: [-30, -262], picture: picture(96, 92, place(0, 0, gem(rose))), depth: -2, scale: 0.7 },
    head: { at: [0, -6], drawing: bag + cheeks(0, -90, 70, '#ff4a6a70') + laugh(0, -86, 14, 12, ink) },
    ruffle: { on: 'head', at: [0, -206], drawing: ruffle, depth: -1 },
    cordLeft: { on: 'head', at: [-10, -206], drawing: cord(-1), depth: 1, sway: 4, lag: 0.3 },
    cordRight: { on: 'head', at: [10, -206], drawing: cord(1), depth: 1, sway: -4, lag: 0.3 },
    knot: { on: 'head', at: [0, -206], drawing: knot, depth: 2 },
  },
  looks: [[1.9], [4.6, 5.8]],
  gesture: {
    bones: { gem: { y: ease(0, 0, 4.4, 0, 4.8, 26, 5.4, 26, 5.9, 0) }, ruffle: { scaleX: ease(4.3, 1, 4.6, 1.1, 5.5, 1.1, 5.9, 1) } },
  },
  // The ruffle starts to open at 0.1, before the gem rises at 0.2 and the ruby at 0.25, and closes
  // at 1.8, after both are back at 1.6. Changing the times of one needs a look at the others, or
  // the jewels pass through a closed neck. The ruby ends at 360 degrees, a full turn, and
  // therefore looks as it did at the start.
  own: (breathe) => ({
    C2: together(together(breathe(2.4, 1), look(2.4, [[0.3, 2]])), {
      bones: {
        whole: { scaleY: ease(0, 1, 0.2, 0.86, 0.42, 1.08, 0.7, 1), angle: ease(0.4, 0, 0.7, 5, 1, -5, 1.3, 4, 1.7, 0) },
        gem: { y: ease(0.2, 0, 0.6, 110, 1.1, 96, 1.6, 0), angle: ease(0.3, 0, 0.7, 14, 1.1, -14, 1.6, 0) },
        ruby: { x: ease(0.2, 0, 0.6, -60, 1.2, -56, 1.6, 0), y: ease(0.25, 0, 0.7, 80, 1.2, 70, 1.6, 0), angle: ease(0.3, 0, 1.6, 360) },
        ruffle: { scaleX: ease(0.1, 1, 0.4, 1.25, 1.4, 1.2, 1.8, 1) },
        cordLeft: { angle: ease(0.2, 0, 0.5, -30, 0.8, 8, 1.1, -30, 1.4, 8, 1.8, 0) },
        cordRight: { angle: ease(0.2, 0, 0.5, 30, 0.8, -8, 1.1, 30, 1.4, -8, 1.8, 0) },
      },
    }),
  }),
});

export default alsoNamed(purse, { C1: 'idle' });
