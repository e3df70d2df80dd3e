import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, warDrum } from '../../../../../tools/sound/band';

/** Drums under the whirlpool. */
export default {
  volume: 0.79,
  layers: [
    { ...warDrum, note: 'A2', notes: 'x . . x . . x . . x . x . x x x x x', step: 0.16, reverb: 0.2 },
    { ...gong, at: 2.7, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
