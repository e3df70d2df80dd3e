import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../tools/sound/band';
import { after, boom, rush } from '../../../../tools/sound/effects';

/** The lady of the moon lets her ribbon fly. */
export default {
  volume: 0.88,
  room: 2.6,
  layers: [
    rush(1, [600, 3000, 900], { volume: 0.6 }),
    { ...zheng, notes: 'D6 B5 A5 F#5 E5 D5 B4 A4', step: 0.05, at: 0.2, reverb: 0.4 },
    ...after(0.8, boom(1)),
  ],
} satisfies SoundRecipe;
