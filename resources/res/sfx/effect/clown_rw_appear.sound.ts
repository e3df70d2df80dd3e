import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** A bell for the square on which the light stops, and which wins. */
export default {
  volume: 0.68,
  layers: [{ ...vibes, notes: 'A5 . A5+D6+F#6', step: 0.09, decay: 0.9, reverb: 0.3 }, ...after(0.18, [sparkle()])],
} satisfies SoundRecipe;
