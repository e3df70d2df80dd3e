/*
 * Animates the piggy bank as it is struck, cracks and bursts into shards and coins. The intact
 * parts hang on one bone, so squash, shake and swelling move them together. At one shared moment
 * they disappear while the shards and the coins take over.
 */
import { picture } from '#art/draw';
import { coins, spark } from '#art/festive';
import { halo } from '#art/heroes/hero';
import { bursting, cracks, pig, pigEyes, shards } from '#art/heroes/piggy';
import { figure } from '#art/skeletons/figure';
import { ease, sharp } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The moment of the burst, in seconds. It must stay later than 0.4, where the shake ends, because
 * the pig's scale tracks and the cracks also use it as a later key and need their times in rising
 * order.
 */
const bang = 0.42;
/**
 * Turns every shard into a picture and starts them all at the burst. The result carries limbs,
 * bones and slots, which are merged into the figure and the animation below.
 */
const pieces = bursting(
  shards.map((shard) => picture(90, 80, shard)),
  bang,
  6,
);
/**
 * Coins leave from 0.42 to 0.92 and fly for 1 second, so the last ones finish at 1.92, just before
 * the animation ends at 2.
 */
const gold = shower('coin', {
  things: coins,
  count: 26,
  from: [0, -120],
  wide: 150,
  start: bang,
  end: bang + 0.5,
  flight: 1,
  up: 280,
  aside: 280,
  down: 120,
  depth: 5,
  seed: 9,
});

/**
 * The cracks start invisible and appear at 0.06, right after the blow. They hang on the pig like
 * the other parts and so follow its squash and shake.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  pig: { on: 'root', at: [0, 0] },
  ears: { on: 'pig', at: [0, -240], drawing: pig.ears },
  feet: { on: 'pig', at: [0, 0], drawing: pig.feet },
  body: { on: 'pig', at: [0, -20], drawing: pig.body },
  slot: { on: 'pig', at: [0, -262], drawing: pig.slot },
  snout: { on: 'pig', at: [0, -130], drawing: pig.snout },
  eyes: { on: 'pig', at: [0, -184], drawing: pigEyes.shut },
  cracks: { on: 'pig', at: [0, -130], drawing: cracks, alpha: 0 },
  ...gold.limbs,
  ...pieces.limbs,
  flash: {
    on: 'root',
    ...halo([0, -140], 310, '#ffe4c0'),
    alpha: 0,
    depth: 8,
  },
  glint: { on: 'root', at: [0, -150], picture: spark, glow: true, alpha: 0, depth: 8, scale: 6 },
});
/**
 * Fades the intact parts out within 0.02 seconds of the burst. The names must match the limbs
 * above: a new part of the pig that isn't listed here would stay visible among the shards. The
 * cracks are left out because they have a track of their own, which also has to bring them in.
 */
const whole = Object.fromEntries(
  ['ears', 'feet', 'body', 'slot', 'snout', 'eyes'].map((name) => [name, { alpha: sharp(bang, 1, bang + 0.02, 0) }]),
);

/** The piggy bank breaks after the blow, and all its gold flies out. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 2,
      bones: {
        ...gold.bones,
        ...pieces.bones,
        pig: {
          scaleY: ease(0, 1, 0.07, 0.76, 0.2, 1.06, 0.3, 1, bang, 1.1),
          scaleX: ease(0, 1, 0.07, 1.14, 0.2, 0.97, 0.3, 1, bang, 1.1),
          x: sharp(0.2, 0, 0.24, -5, 0.28, 5, 0.32, -6, 0.36, 6, 0.4, 0),
        },
      },
      slots: {
        ...gold.slots,
        ...pieces.slots,
        ...whole,
        cracks: { alpha: sharp(0, 0, 0.05, 0, 0.06, 1, bang, 1, bang + 0.02, 0) },
      },
    },
  },
} satisfies SkeletonSource;
