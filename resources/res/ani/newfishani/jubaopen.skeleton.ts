/*
 * Gives the treasure bowl four states: calm rocking, a hop that spits gold, straining under its
 * load, and the burst. `rocks` supplies the basic movement of all four, and `together` lays the
 * special keys of the last three over it. In the burst the bowl shakes in two stages that meet at
 * 0.5, and the second drops its first key so that this time doesn't occur twice. After `bursts`
 * the bowl is gone, and only light and flying gold remain.
 */
import { picture } from '#art/draw';
import { crack, flare, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { coins, spark, sunburst } from '#art/festive';
import { bowl, looks, moods } from '#art/skeletons/bowl';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, sized, together, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { fading, shake } from '#art/skeletons/strikes';

/** The moment when the bowl can't hold its gold any longer, in seconds. */
const bursts = 0.94;
/**
 * Common to both showers, which start at the same point. Depth 12 lies in front of the ring and
 * behind the star and the flash.
 */
const fountain = { things: coins, from: [0, -70], wide: 170, aside: 380, depth: 12 } as const;
/**
 * Belongs to the hop. The last coin is done at 0.6 + 0.95 = 1.55, within its 1.8 seconds. The name
 * differs from that of `flood`, because both sets of limbs live in one skeleton.
 */
const spray = shower('coin', { ...fountain, count: 18, start: 0.24, end: 0.6, flight: 0.95, up: 250, down: 240, seed: 2 });
/**
 * Belongs to the burst: more than twice as many pieces, thrown higher. They are done at 1.14 + 0.9
 * = 2.04, just before the end at 2.1, so a later `bursts` needs a longer animation.
 */
const flood = shower('piece', { ...fountain, count: 40, start: bursts, end: bursts + 0.2, flight: 0.9, up: 420, down: 260, seed: 6 });

/**
 * The glints hang on `whole` and rock with the bowl. The light, ring, star and flash hang on the
 * root, so the bowl's shaking and growth don't move them. These four start with alpha 0, which
 * keeps them dark in the animations that have no keys for them.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: { on: 'root', at: [0, -60], scale: 2, picture: picture(300, 300, sunburst(150, 12)), depth: -1, glow: true, alpha: 0 },
  whole: { on: 'root', at: [0, 0] },
  ...bowl,
  glint: { on: 'whole', at: [-60, -112], picture: spark, depth: 15, glow: true },
  glint2: { on: 'whole', at: [70, -96], like: 'glint', depth: 15, glow: true },
  ring: { on: 'root', at: [0, 0], scale: 2.4, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 10 },
  ...spray.limbs,
  ...flood.limbs,
  star: { on: 'root', at: [0, 0], scale: 1.7, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 16 },
  flash: { on: 'root', at: [0, 0], scale: 2.4, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 17 },
});
/**
 * What has to vanish in the burst. These slots stay full until 0.96 and are at 0 by 0.97, while
 * the flash swells to its peak at 1.01 and covers the change. Another limb on the bowl needs its
 * name here, or it would hang in the air afterwards.
 */
const solid = [...Object.keys(bowl), 'glint', 'glint2'];

/** The bowl rocks on its feet, and the gold in it jumps. */
function rocks(duration: number, beats: number, strength = 1) {
  // The bowl tilts once in a beat but rises twice, once for each side it leans to. The gold and
  // the smile follow the faster rhythm.
  const twice = { beats: beats * 2 };
  // `strength` scales the tilt, the height, the handles and the gold, but not the smile or the
  // glints. The tilt of 4 becomes 1.6 at 0.4 and 5.2 at 1.3. A low strength suits the states that
  // bring their own large movements, since the tilt goes on beneath them. The glints pulse between
  // 0 and 1.2, and the second lags by 0.5 so that they don't shine together.
  return {
    duration,
    bones: {
      whole: { angle: wave(duration, 4 * strength, { beats }), y: wave(duration, 6 * strength, { ...twice, lag: 0.25 }) },
      heap: {
        y: wave(duration, 4 * strength, { ...twice, lag: 0.45, middle: 2 }),
        scaleX: wave(duration, 0.015 * strength, { ...twice, middle: 1 }),
      },
      handleLeft: { angle: wave(duration, 16 * strength, { beats, lag: 0.25 }) },
      handleRight: { angle: wave(duration, 16 * strength, { beats, lag: 0.25 }) },
      smile: { scaleY: wave(duration, 0.12, { ...twice, middle: 1 }) },
      glint: { scaleX: wave(duration, 0.6, { ...twice, middle: 0.6 }), scaleY: wave(duration, 0.6, { ...twice, middle: 0.6 }) },
      glint2: {
        scaleX: wave(duration, 0.6, { ...twice, lag: 0.5, middle: 0.6 }),
        scaleY: wave(duration, 0.6, { ...twice, lag: 0.5, middle: 0.6 }),
      },
    },
  };
}

/** The treasure bowl, which keeps losing gold. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...moods },
  animations: {
    '1': rocks(2.4, 1),
    // The bowl crouches, hops and spits gold.
    '2': together(rocks(1.8, 1, 0.4), {
      bones: {
        whole: {
          y: ease(0, 0, 0.18, -20, 0.36, 66, 0.6, 0, 0.7, -12, 0.9, 0),
          scaleX: ease(0, 1, 0.18, 1.14, 0.36, 0.9, 0.6, 1, 0.7, 1.1, 0.9, 1),
          scaleY: ease(0, 1, 0.18, 0.8, 0.36, 1.14, 0.6, 1, 0.7, 0.88, 0.9, 1),
        },
        smile: sized(0, 1, 0.18, 0.7, 0.3, 1.5, 1.2, 1.3, 1.6, 1),
        handleLeft: { angle: ease(0, 0, 0.2, 20, 0.4, -70, 0.8, 30, 1.3, 0) },
        handleRight: { angle: ease(0, 0, 0.2, -20, 0.4, 70, 0.8, -30, 1.3, 0) },
        ...spray.bones,
      },
      slots: { ...looks('laughing', 0.2, 1.4), ...spray.slots },
    }),
    // The bowl can hardly hold its gold.
    '4': together(rocks(1.2, 2, 1.3), {
      bones: {
        heap: { scaleY: wave(1.2, 0.07, { beats: 4, middle: 1.2 }), scaleX: wave(1.2, 0.03, { beats: 4, middle: 1.06 }) },
        light: { angle: sharp(0, 0, 1.2, 30), ...sized(0, 0.9) },
      },
      slots: { ...looks('greedy', 0), light: { alpha: wave(1.2, 0.12, { beats: 2, middle: 0.6 }) } },
    }),
    // The bowl grows, trembles more and more, and bursts.
    '3': together(rocks(2.1, 2, 0.3), {
      bones: {
        whole: {
          x: shake(0.12, 0.5, 6).concat(shake(0.5, bursts, 15).slice(1)),
          scaleX: ease(0, 1, 0.1, 0.9, 0.34, 1.14, 0.46, 1.06, 0.74, 1.3, 0.82, 1.22, bursts, 1.5),
          scaleY: ease(0, 1, 0.1, 0.92, 0.34, 1.1, 0.46, 1.04, 0.74, 1.24, 0.82, 1.3, bursts, 1.42),
          y: ease(0, 0, 0.1, -14, 0.5, 10, bursts, 40),
        },
        heap: { scaleX: ease(0, 1, bursts, 1.1), scaleY: ease(0, 1, 0.34, 1.3, 0.5, 1.2, bursts, 1.7) },
        smile: sized(0, 1, 0.4, 0.6, bursts, 0.5),
        light: { ...sized(0, 0.2, bursts, 1, bursts + 0.2, 1.5, 2, 1), angle: ease(0, 0, 2.1, 90) },
        ring: both(ease(bursts, 0.2, bursts + 0.5, 1.7)),
        star: {
          ...both(sharp(bursts, 0.4, bursts + 0.06, 1.15, bursts + 0.16, 0.9, bursts + 0.22, 0.4)),
          angle: sharp(bursts, -10, bursts + 0.22, 12),
        },
        flash: both(sharp(bursts, 0.3, bursts + 0.07, 1.1, bursts + 0.45, 0.7)),
        ...flood.bones,
      },
      slots: {
        ...fading(solid, sharp(0, 1, bursts + 0.02, 1, bursts + 0.03, 0)),
        eyeLeft: { ...looks('greedy', 0).eyeLeft, alpha: sharp(0, 1, bursts + 0.02, 1, bursts + 0.03, 0) },
        eyeRight: { ...looks('greedy', 0).eyeRight, alpha: sharp(0, 1, bursts + 0.02, 1, bursts + 0.03, 0) },
        light: { alpha: ease(0, 0, 0.5, 0.5, bursts, 1, 1.5, 0.5, 1.9, 0) },
        ring: seen(bursts, bursts + 0.5, { soft: 0.34 }),
        star: seen(bursts, bursts + 0.22, { soft: 0.05 }),
        flash: seen(bursts, bursts + 0.45, { soft: 0.3 }),
        ...flood.slots,
      },
    }),
  },
};
