import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A tap on a button: a small bubble and a click. */
export default {
  volume: 0.86,
  layers: [
    { wave: 'sine', note: 'A5', bend: [-9, 0, 3], decay: 0.07 },
    { wave: 'noise', bandpass: 4200, decay: 0.012, volume: 0.2 },
  ],
} satisfies SoundRecipe;
