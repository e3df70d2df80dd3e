/*
 * Sets off an explosion in one second: the flash contracts and bursts, a star and splinters shoot
 * out, and a ball of clouds swells, cools and drifts upwards as foam. The tables `clouds` and
 * `sparks` feed the figure as well as the tracks, so an entry added to one of them gets its limb
 * and its motion together. `burning` gives the clouds and the heart their change of pictures, and
 * its picture names must exist among the exported `pictures`.
 */
import { down, picture, place, shape } from '#art/draw';
import { crack, flare, halo } from '#art/effects/light';
import { cloud, foam } from '#art/effects/smoke';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

// The room shows the explosion three times as large, so everything is drawn at double size.
const puff = (light: string, colour: string, dark: string, ink: string) => cloud(light, colour, dark, ink, 7);
/**
 * Angles run clockwise from straight up, since x uses the sine and y the cosine. Small clouds fly
 * farther than large ones, which keeps the outline uneven. Cloud 1, at 62 degrees and 82 far,
 * reaches (72.4, 38.5) at 0.3 and drifts on to (101.4, 96.2); the added 50 is the rise.
 */
const clouds = [12, 62, 108, 158, 205, 252, 305].map((angle, i) => ({
  name: `cloud${i}`,
  turn: (angle * Math.PI) / 180,
  far: i % 2 ? 82 : 66,
  size: i % 2 ? 0.42 : 0.55,
}));
/**
 * Kept in degrees, because the limb's own angle needs them. The tracks convert them to radians
 * later.
 */
const sparks = [0, 40, 85, 128, 170, 222, 268, 318].map((angle, i) => ({ name: `spark${i}`, angle, far: i % 2 ? 150 : 190 }));
/**
 * The same shape is laid over itself at 0.74 of its size, so the darker one below remains as a
 * rim.
 */
const splinter = picture(
  40,
  90,
  shape('M0 -42Q16 6 0 38Q-16 6 0 -42Z', '#c8400c') +
    place(0, 2, shape('M0 -42Q16 6 0 38Q-16 6 0 -42Z', down('#ffffff', '#ffe04a')), { scale: 0.74 }),
);

/**
 * Only the first cloud and the first spark carry a picture; the others and the heart borrow it
 * through `like`. The clouds turn to ember at 0.24, 0.29 or 0.34 and to foam 0.12 later, so
 * neighbours do not change together. They begin to fade 0.4 after the ember, at 0.74 at the
 * latest, which has to stay before 0.98, when they are gone.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  flash: { on: 'root', at: [0, 0], picture: picture(400, 400, flare(198, '#ff8a5a', 6, 13)), glow: true, alpha: 0, depth: 3 },
  ring: { on: 'root', at: [0, 0], picture: picture(300, 300, halo(148, '#ffb88a')), glow: true, alpha: 0, depth: 3 },
  ...Object.fromEntries(
    clouds.map(({ name, size }, i) => [
      name,
      {
        on: 'root',
        at: [0, 0] as const,
        scale: size,
        ...(i ? {} : { picture: puff('#fffbd0', '#ffb41e', '#e8480c', '#6a1804') }),
        like: 'cloud0',
        alpha: 0,
        depth: 1,
      },
    ]),
  ),
  heart: { on: 'root', at: [0, 0], scale: 0.9, like: 'cloud0', alpha: 0, depth: 1 },
  ...Object.fromEntries(
    sparks.map(({ name, angle }, i) => [
      name,
      {
        on: 'root',
        at: [0, 0] as const,
        angle: -angle,
        scale: 0.5,
        ...(i ? {} : { picture: splinter }),
        like: 'spark0',
        alpha: 0,
        depth: 2,
      },
    ]),
  ),
  star: { on: 'root', at: [0, 0], scale: 0.5, picture: picture(420, 420, crack(200, 12, 12)), alpha: 0, depth: 4 },
});

/** The fire turns into bubbles. */
const burning = (from: number) => ({
  alpha: sharp(0, 0, 0.08, 0, 0.09, 1, from + 0.4, 1, 0.98, 0),
  picture: [
    [0, 'cloud0'],
    [from, 'ember'],
    [from + 0.12, 'foam'],
  ] as [number, string][],
});

/** A great explosion under water. */
export default {
  ...skeleton,
  pictures: {
    ...skeleton.pictures,
    ember: puff('#ffe8a0', '#ff7a2a', '#a82a1a', '#5a1210'),
    foam,
  },
  animations: {
    animation: {
      duration: 1,
      bones: {
        flash: { ...both(sharp(0, 0.3, 0.05, 0.08, 0.1, 1.1, 0.4, 0.8)), angle: sharp(0, 0, 0.4, 20) },
        ring: both(ease(0.08, 0.3, 0.5, 1.5)),
        star: { ...both(sharp(0.05, 0.1, 0.11, 1.15, 0.17, 0.95, 0.24, 0.2)), angle: sharp(0.05, -10, 0.24, 10) },
        heart: { y: ease(0.4, 0, 0.95, 40), ...both(ease(0.08, 0.2, 0.22, 1.2, 0.42, 0.95, 0.95, 0.7)), angle: sharp(0, 0, 1, 30) },
        ...Object.fromEntries(
          clouds.map(({ name, turn, far }, i) => [
            name,
            {
              x: ease(0.08, 0, 0.3, Math.sin(turn) * far, 0.95, Math.sin(turn) * far * 1.4),
              y: ease(0.08, 0, 0.3, Math.cos(turn) * far, 0.95, Math.cos(turn) * far * 1.2 + 50),
              ...both(ease(0.08, 0.2, 0.24, 1.2, 0.5, 1, 0.95, 0.4)),
              angle: sharp(0, i * 50, 1, i * 50 + (i % 2 ? 60 : -60)),
            },
          ]),
        ),
        ...Object.fromEntries(
          sparks.map(({ name, angle, far }) => {
            // The splinter is already turned by -angle in the figure, so it points along the path
            // worked out here. Spark 2, at 85 degrees and 190 far, ends at about (189, 17).
            const turn = (angle * Math.PI) / 180;
            // Position and scale end together at 0.5, and the slot's alpha reaches 0 at that same
            // moment, so no small splinter is left hanging.
            return [
              name,
              {
                x: ease(0.1, 0, 0.5, Math.sin(turn) * far),
                y: ease(0.1, 0, 0.5, Math.cos(turn) * far),
                ...both(sharp(0.1, 1.2, 0.5, 0.2)),
              },
            ];
          }),
        ),
      },
      slots: {
        flash: { alpha: sharp(0, 0.9, 0.1, 1, 0.4, 0) },
        ring: { alpha: sharp(0, 0, 0.08, 0, 0.1, 1, 0.5, 0) },
        star: { alpha: sharp(0, 0, 0.05, 0, 0.06, 1, 0.2, 1, 0.24, 0) },
        heart: burning(0.3),
        ...Object.fromEntries(clouds.map(({ name }, i) => [name, burning(0.24 + (i % 3) * 0.05)])),
        ...Object.fromEntries(sparks.map(({ name }) => [name, { alpha: sharp(0, 0, 0.1, 0, 0.11, 1, 0.4, 1, 0.5, 0) }])),
      },
    },
  },
} satisfies SkeletonSource;
