import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, rush, ticks } from '../../../../tools/sound/effects';

/** Digits roll for three seconds, and stop one after the other. */
export default {
  volume: 0.45,
  layers: [ticks(0.5, 0.16, 0.05), ...after(0.5, [ticks(2.7, 0.05, 0.075)]), rush(3.2, [300, 1300, 900], { volume: 0.4 })],
} satisfies SoundRecipe;
