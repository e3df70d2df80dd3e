import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../tools/sound/band';
import { after, coins } from '../../../tools/sound/effects';

/** The player wins the treasure of the dragon palace. */
export default {
  volume: 1.18,
  room: 2.2,
  layers: [
    { ...zheng, notes: 'D4 F#4 A4 B4 D5 F#5 A5 B5 D6', step: 0.05, reverb: 0.4 },
    { ...brass, notes: 'D4+F#4+A4 _ _ _ _ _', step: 0.12, at: 0.42, volume: 0.7, reverb: 0.3 },
    ...after(0.45, coins(1.2)),
  ],
} satisfies SoundRecipe;
