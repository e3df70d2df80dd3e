import { flute } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../../tools/sound/effects';

/** The idle fleet returns with full nets. */
export default {
  volume: 0.69,
  room: 1.6,
  layers: [{ ...flute, notes: 'A5 F#5 A5 D6 _ _', step: 0.1, volume: 0.7, reverb: 0.3 }, ...after(0.3, coins(1))],
} satisfies SoundRecipe;
