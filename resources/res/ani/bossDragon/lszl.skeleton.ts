/*
 * Shows a dragon's head that breaks out of a storm over a ribbon, once to open a stage and once to
 * close it. Both animations lay three sources of keys over each other: `blown` for hair and
 * whiskers, `gathering` for the storm, and their own keys for neck, jaw, title and lights. The
 * names in `face` supply both the limbs and the slots that fade, so the head comes and goes as
 * one. Keys built from `out` and `again` stand among fixed times such as 1.2 and 1.32; when either
 * moment moves, the times must still ascend.
 */
import { picture, place } from '#art/draw';
import { flare, halo, orb } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { gathering, storm, strikes } from '#art/effects/storm';
import { plate, sunburst, tail } from '#art/festive';
import { look } from '#art/skeletons/dragon/head';
import { dragonParts } from '#art/skeletons/dragon/parts';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp, show, wave } from '#art/skeletons/motion';
import { winking } from '#art/skeletons/shown';
import { fading, layered, shake } from '#art/skeletons/strikes';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** All parts that hang on the dragon's neck. */
const face = ['head', 'mane', 'antlerFar', 'throat', 'jaw', 'beard', 'fangs', 'ear', 'antler', 'eye', 'brow', 'whisker', 'whiskerFar'];
/**
 * The plate comes last in the string and is therefore painted over the inner ends of both tails,
 * which start at 182, inside its 206.
 */
const ribbon = place(182, 5, tail(74, 27, '#0a5a4a')) + place(-182, 5, tail(74, 27, '#0a5a4a'), { flip: true }) + plate(206, 38, '#0f8a6a');
/**
 * A light on the eye sits at the eye's own joint, any other at a fixed point. Alpha 0 hides it
 * until a slot key raises it, so `rays` stays dark in `lcg`, and `ring` and `glare` in `lsb`,
 * where they have no keys.
 */
const light = (on: string, scale: number, drawn: string, depth: number): Limb => ({
  on,
  at: on === 'eye' ? look.joint : [0, -40],
  scale,
  picture: drawn,
  glow: true,
  alpha: 0,
  depth,
});

/**
 * The title hangs on `root`, so it stands still while `whole` shakes. `winking` needs the limb
 * 'eye', which comes in through `face`; `lsb` later switches that slot to 'eyeShut'. There the
 * `eye` entry replaces the one from `fading` completely, which is why it repeats the same alpha
 * keys: change both together.
 */
const skeleton = winking(
  figure({
    root: { at: [0, 0] },
    rays: light('root', 2.8, picture(240, 240, sunburst(118, 16)), 0),
    whole: { on: 'root', at: [0, 0] },
    ...storm('whole'),
    neck: { on: 'whole', at: [-52, -46], angle: -2, scale: 1.3 },
    ...Object.fromEntries(face.map((part) => [part, dragonParts[part] as Limb])),
    // The ribbon on which the words stand.
    title: { on: 'root', at: [0, 128], picture: picture(580, 116, ribbon), depth: 22 },
    ring: light('root', 2.2, picture(190, 190, halo(92, '#c8d8ff')), 21),
    flash: light('root', 2.8, picture(240, 240, flare(118, '#c8d8ff', 5, 11)), 21),
    glare: light('eye', 1, picture(120, 120, orb(58, '#ffd84a')), 16),
  }),
  'eye',
  look,
);

/**
 * The ribbon opens sideways with a small overshoot. The key at `end` holds it open; without it the
 * closing would begin as soon as it had opened. `titled(0.5, 2.06)` is fully open at 0.85 and shut
 * at 2.22, so `end` has to lie after `from + 0.35`.
 */
const titled = (from: number, end: number) => ({
  scaleX: ease(from, 0, from + 0.17, 1.12, from + 0.27, 0.97, from + 0.35, 1, end, 1, end + 0.16, 0),
  y: ease(from, 44, from + 0.17, -6, from + 0.32, 0),
});
/**
 * Different beats and lags keep the hair, beard and two whiskers from swinging in step. It must
 * get the same length as the animation it is laid under. It leaves neck and jaw alone, because the
 * animations set their own keys there.
 */
