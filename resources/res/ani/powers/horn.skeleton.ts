/*
 * Shows a horn that swells, shrinks for a breath and then blows, while six arcs of sound rise from
 * it. The table of waves sets when each arc leaves, and both its motion and its alpha are derived
 * from that time. The blowing lasts from 0.2 to 1.1, and the scale tracks are joined from three
 * pieces whose times must keep rising.
 */
import { lines, picture } from '#art/draw';
import { halo } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import lamps from '../../img/item/lamps.art';

const ink = '#7a1a06';
const arc = 'M-62 18Q0 -40 62 18';
/**
 * The strokes go from wide to narrow, each over the last, which leaves bands of 3.5 on either
 * side.
 */
const sound = picture(170, 90, lines(arc, [ink, 19], ['#ff8a1e', 12], ['#fff0a0', 5]));
/**
 * The arcs leave every 0.15, from 0.2 to 0.95. Each lives for 0.5, so the last is gone at 1.45,
 * just before the clip ends at 1.5.
 */
const waves = [0, 1, 2, 3, 4, 5].map((i) => ({ name: `wave${i}`, at: 0.2 + i * 0.15 }));

/**
 * Only wave0 brings the picture; the others take it through `like`.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ring: { on: 'root', at: [0, -30], scale: 1.6, picture: picture(190, 190, halo(92, '#ffb05a')), glow: true, alpha: 0 },
  ...Object.fromEntries(
    waves.map(({ name }, i) => [
      name,
      { on: 'root', at: [0, -50] as const, ...(i ? {} : { picture: sound }), like: 'wave0', alpha: 0, depth: 1 },
    ]),
  ),
  horn: { on: 'root', at: [0, 10], scale: 1.6, picture: lamps.item_10512, alpha: 0, depth: 2 },
});

/** The horn that calls a boss. It takes a breath and blows, and its sound spreads over the sea. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 1.5,
      bones: {
        horn: {
          scaleX: [
            ...ease(0, 0.3, 0.09, 1.16, 0.16, 0.84),
            ...after(0.2, wave(0.9, 0.05, { beats: 6, middle: 1.12 })),
            ...ease(1.2, 1, 1.42, 0.4),
          ],
          scaleY: [
            ...ease(0, 0.3, 0.09, 1.1, 0.16, 1.16),
            ...after(0.2, wave(0.9, 0.05, { beats: 6, middle: 1.02, lag: 0.5 })),
            ...ease(1.2, 1, 1.42, 0.4),
          ],
          angle: ease(0, 0, 0.16, -16, 0.24, 12, 1.1, 8, 1.42, 0),
        },
        ring: both(ease(0.2, 0.2, 0.66, 1.5)),
        ...Object.fromEntries(waves.map(({ name, at }) => [name, { y: ease(at, 0, at + 0.5, 230), ...both(ease(at, 0.3, at + 0.5, 2)) }])),
      },
      slots: {
        horn: { alpha: sharp(0, 0.6, 0.05, 1, 1.25, 1, 1.42, 0) },
        ring: seen(0.2, 0.66, { soft: 0.35 }),
        ...Object.fromEntries(waves.map(({ name, at }) => [name, seen(at, at + 0.5, { soft: 0.26 })])),
      },
    },
  },
} satisfies SkeletonSource;
