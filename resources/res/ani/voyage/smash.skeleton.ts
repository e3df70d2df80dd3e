/*
 * Builds a piggy bank that breathes, waits under a swaying hammer and is smashed into shards and
 * coins. One skeleton serves all the banks: the first is drawn into it, and each further skin only
 * swaps the pictures of the pig and its flying pieces, so the motion is written once. The blow
 * starts with the hammer where the waiting animation begins and ends, at angle -14 with no offset,
 * so going from one to the other at that point shows no jump.
 */
import { picture } from '#art/draw';
import { coins, spark } from '#art/festive';
import { halo } from '#art/heroes/hero';
import { moneyPigShards, moneyPigs } from '#art/heroes/moneyPigs';
import { bursting, cracks, hammer } from '#art/heroes/piggy';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, sharp, together, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * All the banks share one box and one origin, so a skin can swap the picture without shifting the
 * pig.
 */
const pigs = moneyPigs.map((pig) => picture(310, 290, pig, [155, 262]));
/**
 * One list of shard pictures for each bank, in the same order as the banks, since both are looked
 * up by the same index below.
 */
const shards = moneyPigShards.map((all) => all.map((shard) => picture(90, 80, shard)));

/** When the hammer hits the piggy bank, and when it bursts, in seconds. */
const [lands, bang] = [0.3, 0.46];
/**
 * The coins leave from the point where the cracks sit, at the moment when the pig starts to
 * vanish.
 */
const thrown = { from: [0, -110] as const, start: bang, flight: 1 };
/**
 * The flying pieces are made from the first bank's shards. Their limb names also serve as the
 * slots that the other skins fill.
 */
const pieces = bursting(shards[0] ?? [], bang, 5);
const gold = shower('coin', {
  ...thrown,
  things: coins,
  count: 28,
  wide: 140,
  end: bang + 0.4,
  up: 290,
  aside: 290,
  down: 120,
  depth: 4,
  seed: 9,
});

/**
 * Cracks, flash, glint and hammer start at alpha 0 and stay hidden until an animation shows them.
 * The cracks hang on the pig and are squashed with it, while the hammer hangs on the root and is
 * not.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  pig: { on: 'root', at: [0, 0], picture: pigs[0] },
  cracks: { on: 'pig', at: [0, -110], drawing: cracks, scale: 0.84, alpha: 0, depth: 1 },
  ...gold.limbs,
  ...pieces.limbs,
  flash: { on: 'root', ...halo([0, -130], 290, '#ffe4c0'), alpha: 0, depth: 7 },
  glint: { on: 'root', at: [0, -130], picture: spark, glow: true, alpha: 0, depth: 7, scale: 6 },
  hammer: { on: 'root', at: [162, -276], picture: cut(hammer), scale: 1.1, alpha: 0, depth: 8 },
});

/** The other piggy banks, with the pieces into which they break. */
const others = pigs.slice(1).map((pig, i) => {
  // The first bank is the plain skeleton under skin 1, so the second, at i = 0 here, gets the name
  // 2.
  const name = `${i + 2}`;
  // Index 0 is the whole pig and the shards follow from 1. The i + 1 makes up for the bank that
  // the slice dropped.
  const own = [pig, ...(shards[i + 1] ?? [])];
  const flying = Object.keys(pieces.limbs);
  // Pieces take the four shards in turn: in skin 2 the first slot gets 2_1, the fourth 2_4 and the
  // fifth 2_1 again. Each bank therefore needs at least four shards, or a slot would name a
  // picture that does not exist.
  return {
    name,
    pictures: Object.fromEntries(own.map((picture, k) => [`${name}_${k}`, picture])),
    skin: { pig: `${name}_0`, ...Object.fromEntries(flying.map((slot, k) => [slot, `${name}_${1 + (k % 4)}`])) },
  };
});

/**
 * Used alone while waiting and again under the hammer's sway, whose last key is also at 2.4.
 * Change both lengths together, or the two fall out of step.
 */
const breath: AnimationSource = {
  duration: 2.4,
  bones: { pig: { scaleY: wave(2.4, 0.018, { beats: 2, middle: 1 }), scaleX: wave(2.4, 0.01, { beats: 2, lag: 0.5, middle: 1 }) } },
};

/** The piggy bank with the number `skin`: as it waits, with the hammer over it, and as it breaks. */
export default {
  ...skeleton,
  pictures: Object.assign({}, skeleton.pictures, ...others.map((other) => other.pictures)),
  skins: { '1': {}, ...Object.fromEntries(others.map(({ name, skin }) => [name, skin])) },
  animations: {
    waits: breath,
    ready: together(breath, {
      bones: {
        hammer: {
          angle: ease(0, -14, 0.5, -26, 0.9, -4, 1.2, -14, 1.7, -26, 2.1, -4, 2.4, -14),
          y: ease(0, 0, 0.5, 14, 0.9, -8, 1.2, 0, 1.7, 14, 2.1, -8, 2.4, 0),
        },
      },
      slots: { hammer: { alpha: sharp(0, 1) } },
    }),
    blow: {
      duration: 2,
      bones: {
        ...gold.bones,
        ...pieces.bones,
        hammer: {
          angle: [...ease(0, -14, 0.2, -58), ...sharp(lands, 64, lands + 0.04, 72), ...ease(0.44, 44, 0.6, 50)],
          x: [...ease(0, 0, 0.2, 26), ...sharp(lands, -60, lands + 0.04, -62), ...ease(0.44, -40)],
          y: [...ease(0, 0, 0.2, 34), ...sharp(lands, -24, lands + 0.04, -74), ...ease(0.44, 8)],
        },
        pig: {
          scaleY: ease(0, 1, 0.2, 1.05, lands, 1, lands + 0.04, 0.72, lands + 0.11, 1.04, bang, 1.14),
          scaleX: ease(0, 1, 0.2, 0.97, lands, 1, lands + 0.04, 1.18, lands + 0.11, 1, bang, 1.14),
        },
      },
      slots: {
        ...gold.slots,
        ...pieces.slots,
        pig: { alpha: sharp(bang, 1, bang + 0.02, 0) },
        cracks: { alpha: sharp(0, 0, lands, 0, lands + 0.01, 1, bang, 1, bang + 0.02, 0) },
        hammer: { alpha: sharp(0, 1, 0.48, 1, 0.66, 0) },
      },
      events: [[bang, 'burst']],
    },
  },
  aliases: { chuizi_1: 'ready', chuizi_2: 'blow' },
} satisfies SkeletonSource;
