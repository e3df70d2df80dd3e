import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The surprise box fish is caught: wrapping paper tears. */
export default {
  volume: 0.65,
  layers: [
    { wave: 'noise', bandpass: [1800, 4200], attack: 0.05, decay: 0.25 },
    { ...marimba, notes: 'D5 A5 D6', step: 0.06, at: 0.2, reverb: 0.25 },
  ],
} satisfies SoundRecipe;
