import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The treasure bowl trembles before it bursts, and gold runs over its edge. */
export default {
  volume: 0.8,
  room: 1.8,
  layers: [{ ...metal, notes: 'D5 F#5 A5 D6', step: 0.08, decay: 0.9, reverb: 0.3 }, ...after(0.25, coins(1.8))],
} satisfies SoundRecipe;
