import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A player hits a world boss: a sword on scales. It is played with every hit, so it is quiet. */
export default {
  volume: 0.75,
  vary: 0.03,
  every: 0.15,
  layers: [
    { wave: 'noise', bandpass: [2500, 5500], attack: 0.02, decay: 0.07, volume: 0.6 },
    { ...metal, notes: 'B5+E6', at: 0.04, decay: 0.25, reverb: 0.1 },
  ],
} satisfies SoundRecipe;
