import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { after, faint } from '../../../../../tools/sound/effects';

/** The dragon god roars over the whole sea. */
export default {
  volume: 1.5,
  room: 3,
  layers: [...roar('D2', 2.2, [300, 1300, 1500, 500]), ...after(0.1, faint(0.5, roar('A1', 2)))],
} satisfies SoundRecipe;
