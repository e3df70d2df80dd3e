/*
 * Plays an emblem's entrance as four animations that are meant to follow one another. Each takes
 * over the pose the one before it left: the rays end the first at angle 50 and alpha 0.9 and start
 * the second there, and `whole` goes from 1 to 0.7, then from 0.7 to 0.24. Change an end value and
 * the next start value has to change with it. The last animation hides the emblem and leaves light
 * and sparks in its place.
 */
import { contestEmblem } from '#art/contestEmblem';
import { down, oval, picture } from '#art/draw';
import { flare, halo, twinkle } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The drops belong to the leap: they start at 0.5, just after the fish at 0.48, and the last is
 * done at 1.26. The picture is 8 wider than the drop itself, so the dark rim of 2.6 on either side
 * is not cut off.
 */
const drops = scatter('drop', {
  things: [12, 8].map((r) =>
    picture(2 * r + 8, 2 * r + 8, oval(0, 0, r + 2.6, r + 2.6, '#0b2f6b') + oval(0, 0, r, r, down('#ffffff', '#6fd0ff'))),
  ),
  count: 14,
  start: 0.5,
  end: 0.56,
  flight: 0.7,
  reach: 210,
  within: [-64, 64],
  sink: 150,
  from: [0, 50],
  depth: 5,
  seed: 4,
});
/**
 * These fly in `lands` alone. Their flight of 0.6 fits into its 0.8.
 */
const sparks = scatter('spark', {
  things: [picture(60, 60, twinkle(28))],
  count: 12,
  flight: 0.6,
  reach: 180,
  glow: true,
  depth: 9,
  seed: 6,
});
/**
 * Names of the limbs that `lands` must not switch off. It is taken from the limbs themselves, so a
 * change of `count` needs no second edit.
 */
const still = Object.keys({ ...drops.limbs, ...sparks.limbs });

/**
 * The bones addressed below as `medal`, `fish`, `crown`, `whole` and so on come from
 * `contestEmblem`, so renaming one there silently detaches its tracks here. Unlike ring and flash,
 * `rays` has no resting alpha of 0. Each animation therefore has to set its alpha: two fade it in
 * or out, and the other two hide it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], scale: 2.6, picture: picture(200, 200, sunburst(98, 14)), glow: true },
  ...contestEmblem,
  ring: { on: 'root', at: [0, 0], scale: 1.6, picture: picture(190, 190, halo(92, '#ffe4b0')), glow: true, alpha: 0, depth: 8 },
  flash: { on: 'root', at: [0, 0], scale: 1.7, picture: picture(240, 240, flare(118, '#ffd8a0', 5, 11)), glow: true, alpha: 0, depth: 8 },
  ...drops.limbs,
  ...sparks.limbs,
});

/**
 * The wave is made for the length `to` - `from` and then moved to begin at `from`. The beat
 * quickens from one animation to the next: 0.43 s while appearing, 0.35 s while opening and 0.3 s
 * in flight. The fin swings less than the tail and lags behind it.
 */
const swims = (from: number, to: number, beats: number) => ({
  tail: { angle: after(from, wave(to - from, 15, { beats })) },
  fin: { angle: after(from, wave(to - from, 12, { beats, lag: 0.2 })) },
});

/** When the tridents cross, when the king jumps out of the water, and when his crown lands on him, in seconds. */
const [clash, leap, crowned] = [0.36, 0.48, 1.12];
/**
 * The named times are mixed with fixed ones, and keys must stay in order: `clash` has to come
 * after 0.28, `leap` before 0.7 and `crowned` after 1.04. The tridents overshoot by 14 and spring
 * back while the medal gives way to 0.94. The crown falls at full speed into its landing, then
 * bounces to 34 and 9, and the fish dips by 12 under it. The events use the same constants, so
 * whatever listens to them keeps in step.
 */
