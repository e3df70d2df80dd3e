/*
 * Builds the skeleton, pictures and four-second animation with which a great win bursts onto the
 * screen, stays and shrinks away. The parts of the prize hang on the limb `whole`, so one scale
 * track brings them in and takes them out, while rays, ring, star and flash hang on `root` and
 * fade through their own slots. Two coin tosses each supply limbs for the skeleton and the
 * matching bones and slots for the animation, so all three must be spread in together. The phrase
 * is drawn by one function that serves every language.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { blend, down, line, picture, place, shape, smooth, solid } from '../draw';
import { sunburst } from '../festive';
import { ink } from '../items';
import { figure } from '../skeletons/figure';
import { both, ease, sharp, wave } from '../skeletons/motion';
import { text } from '../text';
import { heap } from '../treasure';
import { coinPictures } from './coin';
import { crack, flare, halo, twinkle } from './light';
import { after } from './moves';
import { toss } from './toss';
import { inLanguages, type Words } from './words';

/**
 * `emblem` is a bare drawing, which `grandPrize` wraps in a picture of 160 by 140. Its limb has
 * scale 1.3, so a drawing 90 wide shows about 117 wide.
 */
interface GrandPrize {
  words: Words;
  /** A drawing above the words, about 90 wide. */
  emblem: string;
  /**
   * Tints only the inner face of the number's background. Wings, rays and words have fixed
   * colours.
   */
  colour: string;
}

/**
 * The key times below are plain numbers and do not follow this value. The last one that shrinks
 * `whole` is 3.96, so a shorter duration would cut off the exit.
 */
const duration = 4;

/** A golden wing that opens to the right from (0,0). */
const feather = smooth('-8,0 30,-17 86,-20 122,-6 122,-6 92,8 40,14');
/**
 * The largest feather is drawn first and the smaller, steeper ones lie over it. Dividing the
 * outline by the scale cancels the scaling, so each feather ends up with a rim of 3.4: at scale
 * 1.5 it is drawn about 2.27 wide.
 */
const wing = (
  [
    [-4, 1.5, '#ff8a14'],
    [-22, 1.42, '#ffa31e'],
    [-42, 1.24, '#ffbe2e'],
    [-62, 1, '#ffd84a'],
  ] as const
)
  .map(([angle, scale, colour]) =>
    place(
      0,
      0,
      solid(feather, down('#fffbd0', `${colour} 55%`, '#f0780c'), ink, 3.4 / scale) + line('M16 -4Q60 -12 104 -6', '#c8600ca0', 2.6),
      {
        angle,
        scale,
      },
    ),
  )
  .join('');

/**
 * `half` and `high` are half the width and half the height. The slanted ends take 0.8 of `high`
 * from each side: with 214 and 44 the long edges stop at x 178.8. Half of the ink line of 12 lies
 * outside, so the points reach x 220, which fits the 450 wide picture of the limb `number`.
 */
const field = (half: number, high: number) =>
  smooth([
    [-half, 0],
    [-half, 0],
    [-half + high * 0.8, -high],
    [-half + high * 0.8, -high],
    [0, -high - 4],
    [half - high * 0.8, -high],
    [half - high * 0.8, -high],
    [half, 0],
    [half, 0],
    [half - high * 0.8, high],
    [half - high * 0.8, high],
    [0, high + 4],
    [-half + high * 0.8, high],
    [-half + high * 0.8, high],
  ]);
/** The background of a great number, 450 wide. */
export const numberField = (colour: string) =>
  line(field(214, 44), ink, 12) +
  shape(field(214, 44), down('#fffbd0', '#ffd23e 40%', '#c0700f')) +
  shape(field(202, 37), ink) +
  shape(field(198, 34), down(deep(deep(colour)), blend(deep(colour), colour, 0.4))) +
  line('M-160 -28Q0 -35 160 -28', '#ffffff50', 4);

