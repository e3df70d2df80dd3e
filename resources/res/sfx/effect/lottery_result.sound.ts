import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** The result of a draw: drums, and then a bright chord. */
export default {
  volume: 0.89,
  room: 1.6,
  hush: true,
  layers: [
    { wave: 'noise', bandpass: 1900, notes: 'x x x x x x x x', step: 0.045, decay: 0.07, volume: 0.35 },
    { ...brass, notes: 'D4+F#4+A4+D5 _ _ _ _', step: 0.12, at: 0.38, reverb: 0.3 },
    ...after(0.4, [sparkle('D6 F#6 A6 D7 F#7 A7 D8', 0.055)]),
  ],
} satisfies SoundRecipe;
