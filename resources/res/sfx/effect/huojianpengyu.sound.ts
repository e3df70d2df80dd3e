import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, bubbles, rush } from '../../../../tools/sound/effects';

/** A rocket hits a fish. */
export default {
  volume: 1.02,
  layers: [...boom(1.2), ...after(0.15, [rush(0.5, [2500, 700], { volume: 0.5 }), bubbles()])],
} satisfies SoundRecipe;
