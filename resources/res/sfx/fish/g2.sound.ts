import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A small fish is caught and squeaks. */
export default {
  volume: 0.85,
  vary: 0.05,
  layers: [{ wave: 'sine', note: 'A5', notes: 'x . x', step: 0.06, bend: [-4, 6], decay: 0.09 }],
} satisfies SoundRecipe;
