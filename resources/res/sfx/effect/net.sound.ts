import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { bubbles, rush } from '../../../../tools/sound/effects';

/** A net springs open in the water. Many open in a second, so it is short and soft. */
export default {
  volume: 0.4,
  layers: [
    rush(0.14, [900, 2600, 1200]),
    { wave: 'triangle', note: 'A3', bend: [0, 12, 5], lowpass: 1600, decay: 0.12, volume: 0.6 },
    bubbles('D6 F#6', { at: 0.06, step: 0.04, volume: 0.25, reverb: 0 }),
  ],
} satisfies SoundRecipe;
