/*
 * Assembles a victory emblem: two branches grow into a wreath, a plate with ribbon tails unrolls,
 * and a crown lands on top with a flash. One branch is computed leaf by leaf, and the other side
 * reuses its picture in mirror image. The wreath, plate, tails and crown end at their resting
 * values with no fading out, so the last frame is the finished emblem. Paper, flash and gleams are
 * passing extras.
 */
import { line, lines, picture, place } from '#art/draw';
import { sides } from '#art/effects/duel';
import { flare, halo, twinkle } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { confetti, crown, plate, sunburst, tail } from '#art/festive';
import { ink, thing } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The swaying of the tails and the crown fills whatever time is left up to here. The last gleam
 * has a key at 2.15, so the length must stay above that.
 */
const duration = 2.4;
/**
 * Also the height at which the branches are attached: their foot is at (0, 150), which puts the
 * centre of the curve on `root`, where the rays and the ring are. The size of the branch picture
 * is fixed and has to follow if this changes.
 */
const r = 150;

/** A golden branch that bends up to the right from (0,0), around a point that is 150 above. */
const branch = () => {
  // Angle 0 is the foot of the branch. A quarter turn gives (150, -150), the point furthest to the
  // right; negative y is up.
  const at = (angle: number) => [Math.sin(angle) * r, -r + Math.cos(angle) * r] as const;
  // From 0.26 to 2.285 radians, about 15 to 131 degrees. The wreath thus stays open at the bottom,
  // where the plate lies, and at the top, where the crown lands.
  const angles = Array.from({ length: 10 }, (_, i) => 0.26 + i * 0.225);
  const stem = `M${angles.map((angle) => at(angle).join(' ')).join('L')}`;
  // Drawn upright with its stalk at (0,0), so that `place` turns it about the point where it
  // grows.
  const leaf = thing('0,0 0,0 -12,-16 -10,-36 2,-52 2,-52 12,-34 12,-14', '#ffc83a', 3.4) + line('M1 -8L2 -38', '#b8640a', 2.6);
  return (
    lines(stem, [ink, 13], ['#e0981c', 6]) +
    angles
      .map((angle, i) => {
        const [x, y] = at(angle);
        // The turn that makes an upright leaf follow the branch: 90 at the foot, where the branch
        // runs to the right, and 0 a quarter turn later, where it runs up. The pair then spreads
        // by 46 and -40 from this direction.
        const turn = 90 - (angle * 180) / Math.PI;
        // Leaves shrink towards the tip, from 1 down to 0.685 for the tenth pair.
        const scale = 1 - i * 0.035;
        return place(x, y, leaf, { angle: turn + 46, scale }) + place(x, y, leaf, { angle: turn - 40, scale: scale * 0.92 });
      })
      .join('')
  );
};
/**
 * The last pieces start at 0.9 and fly for 1.5, which is exactly `duration`. A later end or longer
 * flight would be cut off.
 */
const paper = shower('paper', {
  things: confetti,
  count: 44,
  from: [0, -40],
  wide: 260,
  start: 0.3,
  end: 0.9,
  flight: 1.5,
  up: 240,
  aside: 300,
  down: 330,
  depth: 6,
  seed: 5,
});

