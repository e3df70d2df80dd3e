/*
 * Plays two sword strokes, a trail of light, bursts at the hits and a last ring within 1.5
 * seconds. Sword and trail hang on `side`, which is mirrored between the strokes, so one set of
 * angles serves both directions. Star, flash and ring hang on `root` and are not mirrored. Most
 * keys are counted from the two hit times, so a new hit time moves its effects along.
 */
import { glow, picture, place, polygon, shape } from '#art/draw';
import { crack, flare, halo, orb, twinkle } from '#art/effects/light';
import { scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { spiritSword } from '#art/spiritSword';
import type { Key, SkeletonSource } from '#engine/animation/SkeletonSource';

const duration = 1.5;
/** When each of the two strokes hits, in seconds. The second one comes from the other side. */
const hits = [0.36, 0.66] as const;
/**
 * The mirroring and the sword's jump back to its raised angle happen here, so nothing on `side`
 * may be visible. The sword's alpha is 0 from 0.48 to 0.5, and the first trail ends at 0.36 + 0.14
 * = 0.5.
 */
const change = 0.5;
const [first, second] = hits;
/**
 * Sword and trail share this point. Moving only one of them would tear the light away from the
 * blade.
 */
const grip = [132, 116] as const;
const long = 262;
/** Light is soft, so its picture is drawn smaller by this factor. */
const soft = 1.7;

/** The light that a stroke leaves in the air: a curved blade around the sword's handle. */
const sickle = polygon([
  ...Array.from({ length: 17 }, (_, i) => round(i, 1.02)),
  ...Array.from({ length: 17 }, (_, i) => round(16 - i, 1.02 - 0.34 * Math.sin(((16 - i) / 16) * Math.PI) ** 0.8)),
]);
/**
 * This has to stay a function declaration, because `sickle` calls it further up. `long` and `soft`
 * must be set before `sickle` for the same reason. The outer edge has reach 1.02, and the inner
 * one dips to 0.68 at step 8 and meets it again at both ends, which gives pointed tips.
 */
function round(i: number, reach: number): [number, number] {
  // Angles count from straight up, positive to the left: step 0 is at 118 degrees and step 16 at
  // -19.6.
  const turn = ((118 - i * 8.6) * Math.PI) / 180;
  // The limb's scale multiplies by `soft` again. The drawn radius is 262 * 1.02 / 1.7, about 157,
  // which fits into half of the 330 wide picture.
  return [(-Math.sin(turn) * long * reach) / soft, (-Math.cos(turn) * long * reach) / soft];
}

/**
 * End plus flight is 0.76 + 0.7 = 1.46, just below the duration.
 */
const stolen = scatter('point', {
  things: [picture(60, 60, orb(28, '#ffc83a')), picture(50, 50, twinkle(23, '#ffe07a'))],
  count: 18,
  start: first,
  end: second + 0.1,
  flight: 0.7,
  reach: 230,
  sink: -130,
  size: 1.05,
  glow: true,
  depth: 5,
  seed: 4,
});

/** The angle of the sword: it is raised, drawn back, goes through the beast and swings on. */
const stroke = (start: number, hit: number) => ease(start, -40, hit - 0.09, -60, hit + 0.02, 74, hit + 0.1, 104, hit + 0.13, 108);
/**
 * Joins the keys for both hits into one flat list. Times must keep rising, so the last key of the
 * first hit has to come before the first key of the second: for the trail, 0.5 before 0.62.
 */
const each = (keys: (hit: number) => number[]) => hits.flatMap(keys);

/** A spirit sword strikes a beast twice, crosswise, and the beast loses strength. */
export default {
  ...figure({
    root: { at: [0, 0] },
    side: { on: 'root', at: [0, 0] },
    ring: { on: 'root', at: [0, 0], scale: 1.7, picture: picture(190, 190, halo(92, '#7af0e0', 0.16)), glow: true, alpha: 0 },
    trail: {
      on: 'side',
      at: grip,
      picture: picture(330, 330, shape(sickle, glow('#ffffff', '#c8fffa 60%', '#3ad8d0'))),
      scale: soft,
      glow: true,
      alpha: 0,
      depth: 2,
    },
    sword: { on: 'side', at: grip, picture: picture(170, 270, place(0, -92, spiritSword), [85, 222]), scale: 1.24, alpha: 0, depth: 3 },
    star: { on: 'root', at: [0, 0], picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 4 },
    flash: { on: 'root', at: [0, 0], scale: 1.5, picture: picture(240, 240, flare(118, '#7af0e0', 3, 11)), glow: true, alpha: 0, depth: 4 },
    ...stolen.limbs,
  }),
  animations: {
    animation: {
      duration,
      bones: {
        side: {
          scaleX: [
            [0, 1, 'step'],
            [change, -1, 'step'],
          ] satisfies Key[],
        },
        sword: {
          angle: [...stroke(0.1, first), ...stroke(change, second)],
          ...both(ease(0, 0.3, 0.12, 1.1, 0.2, 1, change, 1, change + 0.001, 1, 1, 1)),
        },
        trail: both(sharp(0, 1, ...each((hit) => [hit, 0.96, hit + 0.14, 1.06]))),
        star: {
          ...both(sharp(...each((hit) => [hit, 0.3, hit + 0.05, 1.1, hit + 0.13, 0.8]))),
          angle: sharp(...each((hit) => [hit, hit === first ? -8 : 30, hit + 0.13, hit === first ? 10 : 50])),
        },
        flash: both(sharp(...each((hit) => [hit, 0.4, hit + 0.06, 1.1, hit + 0.2, 0.8]))),
        ring: both(ease(second, 0.2, second + 0.45, 1.5)),
        ...stolen.bones,
      },
      slots: {
        sword: {
          alpha: sharp(0, 0, 0.08, 1, first + 0.08, 1, change - 0.02, 0, change, 0, change + 0.02, 1, second + 0.08, 1, second + 0.2, 0),
        },
        trail: { alpha: sharp(0, 0, ...each((hit) => [hit - 0.04, 0, hit - 0.01, 1, hit + 0.05, 0.9, hit + 0.14, 0])) },
        star: { alpha: sharp(0, 0, ...each((hit) => [hit - 0.001, 0, hit, 1, hit + 0.08, 1, hit + 0.14, 0])) },
        flash: { alpha: sharp(0, 0, ...each((hit) => [hit - 0.001, 0, hit, 1, hit + 0.14, 0])) },
        ring: { alpha: sharp(0, 0, second, 0, second + 0.01, 1, second + 0.45, 0) },
        ...stolen.slots,
      },
    },
  },
} satisfies SkeletonSource;
