import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';

/** The thunder dragon appears. He is still calm. */
export default {
  volume: 0.93,
  room: 2.8,
  hush: true,
  layers: [
    { ...gong, reverb: 0.3 },
    ...roar('A1', 2.2, [250, 800, 900, 300]),
    { ...zheng, notes: 'B3 D4 F#4 A4 B4 D5 F#5 B5', step: 0.08, at: 0.5, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
