import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { bubbles } from '../../../../tools/sound/effects';

/** Bubbles rise before new fish arrive. */
export default {
  volume: 0.83,
  layers: [
    bubbles('D4 . F#4 A4 . B4 D5 . A4 . E5 F#5 . . A5 B5 . D6 . F#6'),
    bubbles('. A4 . . D5 . . B4 . F#5 . . D6 . A5', { step: 0.09, pan: 0.5, volume: 0.35 }),
  ],
} satisfies SoundRecipe;
