/*
 * Builds a skeleton with one animation per ring, named by the ring's number from 1, that flashes
 * the field at the top of that ring. Frames and white fields wait at alpha 0, and an animation
 * shows just its own pair. The two stars are shared by all rings, so each animation places them by
 * its ring's middle radius.
 */
import { lines, picture, shape } from '#art/draw';
import { twinkle } from '#art/effects/light';
import { rings, sector } from '#art/effects/rings';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const fields = rings.map(({ inner, outer, colours }, i) => {
  const half = 180 / colours.length;
  const d = sector(inner + 2, outer - 2, -half + 1, half - 1);
  // The chord across the outer arc plus a margin of 10 on each side: outer 100 and half 15 give 52
  // + 20 = 72. The chord is the widest part only while half is at most 90, so a ring needs two
  // colours or more.
  const wide = Math.ceil(outer * 2 * Math.sin((half * Math.PI) / 180)) + 20;
  // The last entry is the ring's centre, outer + 10 below the picture's top edge, so scaling the
  // bone moves the field along the radius.
  const size = [wide, Math.ceil(outer - inner * Math.cos((half * Math.PI) / 180)) + 20, [wide / 2, outer + 10]] as const;
  return {
    name: `frame${i + 1}`,
    light: `light${i + 1}`,
    middle: (inner + outer) / 2,
    frame: picture(size[0], size[1], lines(d, ['#ff8a1e', 8], ['#ffffff', 3.6]), size[2]),
    white: picture(size[0], size[1], shape(d, '#ffffff'), size[2]),
  };
});

const skeleton = figure({
  root: { at: [0, 0] },
  ...Object.fromEntries(
    fields.flatMap(({ name, light, frame, white }) => [
      [light, { on: 'root', at: [0, 0] as const, picture: white, alpha: 0 }],
      [name, { on: 'root', at: [0, 0] as const, picture: frame, alpha: 0, depth: 1 }],
    ]),
  ),
  star: { on: 'root', at: [0, 0], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 2 },
  star2: { on: 'root', at: [0, 0], like: 'star', glow: true, alpha: 0, depth: 2 },
});
/**
 * Ends the frame's fade and the turn of star2; the other key times are plain numbers up to 0.8 and
 * don't follow a change here.
 */
const duration = 0.9;

/** The light of the field that was chosen on each ring. That field is at the top of the ring. */
export default {
  ...skeleton,
  animations: Object.fromEntries(
    fields.map(({ name, light, middle }, i) => [
      String(i + 1),
      {
        duration,
        bones: {
          [name]: both(ease(0, 0.96, 0.1, 1.05, 0.22, 1, 0.5, 1.03, 0.7, 1)),
          star: {
            x: ease(0, -middle * 0.5, 0.5, middle * 0.5),
            y: sharp(0, middle * 0.96),
            ...both(ease(0, 0, 0.2, 1, 0.5, 0)),
            angle: sharp(0, 0, 0.5, 90),
          },
          star2: {
            x: sharp(0, -middle * 0.3),
            y: sharp(0, middle * 1.05),
            ...both(ease(0.3, 0, 0.5, 0.8, 0.8, 0)),
            angle: sharp(0, 0, duration, 90),
          },
        },
        slots: {
          [light]: { alpha: sharp(0, 0.3, 0.06, 0.95, 0.2, 0.2, 0.32, 0.6, 0.46, 0.1, 0.58, 0.5, 0.8, 0) },
          [name]: { alpha: sharp(0, 0.4, 0.05, 1, 0.75, 1, duration, 0.6) },
          star: { alpha: sharp(0, 1) },
          star2: { alpha: sharp(0, 1) },
        },
      },
    ]),
  ),
} satisfies SkeletonSource;
