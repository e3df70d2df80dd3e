import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';
import { after, boom, rush } from '../../../../tools/sound/effects';

/** The white tiger changes into its last form. */
export default {
  volume: 1.19,
  room: 2.8,
  layers: [rush(1.4, [250, 900, 3800]), ...after(1.1, boom(2)), ...after(1.2, roar('A2', 1.8, [500, 1700, 1200, 400]))],
} satisfies SoundRecipe;
