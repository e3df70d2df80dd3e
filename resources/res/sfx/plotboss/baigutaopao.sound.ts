import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../tools/sound/creatures';
import { rush } from '../../../../tools/sound/effects';

/** The white-bone lady disappears, caught or not: her laugh gets higher and fades in the wind. */
export default {
  volume: 0.72,
  room: 2.6,
  layers: [
    ...sing('u', { notes: 'B4 . D5 . E5 . F#5 . B5 _ _ _', step: 0.14, bend: [-3, 0, 2], attack: 0.03, release: 0.4, reverb: 0.5 }),
    rush(1.8, [400, 1200, 3500], { at: 0.6, volume: 0.4 }),
  ],
} satisfies SoundRecipe;
