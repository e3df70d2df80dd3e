import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, bubbles, thud } from '../../../../tools/sound/effects';

/** The pig marshal drops to the ground with all his weight. */
export default {
  volume: 1.29,
  layers: [...thud({ note: 'A1' }), ...boom(1.2), ...after(0.25, [bubbles()])],
} satisfies SoundRecipe;
