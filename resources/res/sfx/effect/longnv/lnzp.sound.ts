import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The dragon girl's wheel turns for six seconds. Its notes go up and down as fast as it turns. */
export default {
  volume: 0.42,
  layers: [
    { ...zheng, notes: 'D4 F#4 A4 B4', step: 0.26, decay: 0.5 },
    {
      ...zheng,
      notes: 'D5 E5 F#5 A5 B5 D6 E6 F#6 A6 F#6 E6 D6 B5 A5 F#5 E5 D5 E5 F#5 A5 B5 D6 E6 F#6 A6 F#6 E6 D6 B5 A5 F#5 E5',
      step: 0.09,
      at: 1.04,
      decay: 0.4,
    },
    { ...zheng, notes: 'D5 B4 A4 F#4', step: 0.3, at: 3.92, decay: 0.6 },
    rush(6, [200, 1500, 200], { volume: 0.6 }),
  ],
} satisfies SoundRecipe;
