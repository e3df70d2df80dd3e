import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { after, coins, sparkle, thud } from '../../../../../tools/sound/effects';

/** The dragon's chest opens. */
export default {
  volume: 0.84,
  room: 2.2,
  layers: [
    ...thud({ volume: 0.5 }),
    { ...zheng, notes: 'D4 F#4 A4 D5 F#5 A5 D6', step: 0.05, at: 0.1, reverb: 0.4 },
    ...after(0.4, [sparkle()]),
    ...after(0.4, coins(0.8)),
  ],
} satisfies SoundRecipe;
