import { harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Eight cards are turned over, one after the other. */
export default {
  volume: 0.57,
  layers: [
    { wave: 'noise', highpass: 1800, notes: 'x x x x x x x x', step: 0.055, attack: 0.01, decay: 0.04, volume: 0.5 },
    { ...harp, notes: 'D5 E5 F#5 A5 B5 D6 E6 F#6', step: 0.055, reverb: 0.25 },
  ],
} satisfies SoundRecipe;