const appears: AnimationSource = {
  duration: 2.2,
  bones: {
    rays: { ...both(ease(0.1, 0.2, 0.5, 1.06, 0.8, 1)), angle: sharp(0, 0, 2.2, 50) },
    medal: both(ease(0, 0, 0.16, 1.14, 0.28, 0.95, clash, 1, clash + 0.05, 0.94, clash + 0.18, 1.03, clash + 0.3, 1)),
    left: {
      x: ease(0.08, -620, clash, 14, clash + 0.1, -8, clash + 0.2, 0),
      y: ease(0.08, -560, clash, 12, clash + 0.1, -6, clash + 0.2, 0),
    },
    right: {
      x: ease(0.08, 620, clash, -14, clash + 0.1, 8, clash + 0.2, 0),
      y: ease(0.08, -560, clash, 12, clash + 0.1, -6, clash + 0.2, 0),
    },
    fish: {
      y: ease(leap, -190, 0.74, 96, 0.98, -12, 1.08, 0, crowned + 0.04, -12, crowned + 0.2, 3, crowned + 0.32, 0),
      x: ease(leap, -50, 0.74, -14, 0.98, 0),
      angle: ease(leap, 66, 0.74, 14, 0.98, -13, 1.12, 0),
      scaleX: ease(leap, 0.7, 0.7, 0.96, 0.98, 1.08, 1.08, 1),
      scaleY: ease(leap, 0.8, 0.7, 1.06, 0.98, 0.9, 1.08, 1, crowned + 0.04, 0.9, crowned + 0.2, 1.03, crowned + 0.32, 1),
    },
    ...swims(leap, 2.2, 4),
    crown: {
      y: [...ease(0.84, 260), ...sharp(crowned, 0), ...ease(crowned + 0.13, 34, crowned + 0.26, 0, crowned + 0.33, 9, crowned + 0.4, 0)],
      angle: ease(0.84, 50, crowned, -6, crowned + 0.13, 12, crowned + 0.26, 0),
    },
    title: { scaleX: ease(0.94, 0.1, 1.16, 1.1, 1.28, 0.97, 1.38, 1), y: ease(0.94, 40, 1.16, -6, 1.3, 0) },
    endLeft: { scaleX: ease(1.06, 0.1, 1.28, 1.15, 1.42, 1), angle: ease(1.06, -16, 1.34, 7, 1.52, 0) },
    endRight: { scaleX: ease(1.06, 0.1, 1.28, 1.15, 1.42, 1), angle: ease(1.06, 16, 1.34, -7, 1.52, 0) },
    ring: both(ease(clash, 0.3, clash + 0.45, 1.6)),
    flash: both(sharp(clash - 0.02, 0.3, clash + 0.05, 1, clash + 0.3, 0.7)),
    ...drops.bones,
  },
  slots: {
    rays: { alpha: sharp(0, 0, 0.1, 0, 0.34, 0.9) },
    ...Object.fromEntries(['left', 'right'].map((name) => [name, { alpha: sharp(0, 0, 0.08, 0, 0.1, 1) }])),
    ...Object.fromEntries(['tail', 'back', 'body', 'eye', 'fin'].map((name) => [name, { alpha: sharp(0, 0, leap, 0, leap + 0.06, 1) }])),
    crown: { alpha: sharp(0, 0, 0.84, 0, 0.9, 1) },
    title: { alpha: sharp(0, 0, 0.94, 0, 0.98, 1) },
    ...Object.fromEntries(['endLeft', 'endRight'].map((name) => [name, { alpha: sharp(0, 0, 1.06, 0, 1.1, 1) }])),
    ring: seen(clash, clash + 0.45, { soft: 0.3 }),
    flash: seen(clash - 0.02, clash + 0.3, { soft: 0.24 }),
    ...drops.slots,
  },
  events: [
    [clash, 'clash'],
    [leap, 'leap'],
    [crowned, 'crown'],
  ],
};

/**
 * One key at time 0 is enough to keep a slot dark for the whole animation.
 */
const gone = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, { alpha: sharp(0, 0) }]));
/**
 * Shared by `opens`, where these slots fade out by 0.24 as the title's width reaches 0, and by
 * `flies`, which has to keep them hidden.
 */
const ribbons = ['title', 'endLeft', 'endRight'];
/** The ribbon and the tridents disappear, and the medal crouches for its flight. */
const opens: AnimationSource = {
  duration: 0.7,
  bones: {
    rays: { ...both(ease(0, 1, 0.3, 1.2, 0.6, 0.4)), angle: sharp(0, 50, 0.7, 90) },
    title: { scaleX: ease(0, 1, 0.08, 1.08, 0.24, 0), y: ease(0.08, 0, 0.24, 40) },
    left: { x: ease(0, 0, 0.14, 26, 0.42, -560), y: ease(0, 0, 0.14, 22, 0.42, 520), angle: ease(0.14, 0, 0.42, 40) },
    right: { x: ease(0, 0, 0.14, -26, 0.42, 560), y: ease(0, 0, 0.14, 22, 0.42, 520), angle: ease(0.14, 0, 0.42, -40) },
    whole: both(ease(0.1, 1, 0.3, 1.16, 0.52, 0.66, 0.62, 0.74, 0.7, 0.7)),
    ...swims(0, 0.7, 2),
    ring: both(ease(0.3, 0.3, 0.7, 1.7)),
  },
  slots: {
    rays: { alpha: sharp(0, 0.9, 0.3, 1, 0.6, 0) },
    ...Object.fromEntries(ribbons.map((name) => [name, { alpha: sharp(0, 1, 0.18, 1, 0.24, 0) }])),
    ...Object.fromEntries(['left', 'right'].map((name) => [name, { alpha: sharp(0, 1, 0.36, 1, 0.42, 0) }])),
    ring: seen(0.3, 0.7, { soft: 0.3 }),
  },
};
/** On its way to the button, the emblem shrinks to the button's size. The game makes it 1.3 times larger there. */
const flies: AnimationSource = {
  duration: 0.9,
  bones: {
    whole: { ...both(ease(0, 0.7, 0.14, 0.76, 0.9, 0.24)), angle: ease(0, 0, 0.14, -14, 0.6, 12, 0.9, 0) },
    ...swims(0, 0.9, 3),
  },
  slots: gone(['rays', 'left', 'right', ...ribbons]),
};
/**
 * Order matters in the slots: `gone` also covers flash and ring, and their own tracks come later
 * in the object and replace it. The list is read from the finished skeleton, so parts added to the
 * emblem are hidden here without further work.
 */
const lands: AnimationSource = {
  duration: 0.8,
  bones: {
    flash: { ...both(sharp(0, 0.2, 0.07, 0.62, 0.36, 0.4)), angle: sharp(0, 0, 0.36, 24) },
    ring: both(ease(0.02, 0.2, 0.5, 0.95)),
    ...sparks.bones,
  },
  slots: {
    ...gone(skeleton.slots.map(({ name }) => name).filter((name) => !still.includes(name))),
    flash: seen(0, 0.36, { soft: 0.28 }),
    ring: seen(0.02, 0.5, { soft: 0.34 }),
    ...sparks.slots,
  },
};

/** The fishing kings' contest begins: its emblem appears, opens, flies to the contest's button and lands there. */
export default { ...skeleton, animations: { appears, opens, flies, lands } } satisfies SkeletonSource;