/**
 * The gleams hang on the crown and the title and so move with them. `gleam` serves two places: at
 * 1.61 it jumps 96 aside, while its scale is 0 and nobody can see it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], scale: 2.6, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0, depth: -1 },
  ring: { on: 'root', at: [0, 0], scale: 2, picture: picture(190, 190, halo(92, '#ffe0a8')), glow: true, alpha: 0 },
  right: { on: 'root', at: [0, r], picture: picture(240, 330, branch(), [20, 300]), depth: 1 },
  left: { on: 'root', at: [0, r], like: 'right', angle: 180, mirrored: true, depth: 1 },
  tailLeft: {
    on: 'root',
    at: [-128, 150],
    picture: picture(170, 100, place(0, 0, tail(70, 26, '#c81e1e'), { flip: true }), [110, 50]),
    depth: 2,
  },
  tailRight: { on: 'root', at: [128, 150], picture: picture(170, 100, tail(70, 26, '#c81e1e'), [60, 50]), depth: 2 },
  // The plate on which the words stand.
  title: { on: 'root', at: [0, 144], picture: picture(330, 96, plate(150, 34, sides.right)), depth: 3 },
  crown: { on: 'root', at: [0, -150], picture: picture(170, 130, crown(140)), depth: 4 },
  flash: {
    on: 'root',
    at: [0, -150],
    scale: 1.6,
    picture: picture(240, 240, flare(118, '#ffe0a0', 5, 11)),
    glow: true,
    alpha: 0,
    depth: 5,
  },
  gleam: { on: 'crown', at: [-50, -170], picture: picture(80, 80, twinkle(38)), glow: true, depth: 7 },
  gleamLow: { on: 'title', at: [110, 118], like: 'gleam', glow: true, depth: 7 },
  ...paper.limbs,
});
/**
 * `rest` is the angle at which the branch starts, folded away. With 60 it swings to -9.6 and then
 * to 0, turning about its foot; the other side gets -60.
 */
const grows = (rest: number) => ({ ...both(ease(0, 0.1, 0.24, 1.08, 0.38, 1)), angle: ease(0, rest, 0.3, -rest * 0.16, 0.46, 0) });
/**
 * Each tail starts 110 nearer to the middle, at 18 instead of 128, hidden behind the plate, and
 * slides out from there. The swaying begins at 0.6, when the first list of angles has reached 0,
 * so the two join without a jerk.
 */
const unrolls = (side: number) => ({
  x: ease(0.3, side * -110, 0.5, side * 8, 0.62, 0),
  angle: [...ease(0.3, side * 12, 0.6, 0), ...after(0.6, wave(duration - 0.6, side * 3))],
});

/** The winner in a golden wreath, which stays visible when the animation has ended. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration,
      bones: {
        right: grows(60),
        left: grows(-60),
        title: { scaleX: ease(0.2, 0, 0.38, 1.12, 0.48, 0.97, 0.56, 1), scaleY: ease(0.2, 0.4, 0.38, 1.05, 0.5, 1) },
        tailLeft: unrolls(-1),
        tailRight: unrolls(1),
        crown: {
          y: ease(0, 330, 0.42, 330, 0.66, -12, 0.78, 14, 0.9, 0),
          ...both(ease(0, 1.5, 0.42, 1.5, 0.66, 1, 0.72, 1.1, 0.86, 1)),
          angle: [...ease(0.42, -24, 0.68, 5, 0.84, 0), ...after(0.9, wave(duration - 0.9, 4))],
        },
        flash: both(sharp(0.64, 0.2, 0.7, 1, 1.05, 0.7)),
        ring: both(ease(0.66, 0.5, 1.2, 1.9)),
        rays: { ...both(ease(0.1, 0.2, 0.5, 1.08, 0.8, 1)), angle: sharp(0, 0, duration, 70) },
        gleam: { ...both(ease(0, 0, 0.9, 0, 1.15, 1.1, 1.5, 0, 1.9, 0, 2.15, 0.9, duration, 0)), x: sharp(0, 0, 1.6, 0, 1.61, 96) },
        gleamLow: both(ease(0, 0, 1.3, 0, 1.55, 1.1, 1.9, 0)),
        ...paper.bones,
      },
      slots: {
        rays: { alpha: sharp(0, 0, 0.1, 0, 0.4, 0.4) },
        ring: seen(0.66, 1.2, { soft: 0.4 }),
        flash: seen(0.64, 1.05, { soft: 0.3 }),
        crown: { alpha: sharp(0, 0, 0.42, 0, 0.46, 1) },
        tailLeft: { alpha: sharp(0, 0, 0.3, 0, 0.31, 1) },
        tailRight: { alpha: sharp(0, 0, 0.3, 0, 0.31, 1) },
        ...paper.slots,
      },
    },
  },
} satisfies SkeletonSource;
