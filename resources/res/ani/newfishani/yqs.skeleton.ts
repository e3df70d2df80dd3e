/*
 * Builds a money tree that sways, gets shaken and sheds leaves and coins, in a purple and a golden
 * form. One skeleton holds the tree and the limbs of five sets of flying things, and each
 * animation picks the bones and slots it needs from these sets and from shared tracks. The figure
 * itself is purple, and the golden form changes the pictures of the balls through their slots.
 * Names are made from positions in the lists, and a coin names its ball by position too, so
 * reordering the balls moves the coins to other ones.
 */
import { glow, line, oval, picture, place } from '#art/draw';
import { coinPictures, goldCoin } from '#art/effects/coin';
import { flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { rising, scatter } from '#art/effects/scatter';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { foliage, hoard, leaf, type Season, treeFace, trunk } from '#art/skeletons/moneyTree';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { BoneTracks, SkeletonSource } from '#engine/animation/SkeletonSource';

/** The balls of leaves: place, size, and whether they are behind the trunk. */
const balls = [
  [-96, -236, 60, 0],
  [98, -234, 60, 0],
  [0, -326, 66, 0],
  [-56, -292, 62, 1],
  [58, -290, 62, 1],
  [0, -244, 66, 1],
] as const;
/** The coins that hang on strings: their place, and the ball on which they hang. */
const fruit = [
  [-128, -196, 0],
  [-78, -186, 0],
  [-40, -196, 5],
  [34, -194, 5],
  [84, -184, 1],
  [130, -194, 1],
  [-70, -246, 3],
  [74, -242, 4],
] as const;
/**
 * The joint at 35, 4 is at the top of the string, so turning the bone swings the coin like a
 * pendulum.
 */
const hanging = picture(70, 110, line('M0 0L0 30', ink, 4) + place(0, 54, goldCoin(0), { scale: 0.86 }), [35, 4]);
/**
 * The figure, the coins and the tracks all have to use the same name for a ball, so it is made
 * here: 5 gives ball5.
 */
const ballOf = (i: number) => `ball${i}`;
/**
 * The season is part of the name, so both sets fit into one figure. The last leaf goes at 0.14 and
 * flies for 0.8, which ends at 0.94, within the shorter shake of 1.
 */
const leaves = (season: Season) =>
  scatter(`${season}Leaf`, {
    things: [picture(34, 44, leaf(season))],
    count: 12,
    start: 0.06,
    end: 0.14,
    flight: 0.8,
    reach: 210,
    sink: 150,
    from: [0, -270],
    size: 1.1,
    depth: 6,
    seed: 5,
  });
const shed = { purple: leaves('purple'), gold: leaves('gold') };
/**
 * Both shakes use these coins. The last is done at 0.16 + 0.75 = 0.91, before either shake ends.
 */
const dropping = scatter('drop', {
  like: 'coin0',
  count: 8,
  start: 0.06,
  end: 0.16,
  flight: 0.75,
  reach: 130,
  sink: 300,
  from: [0, -240],
  size: 0.8,
  depth: 6,
  seed: 9,
});
/**
 * The negative height makes things fall that would otherwise rise: from -250 the coins go down
 * 290, to 40, just past the foot of the tree. The duration has to equal that of die, which
 * repeats.
 */
const rain = rising('rain', {
  like: 'coin0',
  count: 16,
  duration: 1,
  wide: 300,
  high: -290,
  from: [0, -250],
  size: 0.85,
  depth: 6,
  seed: 4,
});
/**
 * These borrow the first golden leaf, so the limbs of shed.gold have to be in the figure as well.
 * They fall from -280 to -20 and sway on the way.
 */
const fall = rising('fall', {
  like: 'goldLeaf0',
  count: 8,
  duration: 1,
  wide: 280,
  high: -260,
  sway: 26,
  from: [0, -280],
  size: 1,
  depth: 6,
  seed: 2,
});

/**
 * The depths put the tree together: back balls at 0, trunk at 1, face at 2, front balls at 3,
 * hanging coins at 3.5 and the hoard at 4. The light and the hoard hang on the root, so they stay
 * still when the tree is shaken. Each ball's picture is 2.5 times its radius, so a ball of 60 has
 * a square of 150 and room for leaves beyond its 120.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, -250],
    scale: 1.3,
    picture: picture(360, 360, oval(0, 0, 178, 178, glow('#fff0c0b0', '#ffb05a60 50%', '#ff8a2a00'))),
    glow: true,
    alpha: 0,
    depth: -2,
  },
  whole: { on: 'root', at: [0, 0] },
  crown: { on: 'whole', at: [0, -200] },
  ...Object.fromEntries(
    balls.map(([x, y, r, front], i) => [
      ballOf(i),
      { on: 'crown', at: [x, y] as const, picture: picture(r * 2.5, r * 2.5, foliage(r, 'purple', i + 2)), depth: front ? 3 : 0 },
    ]),
  ),
  trunk: { on: 'whole', at: [0, 0], picture: picture(240, 280, trunk, [120, 254]), depth: 1 },
  face: { on: 'trunk', at: [0, -94], picture: treeFace(false), depth: 2 },
  hoard: { on: 'root', at: [0, 0], picture: picture(260, 80, hoard, [130, 40]), depth: 4 },
  ...Object.fromEntries(
    fruit.map(([x, y, ball], i) => [
      `fruit${i}`,
      { on: ballOf(ball), at: [x, y] as const, ...(i ? {} : { picture: hanging }), like: 'fruit0', depth: 3.5 },
    ]),
  ),
  ring: { on: 'root', at: [0, -250], scale: 2, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 7 },
  flash: { on: 'root', at: [0, -250], scale: 2, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 7 },
  ...Object.fromEntries(
    [
      [-90, -270],
      [66, -316],
      [20, -230],
      [112, -220],
    ].map(([x = 0, y = 0], i) => [
      `glint${i}`,
      {
        on: 'crown',
        at: [x, y] as const,
        ...(i ? {} : { picture: picture(80, 80, twinkle(38)) }),
        like: 'glint0',
        glow: true,
        alpha: 0,
        depth: 6,
      },
    ]),
  ),
  ...shed.purple.limbs,
  ...shed.gold.limbs,
  ...dropping.limbs,
  ...rain.limbs,
  ...fall.limbs,
});

/**
 * The radius and i + 2 are the same as for the purple balls, so gold3 differs from ball3 only in
 * its season.
 */
const golden = Object.fromEntries(balls.map(([, , r], i) => [`gold${i}`, picture(r * 2.5, r * 2.5, foliage(r, 'gold', i + 2))]));
/**
 * Changes every ball to gold at the given time. With 0 there is one key. With 0.1, ball 3 gets
 * ball3 at 0 and gold3 at 0.1, so jinshouji begins purple and turns golden just when the flash is
 * largest.
 */
const inGold = (from: number) =>
  Object.fromEntries(
    balls.map((_, i) => [
      ballOf(i),
      { picture: [...(from ? [[0, ballOf(i)] as [number, string]] : []), [from, `gold${i}`] as [number, string]] },
    ]),
  );

/**
 * The length of zi and jin, and of the waves in them, which have to fill it exactly to join up
 * when repeated. The blink of the face has fixed times up to 1.64 and has to stay within it.
 */
const beat = 2.4;
/** A light wind moves the leaves. */
const swaying: Record<string, BoneTracks> = {
  crown: { angle: wave(beat, 1.8), scaleY: wave(beat, 0.012, { beats: 2, middle: 1 }) },
  ...Object.fromEntries(
    balls.map((_, i) => [ballOf(i), { angle: wave(beat, 2.4, { lag: i * 0.16 }), y: wave(beat, 3, { beats: 2, lag: i * 0.21 }) }]),
  ),
  ...Object.fromEntries(fruit.map((_, i) => [`fruit${i}`, { angle: wave(beat, 9, { beats: 2, lag: i * 0.27 }) }])),
  face: { scaleY: sharp(0, 1, 1.5, 1, 1.56, 0.5, 1.64, 1) },
};
/**
 * The wave runs from -0.45 to 1.05, and everything below 0 is cut off. So a glint is gone for a
 * while between two flashes, where a negative size would turn it over. The size alone hides it:
 * alpha is 1 throughout, because the limbs start with 0. The four numbers match the four glints of
 * the figure.
 */
const glitter = {
  bones: Object.fromEntries(
    [0, 1, 2, 3].map((i) => [
      `glint${i}`,
      {
        ...both(wave(beat, 0.75, { beats: 2, lag: i * 0.29, middle: 0.3 }).map(([time, value]) => [time, Math.max(0, value)])),
        angle: sharp(0, 0, beat, 180),
      },
    ]),
  ),
  slots: Object.fromEntries([0, 1, 2, 3].map((i) => [`glint${i}`, { alpha: sharp(0, 1) }])),
};

/**
 * The length of the purple shake, and the moment when the hanging coins come to rest. The golden
 * shake lasts 1.1, so there they hang still for the last 0.1.
 */
const hit = 1;
/** The tree bends away, swings back, and calms down. */
const shaken: Record<string, BoneTracks> = {
  whole: {
    angle: ease(0, 0, 0.05, -7, 0.16, 8, 0.28, -5, 0.42, 3, 0.58, -1.4, 0.8, 0),
    scaleY: ease(0, 1, 0.05, 0.93, 0.16, 1.05, 0.34, 0.98, 0.6, 1),
  },
  crown: { angle: ease(0, 0, 0.09, -9, 0.21, 10, 0.34, -7, 0.5, 4, 0.7, -1.5, 0.92, 0) },
  ...Object.fromEntries(
    fruit.map((_, i) => [`fruit${i}`, { angle: ease(0, 0, 0.1, -34, 0.24, 40, 0.4, -26, 0.58, 14, 0.78, -6, hit, 0) }]),
  ),
};
/**
 * The tree pulls the struck face until 0.55 and then its own again. The name struck is not a limb
 * but a picture that the export adds.
 */
const pained = {
  picture: [
    [0, 'struck'],
    [0.55, 'face'],
  ] as [number, string][],
};

/** The money tree. It is purple until it has been shaken often enough, and then golden. `die` shakes out its coins and repeats. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...golden, ...coinPictures, struck: treeFace(true) },
  animations: {
    zi: { duration: beat, bones: swaying },
    zishouji: {
      duration: hit,
      bones: { ...shaken, ...shed.purple.bones, ...dropping.bones },
      slots: { face: pained, ...shed.purple.slots, ...dropping.slots },
    },
    jin: {
      duration: beat,
      bones: { ...swaying, ...glitter.bones, light: both(wave(beat, 0.06, { middle: 1 })) },
      slots: { ...inGold(0), ...glitter.slots, light: { alpha: wave(beat, 0.15, { middle: 0.75 }) } },
    },
    jinshouji: {
      duration: 1.1,
      bones: {
        ...shaken,
        ...shed.gold.bones,
        ...dropping.bones,
        ring: both(ease(0.08, 0.2, 0.6, 1.5)),
        flash: both(sharp(0, 0.2, 0.1, 1.1, 0.5, 0.7)),
      },
      slots: {
        ...inGold(0.1),
        face: pained,
        ...shed.gold.slots,
        ...dropping.slots,
        ring: seen(0.08, 0.6, { soft: 0.4 }),
        flash: seen(0.01, 0.5, { soft: 0.36 }),
        light: { alpha: sharp(0, 0, 0.1, 0.9, 1.1, 0.75) },
      },
    },
    die: {
      duration: 1,
      bones: {
        whole: { angle: wave(1, 5, { beats: 4 }) },
        crown: { angle: wave(1, 6, { beats: 4, lag: 0.14 }) },
        ...Object.fromEntries(balls.map((_, i) => [ballOf(i), { angle: wave(1, 5, { beats: 4, lag: 0.2 + i * 0.07 }) }])),
        ...Object.fromEntries(fruit.map((_, i) => [`fruit${i}`, { angle: wave(1, 30, { beats: 4, lag: 0.25 + i * 0.06 }) }])),
        ...rain.bones,
        ...fall.bones,
      },
      slots: { ...inGold(0), face: { picture: [[0, 'struck']] }, light: { alpha: sharp(0, 0.85) }, ...rain.slots, ...fall.slots },
    },
  },
} satisfies SkeletonSource;
