import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player lowers the cannon's multiple. The note falls with each tap. */
export default {
  volume: 0.44,
  climb: [0, -3, -5, -8, -10, -12],
  layers: [
    { wave: 'noise', bandpass: 1300, resonance: 1.4, decay: 0.025, volume: 0.6 },
    { ...marimba, notes: 'D6 A5', step: 0.045, decay: 0.16 },
  ],
} satisfies SoundRecipe;
