import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A cannon's shot. Four players fire six a second, so it is short, low and soft. */
export default {
  volume: 0.55,
  layers: [
    { wave: 'triangle', note: 'D3', bend: [26, 7, 0, -5], lowpass: 1800, decay: 0.16 },
    { wave: 'noise', lowpass: [3200, 500], highpass: 250, decay: 0.09, volume: 0.35 },
  ],
} satisfies SoundRecipe;
