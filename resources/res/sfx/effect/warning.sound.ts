import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A friendly warning before the player loses something: a ship's bell. */
export default {
  volume: 0.86,
  room: 0.9,
  layers: [
    { wave: 'sine', notes: 'B5 F#5 . B5 F#5 . B5 F#5', step: 0.13, fm: { ratio: 2, depth: 0.7, decay: 0.15 }, decay: 0.35, reverb: 0.2 },
    { wave: 'triangle', notes: 'B4 F#4 . B4 F#4 . B4 F#4', step: 0.13, decay: 0.2, volume: 0.6 },
  ],
} satisfies SoundRecipe;
