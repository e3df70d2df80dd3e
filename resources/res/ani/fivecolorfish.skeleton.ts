/*
 * Draws coloured rings in towards a centre, where they merge into an orb, a flash and a spray of
 * sparks; the second animation sends the rings out again. Both read their timing from `rings`, the
 * leaving at half the delay between rings. Lights that the leaving does not mention stay dark
 * through their resting alpha of 0.
 */
import { picture } from '#art/draw';
import { flare, halo, orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const colours = ['#ff6a7a', '#ffc04a', '#7af08a', '#5ac8ff', '#c88aff'];
/**
 * The rings follow each other by 0.11 s. On arrival the fifth starts at 0.44 and is closed at
 * 0.94, just before `comes`. On leaving it starts at 0.22 and is gone at 0.82, within the 0.9.
 */
const rings = colours.map((colour, i) => ({ name: `ring${i}`, colour, at: i * 0.11 }));
/**
 * Orb and flash end at this moment. It must stay later than 0.72, the orb's widest point, or the
 * keys fall out of order.
 */
const comes = 1;
/**
 * The sparks leave as the orb reaches scale 1, and 0.62 + 0.6 = 1.22 keeps them inside the 1.25.
 */
const sparks = scatter('spark', {
  things: colours.map((colour) => picture(60, 60, twinkle(28, colour))),
  count: 20,
  start: 0.62,
  flight: 0.6,
  reach: 300,
  glow: true,
  depth: 3,
  seed: 5,
});

/**
 * Each ring needs a picture of its own because the colour is drawn into it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], scale: 2.4, picture: picture(200, 200, sunburst(98, 15)), glow: true, alpha: 0 },
  ...Object.fromEntries(
    rings.map(({ name, colour }) => [
      name,
      { on: 'root', at: [0, 0] as const, scale: 2, picture: picture(190, 190, halo(92, colour)), glow: true, alpha: 0, depth: 1 },
    ]),
  ),
  orb: { on: 'root', at: [0, 0], scale: 1.8, picture: picture(200, 200, orb(98, '#a8e0ff')), glow: true, alpha: 0, depth: 2 },
  flash: { on: 'root', at: [0, 0], scale: 2.2, picture: picture(240, 240, flare(118, '#ffd0f0', 5, 11)), glow: true, alpha: 0, depth: 4 },
  ...sparks.limbs,
});

/**
 * The toad of five colours arrives (`ru`): rings of its colours close and become one light, from which it comes. When it leaves (`chu`),
 * they open again.
 */
export default {
  ...skeleton,
  animations: {
    ru: {
      duration: 1.25,
      bones: {
        ...Object.fromEntries(rings.map(({ name, at }) => [name, both(ease(at, 1.7, at + 0.5, 0.15))])),
        orb: both(ease(0.2, 0.1, 0.62, 1, 0.72, 1.3, comes, 0.5)),
        rays: { ...both(ease(0.5, 0.3, 0.75, 1.2, 1.25, 0.9)), angle: sharp(0, 0, 1.25, 80) },
        flash: both(sharp(0.6, 0.2, 0.7, 1.2, comes, 0.6)),
        ...sparks.bones,
      },
      slots: {
        ...Object.fromEntries(rings.map(({ name, at }) => [name, { alpha: sharp(0, 0, at, 0, at + 0.2, 1, at + 0.44, 0.8, at + 0.5, 0) }])),
        orb: seen(0.2, comes, { soft: 0.26 }),
        rays: { alpha: sharp(0, 0, 0.5, 0, 0.7, 0.8, 1.25, 0) },
        flash: seen(0.6, comes, { soft: 0.3 }),
        ...sparks.slots,
      },
    },
    chu: {
      duration: 0.9,
      bones: {
        ...Object.fromEntries(rings.map(({ name, at }) => [name, both(ease(at / 2, 0.15, at / 2 + 0.6, 1.6))])),
        flash: both(sharp(0, 0.3, 0.1, 1.1, 0.5, 0.5)),
      },
      slots: {
        ...Object.fromEntries(rings.map(({ name, at }) => [name, seen(at / 2, at / 2 + 0.6, { soft: 0.4 })])),
        flash: seen(0, 0.5, { soft: 0.36 }),
      },
    },
  },
} satisfies SkeletonSource;
