import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../../tools/sound/effects';

const tune = 'D5 A5 F#5 A5 D5 A5 F#5 A5 E5 B5 A5 B5 E5 B5 A5 B5 F#5 D6 A5 D6 F#5 D6 A5 D6 A5 F#6 D6 F#6 A5 F#6 D6 F#6';

/** The reels roll. The machine plays its melody until the first reel stops. */
export default {
  volume: 0.4,
  layers: [
    {
      ...marimba,
      notes: `${tune} ${tune}`,
      step: 0.075,
      decay: 0.12,
    },
    rush(4.8, [300, 1200, 500], { volume: 0.35 }),
  ],
} satisfies SoundRecipe;
