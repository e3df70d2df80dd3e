/*
 * Draws a turning whirlpool from spiral polygons and lets two lightning bolts flash above it.
 * Three sets of arms are painted into one picture, `pool`, which the animation `qczs` turns ever
 * faster while a parent limb keeps it flattened to half its height. The glowing `heart` and the
 * ring come up after the first bolt.
 */
import { glow, type Point, picture, polygon, shape } from '#art/draw';
import { halo, orb } from '#art/effects/light';
import { bolt, lit } from '#art/effects/lightning';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const duration = 2.2;
const reach = 150;

/** A spiral arm of water, broad in the middle and with a point at both ends. */
function arm(turn: number, width: number): string {
  const steps = Array.from({ length: 25 }, (_, i) => i / 24);
  const edge = (side: number) =>
    steps.map((part): Point => {
      // The sine is 0 at both ends of the arm, so the two edges meet there in a point, and 1 in
      // the middle, where each edge is `width` radians off the centre line. The arm winds through
      // 4.4 radians, about 252 degrees.
      const angle = turn + part * 4.4 + side * width * Math.sin(part * Math.PI);
      // The distance runs from 14 to 150. The exponent keeps the arm close to the centre for
      // longer: halfway along it is at about 69, not 82.
      const far = 14 + (reach - 14) * part ** 1.3;
      return [Math.cos(angle) * far, Math.sin(angle) * far];
    });
  // The second edge is reversed so that the outline runs out along one side and back along the
  // other without crossing itself.
  return polygon([...edge(1), ...edge(-1).reverse()]);
}
const arms = (count: number, width: number, fill: string, shift = 0) =>
  Array.from({ length: count }, (_, i) => shape(arm(shift + (i * 2 * Math.PI) / count, width), fill)).join('');
/**
 * Later arms are painted over earlier ones. Five arms stand 1.257 radians apart, so a shift of
 * 0.75 puts the thinnest set into the gap between two dark arms.
 */
const pool = picture(
  2 * reach,
  2 * reach,
  arms(5, 0.42, glow('#0a1238f0', '#1a4a9ac0 55%', '#3a9ae000')) +
    arms(5, 0.16, glow('#ffffff', '#8adcffd0 50%', '#5ab8ff00'), 0.3) +
    arms(5, 0.07, glow('#ffffff', '#d8f4ffc0 60%', '#ffffff00'), 0.75),
);

const skeleton = figure({
  root: { at: [0, 0] },
  flat: { on: 'root', at: [0, 60] },
  pool: { on: 'flat', at: [0, 60], scale: 3.4, picture: pool, alpha: 0 },
  ring: { on: 'flat', at: [0, 60], scale: 4, picture: picture(190, 190, halo(92, '#8ad0ff')), alpha: 0, glow: true },
  heart: { on: 'root', at: [0, 40], scale: 3, picture: picture(200, 200, orb(98, '#8aa8ff')), alpha: 0, glow: true },
  left: { on: 'root', at: [-250, -420], scale: 1.2, picture: lit(bolt([0, 0], [120, 470], 5.4, 3, 6), 20), alpha: 0, glow: true },
  right: { on: 'root', at: [260, -420], scale: 1.2, picture: lit(bolt([0, 0], [-130, 470], 5.4, 8, 6), 20), alpha: 0, glow: true },
});
/**
 * The pair at `at` with alpha 0 holds the bolt dark until its moment. `struck(0.8)` flashes at
 * 0.82 and 0.92 and is gone at 1.14, just before the other bolt begins at 1.15.
 */
const struck = (at: number) => ({ alpha: sharp(0, 0, at, 0, at + 0.02, 1, at + 0.08, 0.2, at + 0.12, 1, at + 0.34, 0) });

/** The sea becomes a whirlpool, and lightning strikes its middle: the thunder god's dragon is coming. */
export default {
  ...skeleton,
  animations: {
    qczs: {
      duration,
      bones: {
        flat: { scaleY: sharp(0, 0.5) },
        pool: { ...both(ease(0, 0.3, 0.7, 1, 1.6, 1.08, duration, 0.2)), angle: ease(0, 0, 1.1, -420, duration, -1000) },
        ring: both(ease(1.2, 0.2, 1.9, 1.5)),
        heart: both(ease(0.9, 0.2, 1.4, 1, duration, 1.4)),
      },
      slots: {
        pool: { alpha: ease(0, 0, 0.3, 1, 1.7, 1, duration, 0) },
        ring: { alpha: ease(1.2, 0, 1.3, 1, 1.9, 0) },
        heart: { alpha: ease(0.9, 0, 1.3, 1, duration, 0) },
        left: struck(0.8),
        right: struck(1.15),
      },
    },
  },
} satisfies SkeletonSource;
