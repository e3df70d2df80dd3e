import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';
import { after, boom } from '../../../../../tools/sound/effects';

/** The dragon god's last roar. */
export default {
  volume: 1.02,
  room: 3,
  layers: [...roar('A2', 2, [900, 1200, 500, 200]), ...after(1.6, boom(2.6)), { ...gong, at: 1.7, volume: 0.7, reverb: 0.3 }],
} satisfies SoundRecipe;
