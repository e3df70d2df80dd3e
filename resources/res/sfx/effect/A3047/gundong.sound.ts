import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, ticks } from '../../../../../tools/sound/effects';

/** The reels roll, and slow down after six seconds. */
export default {
  volume: 0.89,
  layers: [ticks(1.5, 0.2, 0.05), ...after(1.5, [ticks(3, 0.05, 0.05)]), ...after(4.5, [ticks(2, 0.05, 0.35)])],
} satisfies SoundRecipe;
