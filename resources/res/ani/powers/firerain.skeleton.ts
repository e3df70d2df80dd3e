/*
 * Builds the animation of thirteen burning rocks that strike scattered points one after another
 * above a glowing mark on the ground. The table of rocks is worked out first, and a loop then adds
 * the limbs, bone tracks and slot tracks of each rock to three shared records. These records must
 * be full before the export hands the limbs to figure. Each rock's strike time drives its fall,
 * flash, ring and two puffs of smoke.
 */
import { dice, glow, oval, picture, place } from '#art/draw';
import { flame } from '#art/effects/flame';
import { crack, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { cloud } from '#art/effects/smoke';
import { thing } from '#art/items';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { BoneTracks, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';

const lean = 24;
/** A burning rock that falls in the direction in which it points. (0,0) is its middle. */
const rock = picture(
  130,
  210,
  flame(140, 38, 0) +
    place(-14, 4, flame(96, 20, -6), { angle: -8 }) +
    place(14, 4, flame(96, 20, 6), { angle: 8 }) +
    thing('-30,2 -24,-18 -4,-27 20,-22 31,-2 24,20 4,30 -20,24', '#8a4a3a', 4) +
    oval(-9, -4, 7, 5, '#ffb02e') +
    oval(10, 8, 6, 5, '#ff7a1e') +
    oval(7, -13, 4, 3, '#ffd83c'),
  [65, 160],
);

const roll = dice(11);
/**
 * The multiples of 0.618 and 0.382, taken modulo 1, spread the strikes without clumps over 560 by
 * 280. Rock 0 gets x 0 and y -84, rock 1 about -214 and 23. The strikes run from 0.3 to 1.44.
 */
const rocks = Array.from({ length: 13 }, (_, i) => ({
  name: `rock${i}`,
  hit: `hit${i}`,
  x: (((i * 0.618 + 0.5) % 1) - 0.5) * 560,
  y: (((i * 0.382 + 0.2) % 1) - 0.5) * 280,
  size: 0.85 + roll() * 0.5,
  at: 0.3 + i * 0.095,
}));
/**
 * Must stay below the first strike time of 0.3, or rock 0 would need keys before time 0.
 */
const fall = 0.26;
/**
 * Leaves room for the last smoke, which ends at 1.44 + 0.5 = 1.94.
 */
const duration = 2.1;

/**
 * The limbs cloud0, star0 and ring0 get no tracks and keep alpha 0. They only lend their pictures
 * to the copies that name them in `like`.
 */
const limbs: Record<string, Limb> = {
  root: { at: [0, 0] },
  mark: {
    on: 'root',
    at: [0, 0],
    picture: picture(
      340,
      190,
      `<g transform="scale(1 .54)">${oval(0, 0, 166, 166, glow('#ff3a1200 40%', '#ff5a2a90 84%', '#ff3a1200'))}</g>`,
    ),
    glow: true,
    alpha: 0,
    scale: 2,
    depth: -1,
  },
  cloud0: { on: 'root', at: [0, 0], picture: cloud('#fffbd0', '#ffb41e', '#e8480c', '#6a1804'), alpha: 0 },
  star0: { on: 'root', at: [0, 0], picture: picture(170, 170, crack(80, 6, 9)), alpha: 0 },
  ring0: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#ffb88a')), alpha: 0 },
};
const bones: Record<string, BoneTracks> = { mark: both(ease(0, 0.4, 0.14, 1.08, 0.3, 1, 1.5, 1.05)) };
const slots: Record<string, SlotTracks> = { mark: { alpha: sharp(0, 0.2, 0.1, 1, 1.4, 0.7, 1.7, 0) } };
rocks.forEach(({ name, hit, x, y, size, at }, i) => {
  // The sign of y flips because limb places count downwards, while the y tracks count upwards.
  const at0 = [x, -y] as const;
  limbs[`ring${hit}`] = { on: 'root', at: at0, scale: size, like: 'ring0', glow: true, alpha: 0, depth: 1 };
  limbs[`a${hit}`] = { on: 'root', at: at0, scale: size, like: 'cloud0', alpha: 0, depth: 2 };
  limbs[`b${hit}`] = { on: 'root', at: at0, scale: size, like: 'cloud0', alpha: 0, depth: 2 };
  limbs[`star${hit}`] = { on: 'root', at: at0, scale: size, like: 'star0', alpha: 0, depth: 4 };
  limbs[name] = { on: 'root', at: at0, angle: -lean, scale: size, ...(i ? {} : { picture: rock }), like: 'rock0', alpha: 0, depth: 3 };
  // The start of the fall, 620 away along the lean: about 252 to the right and 566 up. It must use
  // the same angle as the rock, or the rock would slide sideways to its flames.
  const [dx, dy] = [Math.sin((lean * Math.PI) / 180) * 620, Math.cos((lean * Math.PI) / 180) * 620];
  bones[name] = { x: sharp(at - fall, dx, at, 0), y: sharp(at - fall, dy, at, 0) };
  slots[name] = { alpha: sharp(0, 0, at - fall, 0, at - fall + 0.03, 1, at, 1, at + 0.01, 0) };
  bones[`ring${hit}`] = both(ease(at, 0.3, at + 0.32, 1.3));
  slots[`ring${hit}`] = seen(at, at + 0.32, { soft: 0.22 });
  bones[`star${hit}`] = { ...both(sharp(at, 0.3, at + 0.04, 1.15, at + 0.12, 0.6)), angle: sharp(at, -10, at + 0.12, 12) };
  slots[`star${hit}`] = seen(at, at + 0.13, { soft: 0.03 });
  for (const [part, side] of [
    ['a', -1],
    ['b', 1],
  ] as const) {
    bones[`${part}${hit}`] = {
      x: ease(at, 0, at + 0.4, side * 34 * size),
      y: ease(at, 0, at + 0.5, 34),
      ...both(ease(at, 0.15, at + 0.1, 0.55, at + 0.5, 0.15)),
      angle: sharp(at, 0, at + 0.5, side * 70),
    };
    slots[`${part}${hit}`] = { ...seen(at, at + 0.5, { soft: 0.2 }) };
  }
});

/** Fire falls from the sky on the place that the player has touched. */
export default { ...figure(limbs), animations: { animation: { duration, bones, slots } } } satisfies SkeletonSource;
