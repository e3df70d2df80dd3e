/*
 * Builds a treasure chest that hops while it waits and then bursts open with light and coins. The
 * closed look (lid, front, lock) and the open look (raised lid, inside, gold) are both in the
 * skeleton, and `opens` exchanges them by alpha at one instant. Coins and light come from helpers
 * that return limbs, bones and slots, which have to be spread into the matching places. The first
 * pack supplies the skeleton's own pictures, and the other packs replace them through skins.
 */
import { critChests, critLock } from '#art/critChests';
import { glow, line, oval, picture } from '#art/draw';
import { burstOpen, springs } from '#art/effects/burstOpen';
import { coinPictures } from '#art/effects/coin';
import { crack, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { toss } from '#art/effects/toss';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { heap } from '#art/treasure';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The moment of bursting and the whole length, in seconds. The rattling ends before `open`, and
 * the exchange of lids, the coins, the light, the crack and the `open` event are timed from it, so
 * a new value moves them together.
 */
const [open, duration] = [0.9, 2.2];
/**
 * The opening of the chest. Coins, light and crack share this point, so that they seem to come out
 * of the same place.
 */
const mouth = [0, -100] as const;
/**
 * The last coin starts at 1.2 s and flies for 1 s, so it finishes at 2.2 s, exactly with the
 * animation. A longer flight or a later `end` needs a longer `duration`. Depth 7 puts the coins in
 * front of the lock at 6.
 */
const coins = toss('coin', {
  count: 18,
  start: open,
  end: open + 0.3,
  flight: 1,
  up: 340,
  aside: 300,
  down: 80,
  from: mouth,
  depth: 7,
  seed: 5,
});
/**
 * At depth 2 the light stands between the inside of the chest at 1 and the gold at 3, so the front
 * hides its foot.
 */
const light = burstOpen({ open, duration, from: mouth, half: 92, on: 'whole', depth: 2 });
const [first, ...others] = critChests;

/**
 * The parts of the open chest start with alpha 0. At `open` they appear within 0.02 s while the
 * closed lid vanishes in the same time, so no frame is left without a lid. `lid` and `raised`
 * share the point (0,-88), and the crack hangs on `root` so that the bounce of `whole` doesn't
 * move it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  /** The chest hops, and gets lower and wider when it lands. Both start from its lower edge. */
  whole: { on: 'root', at: [0, 0] },
  ...light.limbs,
  raised: { on: 'whole', at: [0, -88], picture: first?.raised, alpha: 0 },
  inside: {
    on: 'whole',
    at: [0, -96],
    picture: picture(200, 60, oval(0, 0, 96, 24, glow('#fffbd0', '#ffc83a 55%', '#a85a0c'))),
    alpha: 0,
    depth: 1,
  },
  gold: { on: 'whole', at: [0, -90], picture: picture(230, 110, heap(88, 56, 8), [115, 92]), alpha: 0, depth: 3 },
  lid: { on: 'whole', at: [0, -88], picture: first?.lid, depth: 3.5 },
  front: { on: 'whole', at: [0, 0], picture: first?.front, depth: 4 },
  /** Light that comes through the gap while the chest rattles. */
  gap: { on: 'whole', at: [0, -106], picture: picture(250, 40, line('M-98 0H98', '#fff2c0', 9)), glow: true, alpha: 0, depth: 5 },
  lock: { on: 'whole', at: [0, -88], picture: picture(130, 130, critLock), depth: 6 },
  gleam: { on: 'whole', at: [-70, -150], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 8 },
  crack: { on: 'root', at: mouth, scale: 1.7, picture: picture(250, 250, crack(120, 5, 11)), alpha: 0, depth: 8 },
  ...coins.limbs,
});

