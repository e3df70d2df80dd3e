import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A bullet hits a fish. It is quieter than the shot before. */
export default {
  volume: 0.64,
  vary: 0.08,
  every: 0.14,
  layers: [
    { wave: 'noise', bandpass: [1100, 480], resonance: 0.9, decay: 0.055 },
    { wave: 'triangle', note: 'A3', bend: [9, 0, -5], lowpass: 1300, decay: 0.07, volume: 0.8 },
  ],
} satisfies SoundRecipe;
