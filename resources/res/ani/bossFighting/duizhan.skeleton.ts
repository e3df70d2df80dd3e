/*
 * Plays one of three scenes around the same collision of two shields. `shields` makes the common
 * layer of shields, title, lights and sparks for a given length, and `together` adds what is
 * special to the scene: a coin with flying coins, crossed swords, or a pair of scales. One
 * skeleton holds the limbs of all three, and the centrepieces start at alpha 0, so those that a
 * scene doesn't key remain hidden. The common layer has no keys for these centrepieces, which
 * keeps the two layers from competing for them.
 */
import { picture, resized } from '#art/draw';
import { coinPictures, goldCoin } from '#art/effects/coin';
import { beam, pan, post, ribbon, shield, sides, sword } from '#art/effects/duel';
import { crack, flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { toss } from '#art/effects/toss';
import { sunburst } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, together } from '#art/skeletons/motion';
import { fading } from '#art/skeletons/strikes';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/** The moment when the shields meet, in seconds. */
const meet = 0.24;
/**
 * The last coins start at 0.9 and fly for 1.2, until 2.1. That is the moment when `shields(2.4)`
 * begins its closing jump, so a longer flight would run into it.
 */
const coins = toss('coin', {
  count: 26,
  start: 0.3,
  end: 0.9,
  flight: 1.2,
  up: 300,
  aside: 330,
  down: 60,
  from: [0, 30],
  depth: 4,
  seed: 4,
});
/**
 * These belong to the collision: they start at `meet`, from the point where the rays and the ring
 * are centred. Their bones and slots are in `shields`, so they fly in all three scenes.
 */
const sparks = scatter('spark', {
  things: [picture(60, 60, twinkle(28)), picture(60, 60, twinkle(26, '#8ad0ff')), picture(60, 60, twinkle(26, '#ff9a8a'))],
  count: 18,
  start: meet,
  flight: 0.7,
  reach: 330,
  from: [0, -30],
  glow: true,
  depth: 7,
  seed: 5,
});

/**
 * Shields, centrepieces and title hang on `whole` and vanish with it when it shrinks; the lights
 * on `root` need their own fading. The pans hang on the beam and the beam on the post, so each pan
 * takes the opposite angle to stay level: 17 for the beam and -17 for the pan add up to 0. The
 * beam and pans also grow with the post.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -30], scale: 2.6, picture: picture(240, 240, sunburst(118, 16)), glow: true, alpha: 0, depth: -2 },
  ring: { on: 'root', at: [0, -30], scale: 2, picture: picture(190, 190, halo(92, '#ffe0d0')), glow: true, alpha: 0, depth: -1 },
  whole: { on: 'root', at: [0, 0], scale: 1.28 },
  swordLeft: { on: 'whole', at: [0, -52], picture: cut(sword), angle: 42, scale: 1.24, alpha: 0, depth: 3 },
  swordRight: { on: 'whole', at: [0, -52], like: 'swordLeft', angle: -42, scale: 1.24, alpha: 0, depth: 3.1 },
  left: { on: 'whole', at: [-118, -36], picture: cut(shield('left')), scale: 1.12, depth: 1 },
  right: { on: 'whole', at: [118, -36], picture: cut(shield('right')), scale: 1.12, depth: 1 },
  coin: { on: 'whole', at: [0, -46], picture: resized(picture(60, 60, goldCoin(0)), 2.9), alpha: 0, depth: 2 },
  post: { on: 'whole', at: [0, -30], picture: cut(post), scale: 1.16, alpha: 0, depth: 2 },
  beam: { on: 'post', at: [0, -140], picture: cut(beam), alpha: 0, depth: 2.2 },
  panLeft: { on: 'beam', at: [-120, -142], picture: cut(pan(sides.left)), alpha: 0, depth: 2.1 },
  panRight: { on: 'beam', at: [120, -142], picture: cut(pan(sides.right)), alpha: 0, depth: 2.1 },
  // The ribbon on which the words stand.
  title: { on: 'whole', at: [0, 112], picture: picture(530, 120, ribbon(190, 37)), depth: 5 },
  star: { on: 'root', at: [0, -40], scale: 1.3, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 6.5 },
  flash: { on: 'root', at: [0, -40], scale: 2.4, picture: picture(240, 240, flare(118, '#ffc0a0', 5, 11)), glow: true, alpha: 0, depth: 7 },
  ...coins.limbs,
  ...sparks.limbs,
});

/** The shields collide and bounce back. At the end everything disappears with a jump. */
const shields = (duration: number): AnimationSource => {
  // Closing takes the last 0.3 seconds: a length of 2 gives 1.7. Until then `whole` holds its
  // size, then it swells to 1.09 and drops to 0.
  const end = duration - 0.3;
  // The equal values at `meet - 0.02` and `meet + 0.03` press the shields together for 0.05
  // seconds before they recoil. The left one goes from -620 to 34, back to -26 and to rest at 0.
  const comes = (side: number) => ({
    x: ease(0, side * 620, meet - 0.02, side * -34, meet + 0.03, side * -34, meet + 0.2, side * 26, meet + 0.34, 0),
    angle: ease(0, side * -16, meet, side * 7, meet + 0.2, side * -6, meet + 0.36, 0),
  });
  // `title` has no alpha of 0 in the skeleton; a width of 0 in its first key is what hides it
  // until `meet + 0.08`.
  return {
    duration,
    bones: {
      left: comes(-1),
      right: comes(1),
      whole: both(ease(0, 1, end, 1, end + 0.1, 1.09, duration, 0)),
      title: {
        scaleX: ease(meet + 0.08, 0, meet + 0.24, 1.12, meet + 0.34, 0.97, meet + 0.42, 1),
        y: ease(meet + 0.08, 40, meet + 0.24, -6, meet + 0.4, 0),
      },
      rays: { ...both(ease(meet, 0.2, meet + 0.3, 1.08, end, 1, duration, 0.3)), angle: sharp(0, 0, duration, 70) },
      ring: both(ease(meet, 0.3, meet + 0.5, 1.9)),
      star: {
        ...both(sharp(meet - 0.02, 0.3, meet + 0.04, 1.2, meet + 0.14, 0.95, meet + 0.2, 0.4)),
        angle: sharp(meet, -8, meet + 0.2, 12),
      },
      flash: both(sharp(meet - 0.02, 0.3, meet + 0.05, 1.1, meet + 0.4, 0.7)),
      ...sparks.bones,
    },
    slots: {
      rays: { alpha: sharp(0, 0, meet, 0, meet + 0.16, 0.8, end, 0.6, duration - 0.06, 0) },
      ring: seen(meet, meet + 0.5, { soft: 0.36 }),
      star: seen(meet - 0.02, meet + 0.2, { soft: 0.06 }),
      flash: seen(meet - 0.02, meet + 0.4, { soft: 0.3 }),
      ...sparks.slots,
    },
  };
};
/**
 * There is no fading out, because the shrinking of `whole` removes the limb. The coin, the swords
 * and the scales all use these keys, so a change reaches all three scenes.
 */
