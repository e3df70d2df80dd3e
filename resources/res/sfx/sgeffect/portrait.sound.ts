import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** The portrait of a hero is unrolled. */
export default {
  volume: 0.67,
  room: 1.6,
  layers: [
    rush(0.45, [700, 1900], { volume: 0.5 }),
    { ...zheng, notes: 'E4 B4 E5 G5 B5', step: 0.07, at: 0.3, reverb: 0.35 },
    { ...gong, note: 'E3', at: 0.6, decay: 1.5, volume: 0.5 },
  ],
} satisfies SoundRecipe;
