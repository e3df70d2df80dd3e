import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** The last ring of the roulette table turns for two seconds. */
export default {
  volume: 0.5,
  layers: [
    { ...glass, notes: 'D5 A5 D5 A5 E5 B5 E5 B5 F#5 D6 F#5 D6 A5 F#6 A5 F#6 B5 A6', step: 0.1, decay: 0.4, reverb: 0.2 },
    rush(2, [250, 1800, 500], { volume: 0.7 }),
  ],
} satisfies SoundRecipe;
