/*
 * Joins two skeletons into one: strikes thrown by `strikeOver` and a glowing sea behind an attack.
 * Pictures, bones, slots and animations are merged by hand, and the strikes' own `root` is dropped
 * so that the sea's `root` carries both sets of bones.
 */
import { glow, picture, shape } from '#art/draw';
import { strikeOver } from '#art/effects/strikeOver';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { pearl, smallShell } from '#art/skeletons/palace/magic';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const strikes = strikeOver({ colour: '#ff9ae0', things: [pearl, smallShell, pearl] }, { '1': 'usual', '2': 'great' });
/**
 * Both limbs rest at alpha 0, so the sea stays hidden until `beijing` fades it in. Small pictures
 * are enlarged to fill the screen: the sky's 200 × 120 at scale 9 covers 1800 × 1080.
 */
const sea = figure({
  root: { at: [0, 0] },
  sky: {
    on: 'root',
    at: [0, 0],
    scale: 9,
    picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', glow('#d85ab870', '#a03ab058 50%', '#5a2ab040'))),
    glow: true,
    alpha: 0,
  },
  rays: { on: 'root', at: [0, 0], scale: 8, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0 },
});
const duration = 1.6;

/** The palace attacks with pearls and shells. "2" is the queen's last attack. With "beijing" the sea in the background shines. */
export default {
  pictures: { ...sea.pictures, ...strikes.pictures },
  bones: [...sea.bones, ...strikes.bones.filter(({ name }) => name !== 'root')],
  slots: [...sea.slots, ...strikes.slots],
  animations: {
    ...strikes.animations,
    beijing: {
      duration,
      bones: { rays: { ...both(ease(0, 0.4, 0.5, 1, duration, 1.2)), angle: sharp(0, 0, duration, 40) } },
      slots: {
        sky: { alpha: ease(0, 0, 0.2, 0.6, 0.9, 0.4, duration, 0) },
        rays: { alpha: ease(0, 0, 0.2, 0.16, 0.9, 0.1, duration, 0) },
      },
    },
  },
} satisfies SkeletonSource;
