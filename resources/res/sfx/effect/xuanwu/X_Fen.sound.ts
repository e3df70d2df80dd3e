import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';

/** The black tortoise is angry behind its seal. */
export default {
  volume: 0.79,
  room: 2,
  layers: [...roar('D2', 1.1, [200, 450, 250]), { ...glass, notes: 'E5 . B5', step: 0.12, at: 0.3, volume: 0.3, reverb: 0.4 }],
} satisfies SoundRecipe;
