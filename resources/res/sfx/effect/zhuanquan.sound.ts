import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { ticks } from '../../../../tools/sound/effects';

/** Something spins on the table until it lies still. */
export default {
  volume: 0.72,
  layers: [ticks(1.6, 0.16, 0.028, { ...metal, note: 'B5', decay: 0.07 }), { ...metal, notes: 'D6', at: 1.6, decay: 0.3 }],
} satisfies SoundRecipe;
