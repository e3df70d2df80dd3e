import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The sight closes on its fish: two beeps and a latch. */
export default {
  volume: 0.49,
  layers: [
    { wave: 'square', notes: 'A5 . A5 . D6 _ _', step: 0.055, lowpass: 3200, sustain: 0.7, release: 0.04, volume: 0.5 },
    { wave: 'noise', bandpass: 2600, at: 0.22, decay: 0.04, volume: 0.6 },
  ],
} satisfies SoundRecipe;
