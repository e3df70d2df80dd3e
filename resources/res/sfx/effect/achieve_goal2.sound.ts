import { bass, brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** A fanfare for a reward. It begins with the first notes of the game's theme. */
export default {
  volume: 0.75,
  room: 1.8,
  hush: true,
  layers: [
    { ...brass, notes: 'D4+A4 . E4+B4 F#4+A4 . A4+D5+F#5 _ _ _ _ _ _', step: 0.1, reverb: 0.25 },
    { ...bass, notes: 'D3 _ _ A2 _ D3 _ _ _ _ _ _', step: 0.1, volume: 0.7 },
    ...after(0.5, [sparkle('D6 F#6 A6 D7 F#7 A7', 0.06)]),
  ],
} satisfies SoundRecipe;
