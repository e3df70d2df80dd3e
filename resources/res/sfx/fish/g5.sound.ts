import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';
import { after, bubbles } from '../../../../tools/sound/effects';

/** A large fish is caught: it growls. */
export default {
  volume: 0.99,
  vary: 0.06,
  layers: [...roar('A2', 0.8, [500, 300]), ...after(0.3, [bubbles()])],
} satisfies SoundRecipe;
