/*
 * Plays a short entrance in which clouds cover the middle of the scene, light bursts out behind
 * them and coins fly as they part. One list drives the clouds' limbs, movement and fading, and a
 * coin shower adds its own limbs and tracks. The timing depends on overlap: the clouds are closed
 * until 0.9, the light is at full strength by 1, and the event fires at that moment, while the
 * scene is still covered.
 */
import { line, type Point, picture } from '#art/draw';
import { coins, spark, sunburst } from '#art/festive';
import { halo } from '#art/heroes/hero';
import { pieces } from '#art/heroes/piece';
import { figure } from '#art/skeletons/figure';
import { both, ease } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const draw = pieces('#5a1a14');
/** A lucky cloud with a curl. */
const cloud = draw(
  '-116,26 -134,6 -112,-18 -84,-14 -66,-46 -22,-54 6,-34 40,-44 72,-22 74,-2 108,-4 126,16 108,34 40,38 -40,38',
  '#fff6dc',
  line('M-66 10Q-70 -22 -38 -24Q-10 -22 -14 2Q-22 16 -38 8Q-44 -4 -32 -8M26 14Q26 -12 50 -12Q68 -6 62 8', '#f09a3a', 6),
);

/**
 * The position is where a cloud rests when gathered, and the tracks are offsets from it. The first
 * starts at -70 * 3 - 250 * 0.4 = -310, reaches 0 at 0.5 and drifts to -250 by 1.7. Later entries
 * arrive a little later, and their keys must stay in order: a thirteenth cloud would have its 1.1
 * scale at 0.66, after the fixed key at 0.65.
 */
const clouds: readonly (readonly [x: number, y: number, scale: number, aside: number])[] = [
  [-70, -250, 1, -250],
  [80, -270, 1.05, 260],
  [-90, -150, 1.2, -290],
  [96, -160, 1.15, 290],
  [-60, -60, 1.3, -260],
  [70, -50, 1.3, 270],
  [0, -200, 1.25, -120],
  [0, -100, 1.35, 130],
];
/**
 * The coins begin just before the event and pass in front of the clouds. The end of 1.5 and the
 * flight of 1 make 2.5, within the animation's 2.6.
 */
const rain = shower('coin', {
  things: coins,
  count: 24,
  from: [0, -180],
  wide: 160,
  start: 0.95,
  end: 1.5,
  flight: 1,
  up: 240,
  aside: 320,
  down: 180,
  depth: 3,
  seed: 3,
});

/**
 * Rays, light and glint start at alpha 0 so that nothing shows before their tracks begin. The
 * names cloud0 to cloud7 come from the list's order and must match those in the bones and slots
 * below.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -180], picture: picture(350, 350, sunburst(174, 14)), scale: 2, glow: true, alpha: 0 },
  light: {
    on: 'root',
    ...halo([0, -180], 320, '#ffd89a'),
    alpha: 0,
  },
  ...Object.fromEntries(
    clouds.map(([x, y, scale], i) => [
      `cloud${i}`,
      { on: 'root', at: [x, y] as Point, scale, picture: picture(290, 120, cloud, [145, 70]), depth: 2 },
    ]),
  ),
  ...rain.limbs,
  glint: { on: 'root', at: [0, -200], picture: spark, glow: true, alpha: 0, depth: 4, scale: 7 },
});

/** Clouds gather and part in a golden flash. The god of wealth is shown from the event "here" on. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 2.6,
      bones: {
        ...rain.bones,
        ...Object.fromEntries(
          clouds.map(([x, , , aside], i) => [
            `cloud${i}`,
            {
              x: ease(0, x * 3 + aside * 0.4, 0.5 + i * 0.03, 0, 0.9, 0, 1.7, aside),
              ...both(ease(0, 0.3, 0.42 + i * 0.02, 1.1, 0.65, 1, 0.88, 1.1, 1.7, 0.7)),
            },
          ]),
        ),
        rays: {
          ...both(ease(0.8, 0.2, 1.2, 1.05, 1.5, 1)),
          angle: [
            [0, 0],
            [2.6, 40],
          ],
        },
        light: both(ease(0.7, 0.2, 1.1, 1.15, 1.6, 1)),
        glint: { ...both(ease(0.8, 0.1, 1, 1.2, 1.4, 0.1)), angle: ease(0.8, 0, 1.4, 60) },
      },
      slots: {
        ...rain.slots,
        ...Object.fromEntries(clouds.map((_, i) => [`cloud${i}`, { alpha: ease(0, 0, 0.25, 1, 1.1, 1, 1.7, 0) }])),
        rays: { alpha: ease(0.8, 0, 1.1, 1, 2, 1, 2.6, 0) },
        light: { alpha: ease(0.7, 0, 1, 1, 1.6, 0.6, 2.4, 0) },
        glint: { alpha: ease(0.8, 0, 0.95, 1, 1.4, 0) },
      },
      events: [[1, 'here']],
    },
  },
} satisfies SkeletonSource;
