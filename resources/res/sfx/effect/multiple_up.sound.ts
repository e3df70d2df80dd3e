import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player raises the cannon's multiple. The note rises with each tap. */
export default {
  volume: 0.5,
  climb: [0, 2, 4, 7, 9, 12],
  layers: [
    { wave: 'noise', bandpass: 1700, resonance: 1.4, decay: 0.025, volume: 0.6 },
    { ...marimba, notes: 'D5 A5', step: 0.045, decay: 0.16 },
  ],
} satisfies SoundRecipe;
