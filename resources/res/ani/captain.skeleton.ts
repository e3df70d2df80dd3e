/*
 * Draws a uniformed seal from layered vector shapes and animates it as a jointed figure. The
 * shapes become limbs that hang on one another, and `figure` turns them into the skeleton that the
 * export spreads. Two animations share `breath`, which sways the parts, and `wink`, which swaps
 * the picture of the eyes. The shut eyes belong to no limb, so their picture is added beside those
 * of the skeleton, under the name that `wink` asks for.
 */
import { ball, clipped, down, eachSide, line, oval, type Point, type Points, shade, shape, smooth, tube } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#14204a';
/**
 * Visible thickness of the contour. `piece` strokes with twice this, because its fill then covers
 * the inner half of the stroke: 9 is drawn and 4.5 stays outside the shape.
 */
const width = 4.5;
const fur = ball('#d3e6fa', '#9dbfe4 45%', '#5c83b8');
const pale = ball('#ffffff', '#f4f8ff 50%', '#c4d6ec');
const navy = down('#4a82dc', '#2450a4 55%', '#152f70');
const gold = down('#fff6c4', '#ffd25a 35%', '#c97a14');
const white = down('#ffffff', '#eef4ff 60%', '#b9cbe6');

/**
 * Paints one part in a fixed order: contour, fill, marks, shading. The marks are clipped to the
 * outline, so they may be drawn carelessly past the edge, and the shading comes last so that it
 * darkens the marks as well as the fill.
 */
const piece = (outline: Points, fill: string, marks = '') => {
  const d = smooth(outline);
  return line(d, ink, width * 2) + shape(d, fill) + clipped(d, marks) + shape(d, shade('#1c3a78'));
};

const button = (x: number, y: number) => oval(x, y, 7, 7, ink) + oval(x, y, 5, 5, ball('#fffbd0', '#ffd23e 50%', '#c9760e'));

/**
 * The pale front and the gold trim are marks of the jacket, so the jacket's outline cuts them off.
 * The two rows of buttons draw together towards the bottom: x is 30 at y -104, about 25 at -68 and
 * about 20 at -32, mirrored by `side`.
 */
const body =
  piece(
    symmetric('0,-178 -44,-170 -72,-128 -84,-70 -76,-14 -40,4 0,6'),
    navy,
    shape(smooth(symmetric('0,-190 -34,-178 -24,-120 -12,-60 -6,10')), pale) +
      line('M-36 -180Q-26 -120 -8 8M36 -180Q26 -120 8 8', '#ffd25a', 5),
  ) + eachSide((side) => [-104, -68, -32].map((y) => button(side * (30 + (y + 104) * -0.14), y)).join(''));

const tail = eachSide((side) => piece(at(0, 0, '8,-8 44,-22 86,-10 96,8 66,14 30,12 6,8', side), fur));

/**
 * Lies along the positive x axis with the shoulder near (0,0), so a limb's angle alone decides
 * where it points. The sleeve and the gold cuff come after the fur and cover its shoulder end.
 */
const flipper =
  piece(
    '-4,-14 40,-20 86,-16 122,-2 130,12 112,20 78,20 36,18 -4,14',
    fur,
    line('M96 -8Q108 0 112 18M80 -12Q92 -2 94 20', '#5c83b880', 3),
  ) +
  piece('-14,-18 -14,-18 58,-23 58,-23 60,22 60,22 -14,19 -14,19', navy) +
  piece(tube('56,-22,7 58,22,7'), gold);

const head = piece(symmetric('0,-300 -46,-292 -78,-252 -80,-208 -58,-170 -24,-158 0,-156'), fur, oval(-30, -276, 34, 18, '#ffffff50'));

const eyeOpen = (x: number) =>
  oval(x, -232, 17, 19, ink) +
  oval(x, -231, 14.5, 16.5, ball('#5a4a6e', '#241a38 60%', '#120c20')) +
  oval(x - 5, -238, 6, 7, '#fff') +
  oval(x + 5, -224, 3, 3, '#ffffffc0');
const eyeShut = (x: number) => line(`M${x - 15} -232Q${x} -222 ${x + 15} -232`, ink, 5);

/**
 * Whiskers and mouth are painted before the cheeks and the nose, which hide the whiskers' inner
 * ends and the upper edge of the mouth.
 */
