/*
 * The bag hops three times, bursts open at 1.5 seconds and throws coins and tickets; a second
 * animation shows it standing open with rising motes. Two sets of parts make this possible: `shut`
 * is exchanged for `mouth` at the moment of opening. The table `hops` drives the body, frill and
 * tassels through `hopping`, so they keep the same rhythm. The light comes from `burstOpen`, whose
 * limbs both animations move.
 */
import { inset, picture, place } from '#art/draw';
import { burstOpen, springs } from '#art/effects/burstOpen';
import { coinPictures } from '#art/effects/coin';
import { orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { rising, scatter } from '#art/effects/scatter';
import { toss } from '#art/effects/toss';
import { luckyBag } from '#art/luckyBag';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, together, wave } from '#art/skeletons/motion';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import money from '../../img/item/money.art';

const bag = luckyBag();
const [open, duration] = [1.5, 3];
const foot = 104;
const neck = [0, -92] as const;

/**
 * The last things leave at 1.7 and fly for 1.2 seconds, so they are done at 2.9, before the
 * animation ends at 3.
 */
const thrown = { start: open, end: open + 0.2, flight: 1.2, from: neck };
const coins = toss('coin', { ...thrown, count: 14, up: 330, aside: 260, down: 60, size: 0.9, depth: 6, seed: 4 });
const ticket = picture(70, 60, place(0, 0, inset(money.item_2 ?? '', 't'), { scale: 0.68 }));
const tickets = scatter('ticket', {
  ...thrown,
  things: [ticket],
  count: 7,
  reach: 330,
  within: [-70, 70],
  sink: 190,
  size: 1.35,
  depth: 5.5,
  seed: 9,
});
const mote = picture(26, 26, orb(12, '#ffe08a'));
/**
 * Two seconds is also the length of `beat`. The two must stay equal for the motes to fit into the
 * shining animation.
 */
const motes = rising('mote', { things: [mote], count: 10, duration: 2, wide: 130, high: 250, from: neck, glow: true, depth: 4, seed: 2 });
/**
 * Depth 3.6 puts the light between the far rim of the mouth at 3.4 and the near one at 5, so it
 * seems to come from inside the bag.
 */
const light = burstOpen({ open, duration, from: neck, half: 58, on: 'whole', depth: 3.6 });

const skeleton = figure({
  root: { at: [0, 0] },
  /** The bag hops, and gets lower and wider when it lands. Both start from its lower edge. */
  whole: { on: 'root', at: [0, foot] },
  ...light.limbs,
  belly: { on: 'whole', at: [0, foot], drawing: bag.belly + bag.emblem, depth: 3 },
  frill: { on: 'whole', at: neck, picture: picture(170, 100, bag.frill, [85, 80]), depth: 3 },
  far: { on: 'whole', at: neck, picture: picture(190, 80, bag.far, [95, 50]), alpha: 0, depth: 3.4 },
  tassel: { on: 'whole', at: [-36, -84], picture: picture(60, 120, bag.tassel, [27, 12]), angle: -34, depth: 4 },
  tassel2: { on: 'whole', at: [36, -84], like: 'tassel', angle: 34, depth: 4 },
  cord: { on: 'whole', at: neck, picture: picture(130, 60, bag.cord, [65, 34]), depth: 4.5 },
  near: { on: 'whole', at: neck, picture: picture(190, 70, bag.near, [95, 22]), alpha: 0, depth: 5 },
  gleam: { on: 'whole', at: [-58, -4], picture: picture(70, 70, twinkle(32)), glow: true, alpha: 0, depth: 7 },
  ...coins.limbs,
  ...tickets.limbs,
  ...motes.limbs,
});
/**
 * The cord is not in this list, because it flies off and fades later than these parts disappear.
 */
const shut = ['frill', 'tassel', 'tassel2'];
const mouth = ['far', 'near'];

/** When the bag hops, how high, and how far it leans. Each hop is wilder than the one before. */
const hops = [
  [0.08, 26, 9],
  [0.44, 38, -12],
  [0.8, 52, 14],
] as const;
/**
 * Joins the keys of the three hops into one track. The hops are 0.36 seconds apart, so the keys of
 * one must end before that: the frill's last, at + 0.34, comes at 0.42, just before the second hop
 * at 0.44.
 */
const hopping = (keys: (at: number, high: number, lean: number) => number[]) =>
  ease(...hops.flatMap(([at, high, lean]) => keys(at, high, lean)));
