import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A reel stops at its result. */
export default {
  volume: 0.69,
  layers: [
    { ...vibes, notes: 'A5+D6', decay: 0.9, reverb: 0.25 },
    { wave: 'noise', bandpass: 2200, decay: 0.05, volume: 0.6 },
  ],
} satisfies SoundRecipe;
