import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../../tools/sound/effects';

/** The idle fleet leaves: a ship's bell, and wind in the sails. */
export default {
  volume: 0.61,
  layers: [{ ...metal, notes: 'A5 . A5', step: 0.16, decay: 0.9, reverb: 0.3 }, rush(1.2, [300, 1400, 700], { at: 0.3, volume: 0.6 })],
} satisfies SoundRecipe;
