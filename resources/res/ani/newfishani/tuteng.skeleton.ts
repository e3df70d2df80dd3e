/*
 * Builds a totem that sways in one animation and bursts into coins in the other. Each head hangs
 * on the one below, so a tilt of the lowest carries the two above. The same function gives the
 * sway of both animations, and the burst joins its own tracks to a slower sway. The coins give
 * limbs to the figure, and bones and slots to the burst alone.
 */
import { picture } from '#art/draw';
import { coins, sunburst } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, sharp, sized, together, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { fades } from '#art/skeletons/shown';
import { grim, merry, smug } from '#art/skeletons/totem';

/**
 * The coins start at 0.5, as the pile springs from 0.8 of its height at 0.42 to 1.12 at 0.52. The
 * last one leaves at 0.85 and flies for 1, so it is done at 1.85, before the end at 1.95.
 */
const gold = shower('coin', {
  things: coins,
  count: 36,
  from: [0, 10],
  wide: 90,
  start: 0.5,
  end: 0.85,
  flight: 1,
  up: 330,
  aside: 400,
  down: 260,
  depth: 10,
  seed: 7,
});

/** The point where each head stands on the one below. */
const foot = [0, 46] as const;

/**
 * The heads are 96 apart, and their places are not offsets from the head below: smug is at -192,
 * not at another -96. The light hangs on the root, so the shaking of the pile doesn't move it.
 */
const totem = figure({
  root: { at: [0, 0] },
  light: { on: 'root', at: [0, 0], scale: 2, picture: picture(280, 280, sunburst(140, 12)), depth: -1, glow: true, alpha: 0 },
  whole: { on: 'root', at: [0, 142], scale: 0.82 },
  grim: { on: 'whole', at: 0, picture: cut(grim, foot), depth: 1 },
  merry: { on: 'grim', at: [0, -96], picture: cut(merry, foot), depth: 2 },
  smug: { on: 'merry', at: [0, -192], picture: cut(smug, foot), depth: 3 },
  ...gold.limbs,
});

/**
 * The tilt grows from 4 through 6 to 9 and its lag from 0 to 0.28, so the sway runs up the pile.
 * Tilts have half the beats of the bounces: 4 beats give two tilts. Keep beats even, or the tilt
 * ends on half a wave. The top head moves 3 around a middle of 3, so it stays between 0 and 6 and
 * doesn't sink into the one below.
 */
const wobbles = (duration: number, beats: number) => ({
  duration,
  bones: {
    whole: { y: wave(duration, 7, { beats, lag: 0.2 }), x: wave(duration, 5, { beats: beats / 2 }) },
    grim: { angle: wave(duration, 4, { beats: beats / 2 }), scaleY: wave(duration, 0.03, { beats, middle: 1 }) },
    merry: { angle: wave(duration, 6, { beats: beats / 2, lag: 0.14 }), scaleY: wave(duration, 0.04, { beats, lag: 0.2, middle: 1 }) },
    smug: { angle: wave(duration, 9, { beats: beats / 2, lag: 0.28 }), y: wave(duration, 3, { beats, lag: 0.4, middle: 3 }) },
  },
});

/** Three carved heads that dance on top of each other. */
export default {
  ...totem,
  animations: {
    run: wobbles(2.4, 4),
    // The heads shake and burst apart, and the gold inside flies out.
    'die+baojinbi': together(wobbles(1.95, 2), {
      bones: {
        whole: {
          x: sharp(0, 0, 0.06, 12, 0.12, -12, 0.18, 14, 0.24, -14, 0.3, 14, 0.36, -12, 0.42, 0),
          y: ease(0, 0, 0.42, -8, 0.56, 20),
          scaleY: ease(0, 1, 0.42, 0.8, 0.52, 1.12, 0.8, 1),
        },
        grim: { angle: ease(0.45, 0, 1.5, 24), y: ease(0.45, 0, 0.8, -40, 1.95, -120) },
        merry: { angle: ease(0.45, 0, 1.9, -250), x: ease(0.45, 0, 1.9, 190), y: [...ease(0.45, 0, 0.9, 150), ...ease(1.9, -80)] },
        smug: { angle: ease(0.45, 0, 1.9, 520), x: ease(0.45, 0, 1.9, -330), y: [...ease(0.45, 0, 0.95, 210), ...ease(1.9, 60)] },
        light: { ...sized(0.4, 0.2, 0.8, 1.3, 1.95, 1.1), angle: ease(0.4, 0, 1.95, 90) },
        ...gold.bones,
      },
      slots: { ...fades(totem.slots, 1.3, 1, 1.8, 0), light: { alpha: ease(0.4, 0, 0.56, 1, 1.3, 0.8, 1.9, 0) }, ...gold.slots },
    }),
  },
};
