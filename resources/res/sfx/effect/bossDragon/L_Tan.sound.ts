import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../../tools/sound/effects';

/** A prize jumps out of the chest. */
export default {
  volume: 0.53,
  layers: [{ wave: 'triangle', note: 'D4', bend: [0, 12, 7, 14, 12], attack: 0.01, decay: 0.3 }, ...after(0.12, [sparkle('A6 D7 F#7')])],
} satisfies SoundRecipe;
