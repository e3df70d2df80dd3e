import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, warDrum } from '../../../../../tools/sound/band';

/** Drums for the whirlpool. */
export default {
  volume: 1,
  layers: [
    { ...warDrum, note: 'A2', notes: 'x . . x . . x . . x . x . x x x x x', step: 0.16, reverb: 0.2 },
    { wave: 'noise', bandpass: [1500, 700], notes: 'x . . x . . x . . x . x . x x x x x', step: 0.16, decay: 0.14, volume: 1.6 },
    { ...gong, at: 2.7, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
