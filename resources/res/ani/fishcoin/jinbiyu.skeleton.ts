/*
 * Drops 56 coins onto a strip of sea floor and, in a second animation, pulls them together into a
 * flash. One loop over `coins` fills the limbs and the tracks of both animations from the same
 * random values, so a coin lies in the second where it came to rest in the first. The loop has to
 * run before `figure` is called, because the limbs are copied into the figure there. Ring and
 * flash belong to the collecting, and glints to the rain.
 */
import { dice, picture } from '#art/draw';
import { coinPicture, coinPictures } from '#art/effects/coin';
import { flare, halo, twinkle } from '#art/effects/light';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { BoneTracks, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';

/**
 * The rolls are drawn per coin in the order y, size, start, face. An extra or moved call changes
 * the look of the coins after it.
 */
const roll = dice(19);
/**
 * The fractional part of i * 0.618 spreads the coins over -650 to 650 without clumps: coin 1 lands
 * at 153.4 and coin 2 at -343.2.
 */
const coins = Array.from({ length: 56 }, (_, i) => ({
  name: `coin${i}`,
  x: ((i * 0.618) % 1) * 1300 - 650,
  y: 250 + roll() * 90,
  size: 0.75 + roll() * 0.5,
  start: roll() * 0.7,
  face: Math.floor(roll() * 8),
}));
const fall = 0.55;
/**
 * Shows the next face every 0.05 s. A fall with its bounces lasts 1.01 s, which gives 21 keys. The
 * number passed on is not wrapped here, so it can exceed 7.
 */
const spinning = (from: number, to: number, face: number): [number, string][] =>
  Array.from({ length: Math.ceil((to - from) / 0.05) }, (_, k) => [from + k * 0.05, coinPicture(face + k)]);

const limbs: Record<string, Limb> = { root: { at: [0, 0] } };
const falling: Record<string, BoneTracks> = {};
const gathered: Record<string, BoneTracks> = {};
const fallingFaces: Record<string, SlotTracks> = {};
const gatheredFaces: Record<string, SlotTracks> = {};
// A larger y is lower in the figure and gets more depth, so nearer coins cover farther ones.
// Adding 440 to y makes the coins start at one common height, -440. The power 1.7 makes the fall
// speed up: halfway in time, a coin still has about 69% of its height left.
for (const { name, x, y, size, start, face } of coins) {
  limbs[name] = { on: 'root', at: [x, y], like: 'coin0', scale: size, depth: y / 100, alpha: 0 };
  const landing = start + fall;
  const high = y + 440;
  const dropped = [0, 0.25, 0.5, 0.75, 1].flatMap((part) => [start + fall * part, high * (1 - part ** 1.7)]);
  // The coin lands, is squeezed, bounces twice and lies still.
  falling[name] = {
    y: [...sharp(...dropped), ...ease(landing + 0.14, 70 * size, landing + 0.28, 0, landing + 0.37, 20 * size, landing + 0.46, 0)],
    scaleY: sharp(landing - 0.02, 1, landing + 0.02, 0.72, landing + 0.1, 1.1, landing + 0.2, 1),
  };
  fallingFaces[name] = { alpha: sharp(0, 0, start, 0, start + 0.03, 1), picture: spinning(start, landing + 0.46, face) };
  // The coins jump up and are drawn to one point.
  const leave = 0.05 + start * 0.5;
  // Tracks are offsets from the resting place and count y upwards, so -x and +y both lead to the
  // root, where the flash waits.
  gathered[name] = {
    x: ease(leave, 0, leave + 0.5, -x),
    y: ease(0, 0, leave, -6, leave + 0.16, 60, leave + 0.5, y),
    scaleX: ease(leave, 1, leave + 0.14, 1.25, leave + 0.5, 0.35),
    scaleY: ease(leave, 1, leave + 0.14, 1.25, leave + 0.5, 0.35),
  };
  // The coin goes out in its last 0.02 s, when it has already shrunk to about a third.
  gatheredFaces[name] = { alpha: sharp(0, 1, leave + 0.48, 1, leave + 0.5, 0), picture: spinning(leave, leave + 0.5, face) };
}

const skeleton = figure({
  ...limbs,
  ring: { on: 'root', at: [0, 0], scale: 2, picture: picture(180, 180, halo(88, '#ffc8a8')), glow: true, alpha: 0, depth: 5 },
  flash: { on: 'root', at: [0, 0], scale: 2, picture: picture(240, 240, flare(118, '#ff9a6a', 6, 11)), glow: true, alpha: 0, depth: 5 },
  ...Object.fromEntries(
    [-520, -300, -90, 130, 340, 540].map((x, i) => [
      `glint${i}`,
      {
        on: 'root',
        at: [x, 270 + (i % 3) * 24] as const,
        ...(i ? {} : { picture: picture(80, 80, twinkle(38)) }),
        like: 'glint0',
        glow: true,
        depth: 6,
      },
    ]),
  ),
});
/**
 * Used for the rain alone. Starting at 0.9, the sixth glint opens at 1.5 and closes at 1.85,
 * within the 2 s. While coins are collected, the glints are held at scale 0 instead, because their
 * slots have no alpha of 0.
 */
const glints = (first: number) =>
  Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((i) => {
      const at = first + i * 0.12;
      return [`glint${i}`, { ...both(ease(0, 0, at, 0, at + 0.1, 1.2, at + 0.35, 0)), angle: ease(at, 0, at + 0.35, 90) }];
    }),
  );

/** Gold rains over the whole sea ("luo"), and is then collected ("jian"). */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    luo: { duration: 2, bones: { ...falling, ...glints(0.9) }, slots: fallingFaces },
    jian: {
      duration: 1.3,
      bones: {
        ...gathered,
        ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((i) => [`glint${i}`, both(sharp(0, 0))])),
        flash: { ...both(ease(0.45, 0.2, 0.8, 0.8, 0.9, 1.1, 1.2, 0.7)), angle: sharp(0.45, 0, 1.2, 40) },
        ring: both(ease(0.8, 0.3, 1.2, 1.4)),
      },
      slots: {
        ...gatheredFaces,
        flash: { alpha: sharp(0, 0, 0.45, 0, 0.85, 1, 1.25, 0) },
        ring: { alpha: sharp(0, 0, 0.8, 0, 0.82, 1, 1.2, 0) },
      },
    },
  },
} satisfies SkeletonSource;
