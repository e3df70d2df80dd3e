/*
 * One set of bones serves the whole range of lucky bags, and an animation tells them apart by
 * swapping three pictures and by changing the size of the light and the amount of gold. The bag
 * pops up, shakes, is pressed flat and springs up again at about `open`, when the cord, gold, rays
 * and ring set off. `opening` builds these tracks for one kind, and the export calls it once per
 * entry of `luckyBags`.
 */
import { picture, place } from '#art/draw';
import { flare, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { coins, confetti, spark, sunburst } from '#art/festive';
import { type LuckyBag, luckyBags } from '#art/moonBags';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { diamond, heap } from '#art/treasure';
import type { AnimationSource, Key, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The last things leave the bag at open + 0.55 = 1.53 and fly for 1.1 seconds, so they finish at
 * 2.63, just within this length.
 */
const duration = 2.7;
/**
 * Some keys in `opening` are fixed at 0.84 and 0.93 and others are counted from here. Below 0.87
 * the key at open + 0.06 would come before the one at 0.93.
 */
const open = 0.98;
/**
 * Places in the figure count downwards from the ground at 0, so the neck is 150 above it. The y
 * tracks count upwards, hence the `-neck` there.
 */
const neck = -150;

/**
 * These names are at once the keys of the art, the limbs of the figure and the stems of the
 * picture names.
 */
const parts = ['ruffle', 'bag', 'cord'] as const;
/** Draws a part. The parts are joined at the neck, except the bag, which stands on the ground. */
const drawn = (part: keyof LuckyBag, kind: number) => {
  // Ruffle and cord are moved down by 150 to bring the neck to the origin, and their pivot moves
  // up from 230 to 80. The two cancel out, so the ground stays at row 230 of the picture for them
  // too.
  const up = part === 'bag' ? 0 : -neck;
  return picture(250, 250, place(0, up, luckyBags[kind]?.[part] ?? ''), [125, 230 - up]);
};
/**
 * Kind 0 keeps the bare name, under which the figure already holds its picture; kind 2 gives
 * `bag2`.
 */
const nameOf = (part: string, kind: number) => (kind ? `${part}${kind}` : part);

/**
 * Made once for the richest bag; the others take the first part of the same shower.
 */
const riches = shower('rich', {
  things: [coins[0], coins[1], picture(44, 44, place(0, 0, diamond, { scale: 0.44 })), coins[2], ...confetti] as string[],
  count: 45,
  from: [0, neck],
  wide: 60,
  start: open,
  end: open + 0.55,
  flight: 1.1,
  up: 270,
  aside: 300,
  down: 210,
  depth: 4,
  seed: 9,
});

/** The better the bag is, the more things fly out of it. */
function opening(kind: number): AnimationSource {
  const count = [18, 27, 36, 45][kind] ?? 45;
  // Bones and slots are cut to the same count, which relies on both listing the things in the same
  // order.
  const some = <Tracks>(all: Record<string, Tracks>) => Object.fromEntries(Object.entries(all).slice(0, count));
  const shine = 0.8 + kind * 0.12;
  // The bag is pressed to 0.8 at 0.93 and shoots up to 1.16 at 1.04. For the neck this means 150 *
  // -0.2 = -30 and 150 * 0.16 = 24. The cord takes over the first three of these keys before it
  // flies off, so a new key near the start would shift that cut.
  const squash = ease(0.36, 1, 0.84, 0.97, 0.93, 0.8, open + 0.06, 1.16, open + 0.18, 0.94, open + 0.3, 1.02, open + 0.42, 1);
  /** The neck moves up and down with the bag. */
  const neckMoves = squash.map(([time, size]): Key => [time, -neck * (size - 1), 'smooth']);
  return {
    duration,
    bones: {
      whole: {
        ...both(ease(0, 0.2, 0.14, 1.12, 0.24, 0.95, 0.32, 1)),
        angle: ease(0.36, 0, 0.43, 7, 0.5, -7, 0.57, 8, 0.64, -9, 0.71, 9, 0.78, -8, 0.85, 0),
      },
      bag: {
        scaleX: ease(0.36, 1, 0.84, 1.06, 0.93, 1.16, open + 0.06, 0.86, open + 0.18, 1.05, open + 0.3, 0.98, open + 0.42, 1),
        scaleY: squash,
      },
      ruffle: {
        y: neckMoves,
        scaleX: ease(0.84, 1, 0.93, 0.84, open + 0.06, 1.62, open + 0.18, 1.4, open + 0.3, 1.5),
        scaleY: ease(0.84, 1, 0.93, 1.14, open + 0.06, 0.6, open + 0.18, 0.8, open + 0.3, 0.72),
      },
      cord: {
        scaleX: ease(0.84, 1, 0.93, 0.88, open, 1.3, open + 0.3, 1.7),
        y: [...neckMoves.slice(0, 3), ...ease(open + 0.16, 40, open + 0.5, -170)],
        x: ease(open, 0, open + 0.5, 120),
        angle: ease(open, 0, open + 0.5, -110),
      },
      heap: {
        y: neckMoves,
        scaleX: ease(open, 0.5, open + 0.12, 1.08, open + 0.3, 1),
        scaleY: ease(open, 0, open + 0.14, 1.25, open + 0.28, 0.9, open + 0.4, 1),
      },
      rays: {
        ...both(ease(open, 0.2, open + 0.2, 1.12 * shine, open + 0.4, shine, duration, shine * 1.04)),
        angle: sharp(0, 0, duration, 50),
      },
      ring: both(ease(open, 0.2, open + 0.5, 1.5)),
      flash: both(sharp(open - 0.04, 0.3, open + 0.05, 1.1 * shine, open + 0.5, 0.7)),
      glint0: { ...both(ease(1.5, 0, 1.7, 1.3, 1.95, 0)), angle: sharp(1.5, 0, 1.95, 60) },
      glint1: { ...both(ease(1.8, 0, 2, 1.5, 2.25, 0)), angle: sharp(1.8, 0, 2.25, 60) },
      ...some(riches.bones),
    },
    slots: {
      bag: { picture: [[0, nameOf('bag', kind)]] },
      ruffle: { picture: [[0, nameOf('ruffle', kind)]] },
      cord: { picture: [[0, nameOf('cord', kind)]], alpha: sharp(0, 1, open + 0.24, 1, open + 0.5, 0) },
      rays: { alpha: sharp(0, 0, open, 0, open + 0.1, 0.95, duration, 0.7) },
      ring: seen(open, open + 0.5, { soft: 0.3 }),
      flash: seen(open - 0.04, open + 0.5, { soft: 0.4 }),
      ...some(riches.slots),
    },
  };
}

/**
 * Ruffle, heap and cord hang on `whole` and not on `bag`, so they don't get squashed with it and
 * need the neck's movement as a track of their own. The light hangs on `root` and stays still
 * while the bag shakes.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, neck], scale: 2.5, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0 },
  whole: { on: 'root', at: [0, 0] },
  ruffle: { on: 'whole', at: [0, neck], picture: drawn('ruffle', 0) },
  heap: { on: 'whole', at: [0, neck], picture: picture(160, 110, place(0, 14, heap(54, 52, 6)), [80, 80]) },
  bag: { on: 'whole', at: [0, 0], picture: drawn('bag', 0) },
  cord: { on: 'whole', at: [0, neck], picture: drawn('cord', 0), depth: 1 },
  ring: { on: 'root', at: [0, neck], scale: 1.8, picture: picture(190, 190, halo(92, '#ffd86a')), glow: true, alpha: 0, depth: 3 },
  flash: {
    on: 'root',
    at: [0, neck],
    scale: 1.8,
    picture: picture(240, 240, flare(118, '#ffd86a', 5, 12)),
    glow: true,
    alpha: 0,
    depth: 5,
  },
  glint0: { on: 'root', at: [-58, -96], picture: spark, glow: true, depth: 5 },
  glint1: { on: 'root', at: [66, -60], like: 'glint0', glow: true, depth: 5 },
  ...riches.limbs,
});

/** Lucky bags that open, from the ordinary to the legendary one. */
export default {
  ...skeleton,
  pictures: {
    ...skeleton.pictures,
    ...Object.fromEntries([1, 2, 3].flatMap((kind) => parts.map((part) => [nameOf(part, kind), drawn(part, kind)]))),
  },
  animations: Object.fromEntries(luckyBags.map((_, kind) => [`0${kind + 1}`, opening(kind)])),
} satisfies SkeletonSource;
