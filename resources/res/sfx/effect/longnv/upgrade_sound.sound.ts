import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { boom } from '../../../../../tools/sound/effects';

/** The next wheel opens, which is greater than the one before. */
export default {
  volume: 1.08,
  room: 2,
  layers: [
    ...boom(0.8),
    { ...zheng, notes: 'D4 E4 F#4 A4 B4 D5 E5 F#5 A5 B5', step: 0.05, at: 0.1, reverb: 0.35 },
    { ...brass, notes: 'D4+A4+F#5 _ _ _ _', step: 0.12, at: 0.6, volume: 0.6, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