/** The chest hops into its place and moves impatiently. */
const waits: AnimationSource = {
  duration: 2.4,
  bones: {
    whole: {
      y: ease(0, 0, 0.14, 30, 0.28, 0, 1.5, 0, 1.6, 7, 1.68, 0, 1.78, 9, 1.88, 0),
      scaleX: ease(0, 1, 0.14, 0.95, 0.3, 1.08, 0.44, 0.98, 0.54, 1),
      scaleY: ease(0, 1, 0.14, 1.06, 0.3, 0.9, 0.44, 1.03, 0.54, 1),
      angle: ease(1.46, 0, 1.56, 2.4, 1.66, -2.4, 1.76, 2.4, 1.86, -1.6, 1.96, 0),
    },
    lid: { y: ease(1.46, 0, 1.58, 9, 1.68, 0, 1.8, 11, 1.9, 0), angle: ease(1.46, 0, 1.58, 2.5, 1.68, 0, 1.8, -2.5, 1.9, 0) },
    lock: both(ease(0.4, 1, 0.6, 1.1, 0.8, 1, 1.5, 1, 1.64, 1.14, 1.9, 1)),
    gleam: { ...both(ease(0.6, 0, 0.85, 1.1, 1.1, 0)), angle: sharp(0.6, 0, 1.1, 70) },
  },
  slots: { gap: { alpha: ease(1.46, 0, 1.58, 1, 1.68, 0.1, 1.8, 1, 1.92, 0) }, gleam: { alpha: sharp(0, 1) } },
};

/** The chest rattles, crouches and bursts open. */
const opens: AnimationSource = {
  duration,
  bones: {
    ...light.bones,
    whole: { ...springs(open), x: sharp(0.1, 0, 0.16, -6, 0.22, 6, 0.28, -8, 0.34, 8, 0.4, -10, 0.46, 10, 0.52, -10, 0.58, 8, 0.64, 0) },
    lid: { y: sharp(0.1, 0, 0.16, 5, 0.28, 1, 0.34, 8, 0.46, 2, 0.52, 10, 0.64, 0) },
    lock: both(ease(0.1, 1, open - 0.06, 1.3, open + 0.06, 1.9)),
    raised: { scaleY: ease(open, 0.2, open + 0.14, 1.2, open + 0.3, 0.94, open + 0.42, 1) },
    gold: { scaleY: ease(open, 0.3, open + 0.18, 1.3, open + 0.36, 0.94, open + 0.5, 1) },
    crack: both(sharp(open - 0.02, 0.3, open + 0.06, 1.1, open + 0.2, 1.2)),
    ...coins.bones,
  },
  slots: {
    ...light.slots,
    gap: { alpha: sharp(0.1, 0, 0.2, 0.9, 0.28, 0.3, 0.36, 1, 0.44, 0.3, 0.52, 1, open, 1, open + 0.02, 0) },
    lid: { alpha: sharp(open, 1, open + 0.02, 0) },
    lock: { alpha: sharp(open, 1, open + 0.07, 0) },
    ...Object.fromEntries(['raised', 'inside', 'gold'].map((name) => [name, { alpha: sharp(open, 0, open + 0.02, 1) }])),
    crack: seen(open - 0.02, open + 0.2, { soft: 0.1 }),
    ...coins.slots,
  },
  events: [[open, 'open']],
};

/**
 * Numbering starts at 2 because `others` leaves out the first pack: index 0 is pack 2. Its `lid`
 * becomes the picture `lid2`, and skin `2` maps `lid` to `lid2`. The part names must therefore
 * equal the limb names. Skin `1` stays empty, since the skeleton already holds that pack's
 * pictures.
 */
const own = others.map((parts, i) => ({ parts: Object.entries(parts), number: i + 2 }));

/** The chest of a crit pack. Each pack's number has a skin. It bursts open when the crit is drawn. */
export default {
  ...skeleton,
  pictures: {
    ...skeleton.pictures,
    ...coinPictures,
    ...Object.fromEntries(own.flatMap(({ parts, number }) => parts.map(([part, svg]) => [`${part}${number}`, svg]))),
  },
  skins: {
    '1': {},
    ...Object.fromEntries(own.map(({ parts, number }) => [number, Object.fromEntries(parts.map(([part]) => [part, `${part}${number}`]))])),
  },
  animations: { waits, opens },
} satisfies SkeletonSource;
