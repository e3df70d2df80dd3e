import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';
import { after, sparkle } from '../../../../../tools/sound/effects';

/** The dragon girl's wheel stops at a prize. */
export default {
  volume: 0.75,
  room: 1.8,
  layers: [
    { ...zheng, notes: 'D4 A4 D5 F#5 A5 D6', step: 0.05, reverb: 0.35 },
    { ...gong, note: 'D4', at: 0.3, decay: 1.4, volume: 0.6 },
    ...after(0.35, [sparkle()]),
  ],
} satisfies SoundRecipe;
