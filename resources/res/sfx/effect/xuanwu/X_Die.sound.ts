import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';
import { after, boom } from '../../../../../tools/sound/effects';

/** The black tortoise is beaten and falls, heavy as a mountain. */
export default {
  volume: 0.99,
  room: 3,
  layers: [...roar('D2', 2, [500, 350, 200]), ...after(1.5, boom(2.8)), { ...gong, note: 'E2', at: 1.6, volume: 0.7, reverb: 0.3 }],
} satisfies SoundRecipe;
