import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sparkle } from '../../../../tools/sound/effects';

/** A small prize falls and bounces twice. */
export default {
  volume: 0.38,
  layers: [{ ...marimba, notes: 'A5 . . . D5 . . D5 . D5', step: 0.05, reverb: 0.15 }, sparkle('D7 A7', 0.06)],
} satisfies SoundRecipe;
