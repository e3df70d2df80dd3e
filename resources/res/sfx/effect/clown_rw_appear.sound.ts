import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** A bell rings when the light stops at the prize of a draw. */
export default {
  volume: 0.68,
  layers: [{ ...vibes, notes: 'A5 . A5+D6+F#6', step: 0.09, decay: 0.9, reverb: 0.3 }, ...after(0.18, [sparkle()])],
} satisfies SoundRecipe;
