/*
 * Builds a treasure chest from separate parts and gives it three animations. In the first it
 * waits, bobbing while something knocks from inside; in the second it trembles, bursts open with
 * light, coins and stars, and fades away; in the third it stands open in a loop. The parts hang on
 * the bone "box", so one track moves or squashes the whole chest. There are two lids, a closed and
 * an open one, and the slots decide which is seen. Nearly all the times of the second animation
 * count from one moment, `open`.
 */
import { glow, oval, picture, place } from '#art/draw';
import { beam } from '#art/effects/beam';
import { coinPictures } from '#art/effects/coin';
import { chestFoot, chestGold, chestInside, chestLid, chestLidOpen, chestLock } from '#art/effects/dragonChest';
import { crack, flare, halo, orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { rising, scatter } from '#art/effects/scatter';
import { toss } from '#art/effects/toss';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { fading } from '#art/skeletons/strikes';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * How far the foot of the chest lies below the root. The box and its parts both use it, so the box
 * is squashed towards its foot rather than its middle.
 */
const high = 90;
/**
 * The length of the two loops, waiting and standing open. Waves and motes take the same period, so
 * that their ends meet.
 */
const beat = 2.4;
/**
 * When the lid bursts, in seconds from the start of "Baoxiang_dakai02". It has to come after the
 * trembling, which ends at 0.5, and well before 1.95, when the chest begins to fade.
 */
const open = 0.62;
/** A part of the chest, joined at this height. */
const part = (drawing: string, y = 0) => ({
  on: 'box',
  at: [0, high + y] as const,
  picture: picture(290, 260, place(0, -y, drawing), [145, 232 + y]),
});

/**
 * The last coin starts at 0.92 and flies for 1.1, so it is done at 2.02, before the animation ends
 * at 2.3. A later `open` uses up this margin.
 */
const coins = toss('coin', {
  count: 20,
  start: open,
  end: open + 0.3,
  flight: 1.1,
  up: 330,
  aside: 280,
  down: 100,
  from: [0, -20],
  depth: 6,
  seed: 9,
});
const stars = scatter('star', {
  things: [picture(60, 60, twinkle(28))],
  count: 14,
  start: open,
  flight: 0.8,
  reach: 280,
  from: [0, -40],
  glow: true,
  depth: 7,
  size: 1,
  seed: 5,
});
/**
 * These rise in both loops and are missing while the chest is being opened.
 */
const motes = rising('mote', {
  things: [picture(26, 26, orb(12, '#8affc0'))],
  count: 8,
  duration: beat,
  wide: 250,
  high: 150,
  from: [0, 40],
  glow: true,
  depth: 6,
  seed: 3,
});

/**
 * The offset given to `part` moves the joint, not the drawing. With -92 the lid's bone goes up by
 * 92 and its drawing down by as much, so it looks the same but tilts and shrinks around its own
 * edge. The depths place the gold in front of the open lid and behind the foot, so that it seems
 * to rise out of the chest.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    scale: 1.5,
    picture: picture(260, 260, oval(0, 0, 128, 128, glow('#fff0c0a0', '#ffb05a60 50%', '#ff8a2a00'))),
    glow: true,
    depth: -3,
  },
  rays: { on: 'root', at: [0, -50], scale: 3, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -2 },
  beam: { on: 'root', at: [0, -8], picture: beam(370, 94, 150, '#ffc07a', '#fff4d8'), glow: true, alpha: 0, depth: -1 },
  box: { on: 'root', at: [0, high] },
  inside: { ...part(chestInside), alpha: 0 },
  lidOpen: { ...part(chestLidOpen, -126), alpha: 0, depth: 0.5 },
  gold: { ...part(chestGold, -96), alpha: 0, depth: 1 },
  foot: { ...part(chestFoot), depth: 2 },
  lid: { ...part(chestLid, -92), depth: 3 },
  lock: { ...part(chestLock, -88), depth: 4 },
  star: { on: 'root', at: [0, -16], scale: 1.3, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 5 },
  flash: { on: 'root', at: [0, -16], scale: 2, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 7 },
  ring: { on: 'root', at: [0, -16], scale: 2, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 6 },
  gleam: { on: 'lid', at: [-90, -60], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 7 },
  ...coins.limbs,
  ...stars.limbs,
  ...motes.limbs,
});
/**
 * A part appears at `from`, stays until 1.95 and fades out by 2.3. The gold and the open lid start
 * a little after the inside, and the closed lid disappears at 0.68, just when the open one has
 * become visible at its flattest.
 */
const gone = (from: number) => ({ alpha: sharp(0, 0, from, 0, from + 0.01, 1, 1.95, 1, 2.3, 0) });
/**
 * A flat list of times and offsets, as `sharp` takes them: 0.08 and -2, 0.115 and 2.5, 0.15 and
 * -3, and so on. The shaking grows to 7.5 at 0.465, and the last pair brings the box back to 0 at
 * 0.5.
 */
const shudder = Array.from({ length: 13 }, (_, i) => [0.08 + i * 0.035, i === 12 ? 0 : (i % 2 ? 1 : -1) * (2 + i * 0.5)]).flat();

/**
 * Keeps a part visible for a whole loop. The standing chest needs it for the inside, the gold and
 * the open lid, which are invisible in the skeleton. In that loop the rays turn by 67.5 degrees,
 * three times the 22.5 between two of the sixteen rays, so the picture looks the same when it
 * starts again.
 */
const there = { alpha: sharp(0, 1) };

/** The dragon god's treasure chest: it waits, is opened, and stands open. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    Baoxiang_daiji01: {
      duration: beat,
      bones: {
        // Now and then, something inside knocks at the lid.
        box: { y: wave(beat, 4), scaleX: sharp(0, 1, 1.5, 1, 1.56, 1.03, 1.64, 0.99, 1.72, 1) },
        lid: { y: ease(0, 0, 1.46, 0, 1.54, 13, 1.62, 0, 1.72, 7, 1.8, 0), angle: ease(1.46, 0, 1.54, 3, 1.62, 0, 1.72, -2, 1.8, 0) },
        lock: { y: ease(0, 0, 1.46, 0, 1.54, 10, 1.62, 0, 1.72, 5, 1.8, 0) },
        light: both(wave(beat, 0.06, { middle: 1 })),
        gleam: { x: ease(0.3, 0, 0.9, 170), ...both(ease(0.26, 0, 0.5, 1, 0.95, 0)), angle: sharp(0, 0, beat, 160) },
        ...motes.bones,
      },
      slots: {
        inside: { alpha: sharp(0, 0, 1.45, 0, 1.47, 1, 1.8, 1, 1.82, 0) },
        gleam: { alpha: sharp(0, 1) },
        light: { alpha: wave(beat, 0.15, { middle: 0.7 }) },
        ...motes.slots,
      },
    },
    Baoxiang_dakai02: {
      duration: 2.3,
      bones: {
        box: {
          x: sharp(0, 0, ...shudder),
          scaleY: ease(0, 1, 0.5, 0.97, open - 0.03, 0.84, open + 0.08, 1.12, open + 0.2, 0.96, open + 0.32, 1),
          scaleX: ease(0, 1, 0.5, 1.02, open - 0.03, 1.1, open + 0.08, 0.95, open + 0.2, 1.02, open + 0.32, 1),
        },
        lid: { scaleY: sharp(0, 1, open, 1, open + 0.06, 0.1), y: sharp(open, 0, open + 0.06, 40) },
        lock: {
          y: ease(open, 0, open + 0.5, 190, open + 0.9, 60),
          x: ease(open, 0, open + 0.9, 190),
          angle: sharp(open, 0, open + 0.9, -420),
          ...both(ease(0.1, 1, 0.4, 1.16, open, 1.05, open + 0.9, 0.6)),
        },
        lidOpen: { scaleY: ease(open + 0.05, 0.1, open + 0.16, 1.2, open + 0.28, 0.94, open + 0.38, 1) },
        gold: { scaleY: ease(open + 0.03, 0.1, open + 0.2, 1.3, open + 0.34, 0.92, open + 0.46, 1) },
        light: both(ease(0, 1, open, 1.2, open + 0.2, 2, 2.3, 1.4)),
        rays: { ...both(ease(open, 0.2, open + 0.24, 1.1, 2.2, 0.9)), angle: sharp(0, 0, 2.3, 70) },
        beam: { scaleX: ease(open, 0.1, open + 0.2, 1.1, 1.9, 0.8, 2.2, 0.1) },
        star: {
          ...both(sharp(open - 0.02, 0.2, open + 0.05, 1.15, open + 0.14, 0.9, open + 0.2, 0.3)),
          angle: sharp(open, -10, open + 0.2, 12),
        },
        flash: both(sharp(open - 0.02, 0.2, open + 0.06, 1.1, open + 0.5, 0.8)),
        ring: both(ease(open, 0.2, open + 0.5, 1.5)),
        ...coins.bones,
        ...stars.bones,
      },
      slots: {
        inside: gone(open),
        gold: gone(open + 0.02),
        lidOpen: gone(open + 0.05),
        lid: { alpha: sharp(0, 1, open + 0.05, 1, open + 0.06, 0) },
        lock: { alpha: sharp(0, 1, open + 0.6, 1, open + 0.9, 0) },
        foot: { alpha: sharp(0, 1, 1.95, 1, 2.3, 0) },
        light: { alpha: sharp(0, 0.7, open, 1, 1.8, 0.8, 2.3, 0) },
        rays: { alpha: sharp(0, 0, open, 0, open + 0.06, 0.9, 1.8, 0.6, 2.2, 0) },
        beam: { alpha: sharp(0, 0, open, 0, open + 0.05, 1, 1.7, 0.7, 2.2, 0) },
        star: seen(open - 0.02, open + 0.2, { soft: 0.05 }),
        flash: seen(open - 0.02, open + 0.5, { soft: 0.36 }),
        ring: seen(open, open + 0.5, { soft: 0.36 }),
        ...coins.slots,
        ...stars.slots,
      },
    },
    open: {
      duration: beat,
      bones: {
        box: { y: wave(beat, 3) },
        lid: { scaleY: sharp(0, 0.01) },
        gold: { scaleY: wave(beat, 0.03, { beats: 2, middle: 1 }) },
        light: both(wave(beat, 0.08, { middle: 1.5 })),
        rays: { angle: sharp(0, 0, beat, 22.5 * 3) },
        beam: { scaleX: wave(beat, 0.06, { beats: 2, middle: 0.86 }) },
        ...motes.bones,
      },
      slots: {
        ...{ inside: there, gold: there, lidOpen: there, foot: there },
        ...fading(['lid', 'lock'], sharp(0, 0)),
        light: { alpha: sharp(0, 0.85) },
        rays: { alpha: wave(beat, 0.08, { beats: 2, middle: 0.6 }) },
        beam: { alpha: wave(beat, 0.1, { middle: 0.65 }) },
        ...motes.slots,
      },
    },
  },
} satisfies SkeletonSource;
