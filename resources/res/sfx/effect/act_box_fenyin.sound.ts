import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass, gong } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** The seal of a chest breaks, and its magic disappears. */
export default {
  volume: 0.54,
  room: 2,
  layers: [
    { ...gong, note: 'A3', decay: 1.2, volume: 0.7, reverb: 0.3 },
    { ...glass, notes: 'D7 B6 A6 . F#6 . D6', step: 0.05, at: 0.15, reverb: 0.3 },
    rush(0.9, [3000, 1200, 400], { at: 0.15, volume: 0.35 }),
  ],
} satisfies SoundRecipe;
