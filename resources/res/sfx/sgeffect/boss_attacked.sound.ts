import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { thud } from '../../../../tools/sound/effects';

/** The general is hit on his armour. */
export default {
  volume: 1.26,
  layers: [...thud({ volume: 0.8 }), { ...metal, notes: 'A4+E5', decay: 0.5, reverb: 0.2 }],
} satisfies SoundRecipe;
