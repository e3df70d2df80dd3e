import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';
import { rush } from '../../../../tools/sound/effects';

/** The plesiosaur leaves. */
export default {
  volume: 1.22,
  room: 2.2,
  layers: [...roar('D2', 1.2, [700, 400, 200]), rush(1.4, [900, 300], { at: 0.5, volume: 0.5 })],
} satisfies SoundRecipe;
