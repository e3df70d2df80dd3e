import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** A wheel starts to turn. Its ticks are a sound of their own. */
export default {
  volume: 0.4,
  layers: [rush(0.9, [300, 1700, 500]), { ...marimba, notes: 'A4 D5 F#5 A5', step: 0.06, decay: 0.16, volume: 0.7 }],
} satisfies SoundRecipe;
