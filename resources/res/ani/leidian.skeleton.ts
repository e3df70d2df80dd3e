/*
 * Three animations share one figure: a storm in which three bolts come down one after another, a
 * single hit with a flash and a ring, and a current that keeps crackling. The bolts and sparks are
 * drawn once from fixed seeds, so they look the same each time. Movement comes from fading,
 * turning and exchanging these still pictures, with `struck` timing the bolts and `flicker` the
 * sparks.
 */
import { glow, oval, picture, place, shape } from '#art/draw';
import { halo, orb } from '#art/effects/light';
import { bolt, lit } from '#art/effects/lightning';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The bolts are 500 long and start at their own origin, so a limb's scale decides how deep they
 * reach.
 */
const strikes = [3, 8, 21].map((seed) => lit(bolt([0, 0], [0, 500], 5.4, seed, 6), 20));
/** Sparks that run around a thing under current. */
const crackle = [5, 9, 14].map((seed) =>
  lit(
    [0, 1, 2, 3]
      .map((i) => {
        // 1.57 is a quarter turn, so the four sparks stand evenly around the thing. The seed also
        // turns the whole ring, which makes the three pictures differ in direction as well as in
        // shape.
        const turn = i * 1.57 + seed;
        const at = (more: number, r: number) => [Math.cos(turn + more) * r, Math.sin(turn + more) * r] as const;
        // A spark starts at radius 36 and ends at 76, one radian further round, so it winds about
        // the thing instead of pointing straight away from it.
        return bolt(at(0, 36), at(1, 76), 3, seed + i, 2);
      })
      .join(''),
    12,
  ),
);

/**
 * The limbs start with alpha 0, so an animation shows just the ones to which it gives an alpha
 * track. The feet lie where the bolts end: the left one reaches -400 + 500 * 1.35 = 275, and
 * `foot1` is at 270. Moving or scaling a bolt means moving its foot too.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  dark: { on: 'root', at: [0, 0], picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', '#0a0638')), alpha: 0 },
  sky: {
    on: 'root',
    at: [0, 0],
    picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', glow('#8a9affa0', '#6a5affb0 60%', '#a8b8ff'))),
    alpha: 0,
    glow: true,
  },
  left: { on: 'root', at: [-380, -400], scale: 1.35, picture: strikes[0], alpha: 0, glow: true },
  middle: { on: 'root', at: [40, -400], scale: 1.5, like: 'middle', picture: strikes[1], alpha: 0, glow: true },
  right: { on: 'root', at: [430, -400], scale: 1.3, like: 'right', picture: strikes[2], alpha: 0, glow: true },
  foot1: { on: 'root', at: [-380, 270], picture: picture(200, 200, orb(98, '#8aa8ff')), alpha: 0, glow: true },
  foot2: { on: 'root', at: [40, 340], like: 'foot1', alpha: 0, glow: true },
  foot3: { on: 'root', at: [430, 250], like: 'foot1', alpha: 0, glow: true },
  shock: { on: 'root', at: [0, 0], picture: crackle[0], alpha: 0, glow: true },
  ring: { on: 'root', at: [0, 0], picture: picture(180, 180, halo(88, '#a8c0ff')), alpha: 0, glow: true },
  heart: {
    on: 'root',
    at: [0, 0],
    picture: picture(120, 120, place(0, 0, oval(0, 0, 58, 58, glow('#ffffff', '#c8d8ffa0 40%', '#6a5aff00')))),
    alpha: 0,
    glow: true,
  },
});

/**
 * No limb starts with the second and third ring of sparks, so they are added by name here for
 * `flicker` to find.
 */
const pictures: Record<string, string> = { ...skeleton.pictures, shock1: crackle[1] ?? '', shock2: crackle[2] ?? '' };
/**
 * Stretches the small sheets of 200 by 120 to 1800 by 840, which covers the sea without a large
 * picture.
 */
const whole = { scaleX: sharp(0, 9), scaleY: sharp(0, 7) };
/** A bolt that strikes at this time, flickers and disappears. */
const struck = (at: number) => ({
  alpha: sharp(0, 0, at, 0, at + 0.01, 1, at + 0.07, 0.9, at + 0.09, 0.15, at + 0.12, 1, at + 0.18, 0.8, at + 0.36, 0),
});
/**
 * A new picture comes every 0.05 seconds, so the three repeat after 0.15. The names must match the
 * limb `shock` and the two pictures added above.
 */
const flicker = (duration: number): [number, string][] =>
  Array.from({ length: Math.floor(duration / 0.05) }, (_, i) => [i * 0.05, ['shock', 'shock1', 'shock2'][i % 3] ?? 'shock']);

/** Lightning over the whole sea, and on a single fish, either once or repeatedly. */
export default {
  ...skeleton,
  pictures,
  animations: {
    animation: {
      duration: 0.9,
      bones: {
        dark: whole,
        sky: whole,
        left: { scaleX: sharp(0, 1, 0.3, -1) },
        foot1: both(ease(0.18, 0.3, 0.26, 2, 0.5, 1.2)),
        foot2: both(ease(0.06, 0.3, 0.14, 2.6, 0.4, 1.4)),
        foot3: both(ease(0.28, 0.3, 0.36, 2, 0.6, 1.2)),
      },
      slots: {
        dark: { alpha: sharp(0, 0, 0.05, 0.45, 0.5, 0.35, 0.9, 0) },
        sky: { alpha: sharp(0, 0, 0.05, 0, 0.07, 0.85, 0.13, 0.1, 0.17, 0.45, 0.26, 0.05, 0.29, 0.4, 0.6, 0) },
        middle: struck(0.06),
        left: struck(0.18),
        right: struck(0.28),
        foot2: struck(0.06),
        foot1: struck(0.18),
        foot3: struck(0.28),
      },
    },
    hit: {
      duration: 0.6,
      bones: {
        heart: both(sharp(0, 0.3, 0.05, 0.2, 0.09, 1.5, 0.25, 0.8)),
        ring: both(ease(0.05, 0.3, 0.4, 1.15)),
        shock: { ...both(sharp(0.05, 0.5, 0.12, 1.1, 0.6, 1)), angle: sharp(0, 0, 0.6, 70) },
      },
      slots: {
        heart: { alpha: sharp(0, 0.8, 0.1, 1, 0.28, 0) },
        ring: { alpha: sharp(0, 0, 0.05, 1, 0.4, 0) },
        shock: { alpha: sharp(0, 0, 0.05, 1, 0.42, 1, 0.6, 0), picture: flicker(0.6) },
      },
    },
    shocked: {
      duration: 0.6,
      bones: { shock: { angle: sharp(0, 0, 0.3, 25, 0.3, 120, 0.6, 145) } },
      slots: { shock: { alpha: sharp(0, 0.95), picture: flicker(0.6) } },
    },
  },
} satisfies SkeletonSource;
