import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../tools/sound/band';
import { after, coins } from '../../../tools/sound/effects';

/** The player wins everything from the dragon. */
export default {
  volume: 0.82,
  room: 2.2,
  layers: [
    { ...brass, notes: 'D4+A4 . E4+B4 F#4+D5 . A4+F#5 _ _ B4+G5 _ A4+F#5+D5 _ _ _ _ _', step: 0.12, reverb: 0.3 },
    { ...gong, volume: 0.5 },
    ...after(0.6, coins(1.6)),
  ],
} satisfies SoundRecipe;
