import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The shot of the thunder cannon: a spark, as short as the other shots. */
export default {
  volume: 0.49,
  vary: 0.04,
  layers: [
    { wave: 'saw', note: 'D5', bend: [12, 0, 5, -12], fm: { ratio: 0.5, depth: 0.8 }, lowpass: [4000, 900], decay: 0.15 },
    { wave: 'noise', highpass: 1800, lowpass: 6500, notes: 'x . x x', step: 0.02, decay: 0.04, volume: 0.35 },
  ],
} satisfies SoundRecipe;
