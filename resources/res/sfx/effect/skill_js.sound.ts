import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** The item "Speed": water rushes past, with fast rising notes. */
export default {
  volume: 0.58,
  layers: [rush(0.7, [500, 1800, 4500], { volume: 0.6 }), { ...marimba, notes: 'D5 E5 F#5 A5 B5 D6 E6 F#6 A6', step: 0.045, reverb: 0.2 }],
} satisfies SoundRecipe;
