import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';
import { after, boom, coins, faint } from '../../../../tools/sound/effects';

/** The plesiosaur is beaten. */
export default {
  volume: 1,
  room: 2.4,
  layers: [...roar('A2', 1.4, [600, 1300, 500, 200]), ...after(1.1, boom(2)), ...after(1.2, faint(0.6, coins(1.2)))],
} satisfies SoundRecipe;