/** The animation of a great win in the middle of the screen. The number counts up 100 below it. */
export function grandPrize({ words, emblem, colour }: GrandPrize): SkeletonSource {
  // The dark copy lies 4 lower and has the thicker outline, so it shows as a shadow around the
  // golden one. The close stops at 42% and 47% make a hard horizon in the gold. The picture's size
  // does not depend on the phrase, so a change of language leaves the words centred on their limb.
  const draw = (phrase: string) =>
    picture(
      520,
      130,
      text(phrase, { size: 92, room: 480, y: 4 }, { fill: ink, ink, outline: 0.16 }) +
        text(
          phrase,
          { size: 92, room: 480 * 0.96 },
          { fill: down('#ffffff', '#ffe94a 42%', '#ff9f0a 47%', '#ffc21e 78%', '#ffe94a'), ink: '#d8281e', outline: 0.07 },
        ),
    );
  const coins = toss('coin', {
    count: 22,
    start: 0.14,
    end: 0.34,
    flight: 1.25,
    up: 360,
    aside: 420,
    down: 120,
    from: [0, 20],
    depth: 1,
    seed: 12,
  });
  // Both tosses are spread into the same objects, where equal keys would replace each other, so
  // their names must differ. This one ends at about 1.9 + 1.2 = 3.1, before `whole` starts to
  // shrink at 3.6.
  const later = toss('more', {
    count: 14,
    start: 1.5,
    end: 1.9,
    flight: 1.2,
    up: 300,
    aside: 380,
    down: 160,
    from: [0, 20],
    depth: 1,
    seed: 5,
  });
  // The lights on `root` start with alpha 0 and are shown only by their slot tracks. The left wing
  // is the right one flipped, so its origin is flipped too: x 190 of 420 becomes 230. The extra
  // gleams borrow the picture of `gleam` through `like`, so that limb's name must stay in step
  // with them.
  const skeleton = figure({
    root: { at: [0, 0] },
    rays: { on: 'root', at: [0, 10], scale: 2.6, picture: picture(240, 240, sunburst(118, 16)), glow: true, alpha: 0 },
    ring: { on: 'root', at: [0, 0], scale: 3, picture: picture(180, 180, halo(88, '#ffc8a8')), glow: true, alpha: 0 },
    whole: { on: 'root', at: [0, 0] },
    ...coins.limbs,
    ...later.limbs,
    left: { on: 'whole', at: [-96, 8], picture: picture(420, 300, place(0, 0, wing, { flip: true }), [230, 210]), depth: 2 },
    right: { on: 'whole', at: [96, 8], picture: picture(420, 300, wing, [190, 210]), depth: 2 },
    heap: { on: 'whole', at: [0, 118], picture: picture(620, 140, heap(268, 78, 14), [310, 112]), depth: 3 },
    emblem: { on: 'whole', at: [0, -86], scale: 1.3, picture: picture(160, 140, emblem), depth: 4 },
    number: { on: 'whole', at: [0, 100], picture: picture(450, 110, numberField(colour)), depth: 5 },
    words: { on: 'whole', at: [0, -2], picture: draw(words.en), depth: 6 },
    star: { on: 'root', at: [0, 0], scale: 1.6, picture: picture(210, 210, crack(100, 8, 11)), alpha: 0, depth: 7 },
    flash: { on: 'root', at: [0, 0], scale: 3, picture: picture(240, 240, flare(118, '#ff9a6a', 6, 11)), glow: true, alpha: 0, depth: 8 },
    gleam: { on: 'whole', at: [-190, -30], picture: picture(80, 80, twinkle(38)), glow: true, depth: 9 },
    gleam2: { on: 'whole', at: [150, -40], like: 'gleam', glow: true, depth: 9 },
    gleam3: { on: 'whole', at: [-60, 60], like: 'gleam', glow: true, depth: 9 },
    gleam4: { on: 'whole', at: [190, 74], like: 'gleam', glow: true, depth: 9 },
  });
  // A swing of 0.75 around 0.45 takes the scale from 1.2 down to -0.3, so a gleam vanishes as it
  // passes zero. The star is symmetric, so neither the mirrored phase nor the half turn at the end
  // changes its look. Different lags keep the four from shining together.
  const glitter = (lag: number) => ({ ...both(wave(duration, 0.75, { beats: 5, lag, middle: 0.45 })), angle: sharp(0, 0, duration, 180) });
  // Follows the entrance keys of `words`, which end at 0.52 with scale 1. The wave swings around 1
  // from 0.7 to 3.4, so it joins on without a jump and is over before the exit.
  const beating = after(0.7, wave(2.7, 0.03, { beats: 4, middle: 1 }));
  // The result of `inLanguages` is spread after the skeleton, so its entries win over those of the
  // same name. It gets the coin pictures as well, which the tossed limbs need. The string 'words'
  // must equal the limb's name.
  return {
    ...skeleton,
    ...inLanguages({ ...skeleton.pictures, ...coinPictures }, 'words', words, draw),
    animations: {
      '1': {
        duration,
        bones: {
          whole: both(ease(0, 0.05, 0.08, 0.12, 0.2, 1.18, 0.32, 0.95, 0.44, 1, 3.6, 1, 3.72, 1.08, 3.96, 0)),
          words: both([...ease(0, 0.3, 0.14, 0.3, 0.3, 1.4, 0.42, 0.92, 0.52, 1), ...beating]),
          emblem: {
            ...both(ease(0, 0, 0.24, 0, 0.4, 1.35, 0.52, 0.94, 0.62, 1)),
            y: ease(0.24, -60, 0.4, 26, 0.58, 0),
            angle: after(0.7, wave(3.2, 5, { beats: 3 })),
          },
          left: {
            angle: [...ease(0.1, 70, 0.32, -14, 0.5, 0), ...after(0.6, wave(3.2, 5, { beats: 3 }))],
            ...both(ease(0.1, 0.2, 0.32, 1.08, 0.5, 1)),
          },
          right: {
            angle: [...ease(0.1, -70, 0.32, 14, 0.5, 0), ...after(0.6, wave(3.2, -5, { beats: 3 }))],
            ...both(ease(0.1, 0.2, 0.32, 1.08, 0.5, 1)),
          },
          heap: { scaleY: ease(0.2, 0, 0.42, 1.2, 0.56, 1), scaleX: ease(0.2, 0.6, 0.42, 1.05, 0.56, 1) },
          number: { scaleX: ease(0.1, 0.2, 0.28, 1.12, 0.42, 1) },
          rays: { ...both(ease(0.1, 0.2, 0.4, 1.1, 0.7, 1, 3.5, 1, 3.9, 0.3)), angle: sharp(0, 0, duration, 80) },
          ring: both(ease(0.1, 0.2, 0.6, 1.6)),
          star: { ...both(sharp(0.06, 0.1, 0.13, 1.2, 0.2, 1, 0.28, 0.1)), angle: sharp(0.06, -14, 0.28, 14) },
          flash: { ...both(sharp(0, 0.25, 0.07, 0.1, 0.14, 1.1, 0.5, 0.8)), angle: sharp(0, 0, 0.5, 20) },
          gleam: glitter(0),
          gleam2: glitter(0.3),
          gleam3: glitter(0.55),
          gleam4: glitter(0.8),
          ...coins.bones,
          ...later.bones,
        },
        slots: {
          rays: { alpha: sharp(0, 0, 0.12, 0, 0.3, 0.85, 3.4, 0.7, 3.8, 0) },
          ring: { alpha: sharp(0, 0, 0.1, 0, 0.12, 0.9, 0.6, 0) },
          star: { alpha: sharp(0, 0, 0.06, 0, 0.07, 1, 0.28, 1, 0.29, 0) },
          flash: { alpha: sharp(0, 0.8, 0.14, 1, 0.5, 0) },
          ...coins.slots,
          ...later.slots,
        },
      },
    },
  };
}