const blown = (duration: number) => ({
  duration,
  bones: {
    mane: { angle: wave(duration, 4, { beats: 3 }), scaleX: wave(duration, 0.04, { beats: 4, middle: 1 }) },
    whisker: { angle: wave(duration, 9, { beats: 3 }) },
    whiskerFar: { angle: wave(duration, 9, { beats: 3, lag: 0.3 }) },
    beard: { angle: wave(duration, 6, { beats: 3, lag: 0.2 }) },
  },
});
/** When the dragon breaks out of the storm, and when it roars again, in seconds. */
const [out, again] = [0.34, 1.46];

/** The beginning of the thunder dragon's last stage (`lcg`), and its end (`lsb`). */
export default {
  ...skeleton,
  animations: {
    lcg: layered(blown(2.4), gathering(2.02), {
      bones: {
        whole: { x: shake(out, out + 0.5, 10) },
        neck: {
          ...both([
            ...ease(0.14, 0.1, out, 1.22, out + 0.14, 0.96, out + 0.26, 1.02, again - 0.26, 1),
            ...ease(again - 0.14, 0.92, again, 1.14, 1.7, 1.02, 2, 1, 2.1, 0.88, 2.4, 2.3),
          ]),
          y: ease(0.14, -90, out, 30, out + 0.16, -6, out + 0.28, 0, 1.2, 0, 1.32, -16, again, 14, 1.7, 0),
          angle: ease(0.14, -24, out, 9, out + 0.3, 0, 1.2, 0, 1.32, -8, again, 8, 1.8, 0),
        },
        jaw: { angle: ease(0.2, 0, out, -26, 0.86, -22, 1.04, 0, 1.3, 0, again, -28, 1.86, -22, 2, -6, 2.2, -30) },
        title: titled(0.5, 2.06),
        flash: both(sharp(out - 0.04, 0.3, out + 0.04, 1.1, out + 0.5, 0.7)),
        ring: both(ease(out, 0.3, out + 0.55, 2)),
        glare: both(ease(out, 0.2, out + 0.2, 0.8, 1.2, 0.5, again, 1, 2, 0.6)),
      },
      slots: {
        ...fading(face, sharp(0, 0, 0.14, 0, 0.2, 1, 2.27, 1, 2.36, 0)),
        bolt0: strikes(0.18, 1.36),
        bolt1: strikes(0.3, 1.5),
        bolt2: strikes(0.06, 1.42),
        flash: seen(out - 0.04, out + 0.5, { soft: 0.36 }),
        ring: seen(out, out + 0.55, { soft: 0.36 }),
        glare: { alpha: sharp(0, 0, out, 0, out + 0.1, 0.5, 2.1, 0.5, 2.2, 0) },
      },
    }),
    // The dragon rises once more, closes its eyes and sinks back into the storm, which clears.
    lsb: layered(blown(1.95), gathering(1.5), {
      bones: {
        neck: {
          ...both(ease(0.06, 0.3, 0.26, 1.1, 0.36, 1, 0.84, 1, 1.36, 0.34)),
          y: ease(0.06, -60, 0.26, 20, 0.36, 0, 0.55, 26, 0.76, 10, 1.36, -96),
          angle: ease(0.36, 0, 0.55, 14, 0.8, 4, 1.36, -40),
        },
        jaw: { angle: ease(0.3, 0, 0.52, -24, 0.8, -6, 1.1, 0) },
        title: titled(0.3, 1.76),
        rays: { ...both(ease(1, 0.3, 1.4, 1.05, 1.95, 0.9)), angle: sharp(0, 0, 1.95, 50) },
        flash: both(sharp(0.48, 0.2, 0.54, 0.8, 0.9, 0.6)),
      },
      slots: {
        ...fading(face, sharp(0, 0, 0.08, 0, 0.16, 1, 1.12, 1, 1.34, 0)),
        eye: { alpha: sharp(0, 0, 0.08, 0, 0.16, 1, 1.12, 1, 1.34, 0), picture: show(0, 'eye', 0.62, 'eyeShut') },
        bolt2: strikes(0.46),
        flash: seen(0.48, 0.9, { soft: 0.3 }),
        rays: { alpha: sharp(0, 0, 1, 0, 1.3, 0.9, 1.7, 0.8, 1.93, 0) },
      },
    }),
  },
} satisfies SkeletonSource;
