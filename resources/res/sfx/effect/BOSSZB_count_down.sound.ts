import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The last three seconds in which players can bet, and the end of the bets. */
export default {
  volume: 0.31,
  layers: [{ wave: 'square', notes: 'A4 . . . . A4 . . . . A4 . . . . A5 _ _', step: 0.2, lowpass: 2600, sustain: 0.7, release: 0.06 }],
} satisfies SoundRecipe;