/**
 * The body is wide and low at the start and end of a hop and narrow and tall in the air, at +
 * 0.13, which is when `shaken` has it highest.
 */
const spring = springs(open, {
  x: [...ease(0, 1), ...hopping((at) => [at, 1.07, at + 0.13, 0.94, at + 0.27, 1.11])],
  y: [...ease(0, 1), ...hopping((at) => [at, 0.92, at + 0.13, 1.08, at + 0.27, 0.89])],
});
/**
 * The side mirrors the swing, while the lean adds to it: in the third hop the first tassel swings
 * to 24 + 14 = 38, the other to -38. Both hang still again just before they vanish.
 */
const dangling = (side: number) => [
  ...hopping((at, _, lean) => [at, 0, at + 0.16, side * (24 + lean), at + 0.3, side * -16]),
  ...ease(1.34, side * 6, open - 0.06, 0),
];

/**
 * The `y` of `whole` must follow `...spring`, which it replaces, and so it appends the spring's
 * own keys after the hops. The parts change over within 0.02 seconds around `open`, hidden in the
 * burst, and the event marks the same moment.
 */
const shaken: AnimationSource = {
  duration,
  bones: {
    ...light.bones,
    whole: {
      ...spring,
      y: [...hopping((at, high) => [at, 0, at + 0.13, high, at + 0.26, 0]), ...spring.y],
      angle: [...hopping((at, _, lean) => [at, 0, at + 0.13, lean, at + 0.26, lean / -3]), ...ease(1.2, 0)],
    },
    frill: {
      angle: [...hopping((at, _, lean) => [at, 0, at + 0.2, lean * -1.6, at + 0.34, lean * 0.8]), ...ease(1.3, 0)],
      scaleY: ease(open - 0.2, 1, open - 0.06, 1.25, open, 0.4),
    },
    tassel: { angle: dangling(1) },
    tassel2: { angle: dangling(-1) },
    cord: {
      ...both(ease(open - 0.2, 1, open - 0.1, 0.9, open, 1.3, open + 0.4, 0.7)),
      y: ease(open - 0.02, 0, open + 0.4, 260),
      angle: ease(open - 0.02, 0, open + 0.4, 130),
    },
    ...Object.fromEntries(mouth.map((name) => [name, both(ease(open - 0.02, 0.3, open + 0.1, 1.14, open + 0.24, 0.96, open + 0.36, 1))])),
    gleam: both(ease(0.3, 0, 0.5, 1, 0.7, 0)),
    ...coins.bones,
    ...tickets.bones,
  },
  slots: {
    ...light.slots,
    ...Object.fromEntries(shut.map((name) => [name, { alpha: sharp(open - 0.01, 1, open + 0.01, 0) }])),
    ...Object.fromEntries(mouth.map((name) => [name, { alpha: sharp(open - 0.01, 0, open + 0.01, 1) }])),
    cord: { alpha: sharp(open + 0.26, 1, open + 0.38, 0) },
    gleam: seen(0.3, 0.7),
    ...coins.slots,
    ...tickets.slots,
  },
  events: [[open, 'open']],
};

const beat = 2;
/**
 * Starts from the state in which the other animation ends: shut parts and cord gone, mouth
 * visible. The waves and the turn of the rays finish as they began, so the animation can repeat
 * without a jump. The limbs `rays` and `beam` come from `light`.
 */
const shining: Partial<AnimationSource> = {
  bones: {
    whole: { scaleY: wave(beat, 0.016, { beats: 2, middle: 1 }) },
    // Every other ray is narrow, so the movement repeats after two rays.
    rays: { angle: sharp(0, 90, beat, 90 + 360 / 7) },
    beam: { scaleX: wave(beat, 0.06, { beats: 2, middle: 1 }) },
    gleam: both(ease(0.3, 0, 0.7, 1, 1.1, 0)),
  },
  slots: {
    ...Object.fromEntries([...shut, 'cord'].map((name) => [name, { alpha: sharp(0, 0) }])),
    ...Object.fromEntries([...mouth, 'gleam'].map((name) => [name, { alpha: sharp(0, 1) }])),
    beam: { alpha: wave(beat, 0.1, { beats: 2, middle: 0.65 }) },
    rays: { alpha: sharp(0, 0.75) },
  },
};

/** A lucky bag is shaken and opens. Then it stands open in its own light. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: { animation: shaken, shining: together({ duration: beat, ...motes }, shining) },
} satisfies SkeletonSource;