const shown = { alpha: sharp(0, 0, meet, 0, meet + 0.02, 1) };
/**
 * The keys come to rest at 0, which leaves each sword at the angle it has in the skeleton. `side`
 * mirrors the swing and the second clash between 1.1 and 1.42, which is over before `shields(2)`
 * starts to close at 1.7.
 */
const draws = (side: number) => ({
  ...both(ease(meet, 0.3, meet + 0.16, 1.16, meet + 0.3, 1)),
  angle: ease(meet, side * -60, meet + 0.18, side * 12, meet + 0.34, 0, 1.1, 0, 1.2, side * -10, 1.3, side * 9, 1.42, 0),
});

/** Three moments of a duel: players can bet, the bosses face each other, nobody has won. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    kaishijingcai: together(shields(2.4), {
      bones: {
        coin: {
          ...both(ease(meet, 0, meet + 0.2, 1.25, meet + 0.32, 0.94, meet + 0.42, 1)),
          y: ease(meet, -60, meet + 0.22, 30, meet + 0.4, 0),
          angle: ease(meet, -50, meet + 0.3, 12, 0.9, -10, 1.3, 8, 1.7, -5, 2.1, 0),
        },
        ...coins.bones,
      },
      slots: {
        coin: shown,
        ...coins.slots,
      },
    }),
    duizhan: together(shields(2), {
      bones: { swordLeft: draws(1), swordRight: draws(-1) },
      slots: { swordLeft: shown, swordRight: shown },
    }),
    pingju: together(shields(2.6), {
      bones: {
        post: { scaleY: ease(meet, 0.1, meet + 0.18, 1.12, meet + 0.32, 1), scaleX: ease(meet, 0.4, meet + 0.18, 1, meet + 0.32, 1) },
        // The scales can't decide for a side.
        beam: { angle: ease(meet + 0.1, 0, 0.7, 17, 1.05, -13, 1.35, 8, 1.6, -4, 1.8, 0) },
        panLeft: { angle: ease(meet + 0.1, 0, 0.7, -17, 1.05, 13, 1.35, -8, 1.6, 4, 1.8, 0) },
        panRight: { angle: ease(meet + 0.1, 0, 0.7, -17, 1.05, 13, 1.35, -8, 1.6, 4, 1.8, 0) },
      },
      slots: fading(['post', 'beam', 'panLeft', 'panRight'], shown.alpha),
    }),
  },
} satisfies SkeletonSource;
