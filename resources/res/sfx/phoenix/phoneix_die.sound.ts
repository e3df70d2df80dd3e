import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { cry } from '../../../../tools/sound/creatures';
import { after, boom, rush } from '../../../../tools/sound/effects';

/** The phoenix burns up in its own fire. */
export default {
  volume: 1.18,
  room: 2.4,
  layers: [{ ...cry('A5', 1.2), volume: 0.8 }, ...after(0.5, boom(2.2)), rush(1.6, [300, 1500, 3000], { volume: 0.5 })],
} satisfies SoundRecipe;
