import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, coins, faint, sparkle } from '../../../../tools/sound/effects';

/** A star bursts when the white tiger pays a prize. */
export default {
  volume: 0.47,
  layers: [...faint(0.7, boom(0.7)), ...after(0.05, [sparkle('E6 G6 B6 E7 D7 B6 E7')]), ...after(0.1, coins(0.6))],
} satisfies SoundRecipe;
