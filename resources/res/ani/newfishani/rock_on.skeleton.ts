/*
 * Shows a rock star and a shouted phrase that land with a flash, a ring, rays and flying stars,
 * and then fade. The moments hit and end tie the tracks together: the effects start around hit,
 * the star and the words hold until end, and then they grow while they fade. The scattered stars
 * give their limbs to the figure and their bones and slots to the animation.
 */
import { down, picture } from '#art/draw';
import { rockStar } from '#art/effects/emblems/people';
import { flare, halo, twinkle } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { inLanguages, shouted, type Words } from '#art/effects/words';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const words: Words = { zh_CN: '摇滚开始！', zh_TW: '搖滾開始！', en: 'ROCK ON!', id: 'AYO NGEROCK!' };
const size = { size: 128, room: 640 };
const draw = (phrase: string) => picture(700, 180, shouted(phrase, size, down('#fff6ff', '#ffd04a 45%', '#ff5a9a 85%'), '#7a1ac8'));

const duration = 2.2;
/**
 * The moment when the words land: they shrink from 3 at 0 to 0.9 here, and bounce to 1.1 at 0.32.
 * The ring and the rays start here, and the flash 0.04 earlier, so moving this moves the whole
 * impact.
 */
const hit = 0.22;
/**
 * The rays, the star and the words fade from here to duration. The shaking has to be over by then,
 * and it is: 0.52 + 1.3 for the star and 0.42 + 1.4 for the words both give 1.82.
 */
const end = 1.85;
/**
 * The last of these leaves at 0.72 and flies for 0.9, so it is done at 1.62, before the fade
 * begins.
 */
const stars = scatter('star', {
  things: [picture(70, 70, twinkle(33, '#f0a8ff')), picture(60, 60, twinkle(28, '#ffe28a'))],
  count: 22,
  start: hit,
  end: hit + 0.5,
  flight: 0.9,
  reach: 460,
  glow: true,
  depth: 4,
  seed: 7,
});

/**
 * The parts written out here have alpha 0, so each needs a slot track to be seen. The star is at
 * depth 1, the words at 3, the flying stars at 4 and the flash at 5, in front of them. The soft
 * effects are small pictures made large: the rays are 200 wide and fill 800 at a scale of 4.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -40], scale: 4, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0 },
  ring: { on: 'root', at: [0, -40], scale: 3, picture: picture(190, 190, halo(92, '#e08aff')), glow: true, alpha: 0 },
  star: { on: 'root', at: [0, -110], scale: 2.1, picture: picture(210, 190, rockStar), alpha: 0, depth: 1 },
  words: { on: 'root', at: [0, 74], picture: draw(words.en), alpha: 0, depth: 3 },
  flash: { on: 'root', at: [0, 0], scale: 3, picture: picture(240, 240, flare(118, '#e08aff', 5, 11)), glow: true, alpha: 0, depth: 5 },
  ...stars.limbs,
});

/** The Rock Star begins his last song. He and the words land heavily, and shake to the beat. */
export default {
  ...skeleton,
  ...inLanguages(skeleton.pictures, 'words', words, draw),
  animations: {
    animation: {
      duration,
      bones: {
        rays: { ...both(ease(hit, 0.3, hit + 0.2, 1.1, end, 1, duration, 0.5)), angle: sharp(0, 0, duration, 70) },
        ring: both(ease(hit, 0.2, hit + 0.5, 1.6)),
        flash: both(sharp(hit - 0.04, 0.2, hit + 0.05, 1.1, hit + 0.4, 0.7)),
        star: {
          ...both(ease(0.1, 0.2, 0.32, 1.2, 0.44, 0.95, 0.52, 1, end, 1, duration, 1.6)),
          angle: after(0.52, wave(1.3, 9, { beats: 4 })),
        },
        words: {
          ...both(ease(0, 3, hit, 0.9, hit + 0.1, 1.1, hit + 0.2, 1, end, 1, duration, 1.5)),
          angle: [...sharp(0, -8, hit, -3), ...after(hit + 0.2, wave(1.4, 2.4, { beats: 4, middle: -3 }))],
        },
        ...stars.bones,
      },
      slots: {
        rays: { alpha: sharp(0, 0, hit, 0, hit + 0.1, 0.8, end, 0.6, duration, 0) },
        ring: seen(hit, hit + 0.5, { soft: 0.36 }),
        flash: seen(hit - 0.04, hit + 0.4, { soft: 0.3 }),
        star: { alpha: sharp(0, 0, 0.1, 0, 0.16, 1, end, 1, duration, 0) },
        words: { alpha: sharp(0, 0, 0.1, 1, end, 1, duration, 0) },
        ...stars.slots,
      },
    },
  },
} satisfies SkeletonSource;
