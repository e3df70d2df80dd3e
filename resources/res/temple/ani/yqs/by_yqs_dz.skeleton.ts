/*
 * Makes one animation for each of the tree's tokens, all on the same skeleton. `falls` turns a
 * token's rank into its timeline: the motion is the same apart from the side it comes from, while
 * the light grows with the rank. Animations are named from 1, but ranks count from 0, so animation
 * `2` shows the picture `token1`. Rank 0 uses the picture `token` that the skeleton already has.
 * The event `lands` fires when the token first touches the ground.
 */
import { picture } from '#art/draw';
import { flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { treeTokens } from '#art/treeTokens';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * `number` and `gleam` hang on the token and follow its fall and its turns. The ring and the flash
 * hang on the root, so they stay upright at the landing place.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ring: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#fff0c0')), glow: true, alpha: 0 },
  token: { on: 'root', at: [0, 0], picture: treeTokens[0], depth: 1 },
  /** The token's value is shown on this bone, and turns with the token. */
  number: { on: 'token', at: [0, 0] },
  flash: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#fff0c0', 5, 11)), glow: true, alpha: 0, depth: 2 },
  gleam: { on: 'token', at: [24, -30], picture: picture(70, 70, twinkle(32)), glow: true, alpha: 0, depth: 2 },
});

/**
 * The moments of the first landing, the second landing and the rest. They are mixed with fixed
 * times in the key lists, which must stay in rising order: `land` has to lie between 0.34 and
 * 0.48, `again` between 0.6 and 0.73, and `rest` after 0.73.
 */
const [land, again, rest] = [0.42, 0.66, 0.8];
/** The token turns over while it falls out of the tree, and bounces once. The more valuable it is, the brighter it shines. */
const falls = (rank: number): AnimationSource => {
  // Rank 0 gives 0.45 and rank 3 gives 1.11, so the ring grows to about 0.59 or 1.44. Odd ranks
  // start at x 36 and even ones at -36, with the opposite tilt as well. The two dips of `scaleX`
  // to 0.1 show the token edge-on as it turns over, and the stretch and squash around `land` and
  // `again` give it weight.
  const bright = 0.45 + rank * 0.22;
  return {
    duration: 1.1,
    bones: {
      token: {
        y: [
          [0, 330],
          [0.1, 312],
          [0.2, 258],
          [0.3, 164],
          [land, 0],
          [0.48, 40],
          [0.54, 52],
          [0.6, 40],
          [again, 0],
          [0.73, 9],
          [rest, 0],
        ],
        x: ease(0, rank % 2 ? 36 : -36, again, 0),
        angle: ease(0, rank % 2 ? 40 : -40, land, 6, again, -4, rest, 0),
        scaleX: sharp(
          0,
          0.9,
          0.08,
          0.1,
          0.16,
          0.95,
          0.24,
          0.1,
          0.32,
          0.95,
          land - 0.02,
          1,
          land + 0.02,
          1.16,
          0.5,
          0.96,
          again - 0.02,
          1,
          again + 0.02,
          1.08,
          rest,
          1,
        ),
        scaleY: sharp(0, 1, land - 0.02, 1.06, land + 0.02, 0.8, 0.5, 1.06, again - 0.02, 1, again + 0.02, 0.92, rest, 1),
      },
      ring: both(ease(land, 0.3, land + 0.4, bright * 1.3)),
      flash: both(sharp(land - 0.02, 0.2, land + 0.05, bright, land + 0.3, bright * 0.7)),
      gleam: { ...both(ease(0.7, 0, 0.84, 0.7 + rank * 0.15, 1.06, 0)), angle: sharp(0.7, 0, 1.06, 60) },
    },
    slots: {
      token: { alpha: sharp(0, 0, 0.05, 1), picture: [[0, rank ? `token${rank}` : 'token']] },
      ring: seen(land, land + 0.4, { soft: 0.3 }),
      flash: seen(land - 0.02, land + 0.3, { soft: 0.24 }),
      gleam: { alpha: sharp(0, 1) },
    },
    events: [[land, 'lands']],
  };
};

/** A bronze, silver, gold or diamond token that has been shaken out of the money tree. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...Object.fromEntries(treeTokens.slice(1).map((token, i) => [`token${i + 1}`, token])) },
  animations: Object.fromEntries(treeTokens.map((_, rank) => [`${rank + 1}`, falls(rank)])),
} satisfies SkeletonSource;
