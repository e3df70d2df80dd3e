import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../../tools/sound/effects';

/** The dragon's chest floats and hums. */
export default {
  volume: 0.65,
  room: 2.2,
  layers: [{ ...vibes, notes: 'B4 D5 F#5 B5', step: 0.1, decay: 1.4, reverb: 0.4 }, ...after(0.3, [sparkle('B5 D6 F#6 B6 D7 F#7')])],
} satisfies SoundRecipe;
