import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../tools/sound/band';

/** A smith at work: three blows on the anvil, and hot iron in water. */
export default {
  volume: 0.94,
  layers: [
    { ...metal, notes: 'D5+B5 . . D5+B5 . . D5+B5', step: 0.13, decay: 0.6, reverb: 0.2 },
    { ...warDrum, notes: 'x . . x . . x', step: 0.13, decay: 0.2, volume: 0.5 },
    { wave: 'noise', highpass: 3000, at: 1.15, attack: 0.05, decay: 0.9, volume: 0.35 },
  ],
} satisfies SoundRecipe;