const muzzle =
  line('M-30 -196L-78 -206M-30 -190L-80 -188M30 -196L78 -206M30 -190L80 -188', ink, 3) +
  shape('M-16 -182Q0 -154 16 -182Z', '#7a1c34') +
  line('M-16 -182Q0 -154 16 -182Z', ink, 4) +
  oval(0, -170, 7, 4, '#ff8c8c') +
  piece(symmetric('0,-208 -16,-216 -38,-206 -40,-188 -22,-178 0,-184'), pale) +
  piece(symmetric('0,-222 -14,-221 -14,-211 0,-202'), ball('#6a5a80', '#2a2044 60%')) +
  oval(-4, -217, 4, 2.4, '#ffffffc0') +
  [-28, -18, 18, 28].map((x) => oval(x, -194, 1.8, 1.8, '#7c93b8')).join('');

const hat =
  piece('-66,-290 -88,-322 -70,-350 -20,-362 36,-360 80,-346 90,-318 66,-288 0,-300', white, oval(-26, -346, 40, 10, '#ffffff')) +
  piece('-66,-292 0,-308 66,-292 66,-272 0,-286 -66,-272', navy, line('M-70 -276Q0 -294 70 -276', '#ffd25a', 5)) +
  piece('-56,-276 0,-288 56,-276 40,-258 0,-268 -40,-258', down('#39456e', '#10183a')) +
  oval(0, -318, 17, 17, ink) +
  oval(0, -318, 14, 14, ball('#fffbd0', '#ffd23e 50%', '#c9760e')) +
  line('M0 -327L0 -309M-8 -316Q-6 -308 0 -308Q6 -308 8 -316M-4 -324L4 -324', '#8a4a08', 3);

/**
 * Shared by the limb of the open eyes and the cut of the shut ones. If the two points differed,
 * the eyes would jump at a wink.
 */
const eyesAt: Point = [0, -232];

/**
 * Depth settles what covers what: the tail and the right arm lie behind the body, while the left
 * arm, at 3, passes in front of head and muzzle, which it needs when it is raised to point. The
 * left arm reuses the flipper mirrored, and its angle 242 is 180 + 62, the counterpart of -62 on
 * the right.
 */
const limbs: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  tail: { on: 'whole', at: [0, 0], drawing: tail, depth: -2 },
  body: { on: 'whole', at: [0, 0], drawing: body },
  armRight: { on: 'body', at: [58, -138], angle: -62, drawing: flipper, depth: -1 },
  armLeft: { on: 'body', at: [-58, -138], angle: 242, drawing: flipper, mirrored: true, depth: 3 },
  head: { on: 'body', at: [0, -160], drawing: head, depth: 1 },
  eyes: { on: 'head', at: eyesAt, drawing: eyeOpen(-36) + eyeOpen(36), depth: 2 },
  muzzle: { on: 'head', at: [0, -200], drawing: muzzle, depth: 2 },
  hat: { on: 'head', at: [0, -290], drawing: hat, depth: 4 },
};

const seal = figure(limbs);

/** The movement of breathing, with all parts that sway with it. */
const breath = (duration: number, beats: number): AnimationSource => ({
  duration,
  bones: {
    body: { scaleY: wave(duration, 0.014, { beats, middle: 1 }) },
    head: { angle: wave(duration, 1.6, { lag: 0.1 }), y: wave(duration, 1.6, { beats, lag: 0.1 }) },
    hat: { angle: wave(duration, 1.2, { lag: 0.2 }) },
    armLeft: { angle: wave(duration, 4, { beats, lag: 0.25 }) },
    armRight: { angle: wave(duration, 4, { beats, lag: 0.75 }) },
    tail: { scaleX: wave(duration, 0.03, { beats, middle: 1 }) },
  },
});
/**
 * Makes two keys from a moment: eyes shut, then open again 0.13 s later. `wink(1.9, 4.1)` gives
 * changes at 0, 1.9, 2.03, 4.1 and 4.23. Moments must rise, lie more than 0.13 s apart and leave
 * that much time before the animation ends.
 */
const wink = (...moments: number[]): Partial<AnimationSource> => ({
  slots: {
    eyes: {
      picture: [
        [0, 'eyes'],
        ...moments.flatMap((at): [number, string][] => [
          [at, 'eyesShut'],
          [at + 0.13, 'eyes'],
        ]),
      ],
    },
  },
});

/** The seal who guides new players. In "point" he points to the left. */
export default {
  ...seal,
  pictures: { ...seal.pictures, eyesShut: cut(eyeShut(-36) + eyeShut(36), eyesAt) },
  animations: {
    idle: together(breath(4.8, 2), wink(1.9, 4.1)),
    point: together(breath(2.4, 1), {
      ...wink(1.7),
      bones: {
        body: { angle: ease(0, 3, 0.6, 5, 1.2, 3, 1.8, 5, 2.4, 3) },
        armLeft: { angle: ease(0, -52, 0.6, -40, 1.2, -52, 1.8, -40, 2.4, -52) },
      },
    }),
  },
} satisfies SkeletonSource;
