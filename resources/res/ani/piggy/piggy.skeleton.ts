/*
 * Builds the idle piggy bank from the shared hero rig, with one gesture in which a coin drops in
 * and the body reacts. The coin is hidden at first, fades in around 4 seconds, falls from 4.3 and
 * vanishes at 4.68. The squash of the whole figure begins at 4.6 and is deepest at 4.74, so the
 * body seems to take the impact.
 */
import { picture, shape } from '#art/draw';
import { alsoNamed, hero } from '#art/heroes/hero';
import { pig, pigEyes } from '#art/heroes/piggy';
import { coin, star } from '#art/items';
import { ease } from '#art/skeletons/motion';

/**
 * The dark star of 20 under the light one of 17 leaves a thin rim.
 */
const penny = picture(90, 96, coin('#ffc23a', shape(star(20), '#b8640a') + shape(star(17), '#fff0a0')));

/**
 * The coin's depth of -2 puts it behind the head, ears and feet, so it sinks out of sight instead
 * of sliding over the face. Its tracks and those of the body and ears share one clock, so a change
 * to the fall must be carried into all of them.
 */
const piggy = hero({
  eyes: pigEyes,
  limbs: {
    coin: { on: 'whole', at: [0, -380], picture: penny, depth: -2, alpha: 0 },
    feet: { at: [0, 0], drawing: pig.feet, depth: -1 },
    head: { at: [0, -20], drawing: pig.body },
    ears: { on: 'head', at: [0, -240], drawing: pig.ears, depth: -1 },
    slot: { on: 'head', at: [0, -262], drawing: pig.slot, depth: 1 },
    snout: { on: 'head', at: [0, -130], drawing: pig.snout, depth: 5 },
  },
  looks: [[1.9], [3.6], [4.7, 6]],
  gesture: {
    bones: {
      coin: { y: ease(4, 40, 4.3, 46, 4.68, -160), angle: ease(4, 0, 4.68, 30) },
      whole: {
        scaleY: ease(4.6, 1, 4.74, 0.92, 4.95, 1.05, 5.15, 0.98, 5.3, 1),
        scaleX: ease(4.6, 1, 4.74, 1.05, 4.95, 0.97, 5.15, 1),
        angle: ease(5.1, 0, 5.25, 4, 5.4, -4, 5.55, 3, 5.75, 0),
      },
      ears: { scaleY: ease(2.4, 1, 2.5, 0.86, 2.65, 1.05, 2.8, 1, 4.6, 1, 4.75, 0.84, 5, 1.06, 5.2, 1) },
      snout: { scaleX: ease(3, 1, 3.1, 1.08, 3.2, 0.96, 3.3, 1.06, 3.45, 1) },
    },
    slots: { coin: { alpha: ease(3.9, 0, 4.1, 1, 4.66, 1, 4.68, 0) } },
  },
});

/** The piggy bank. Now and then a coin falls into it. */
export default alsoNamed(piggy, { animation: 'idle' });
