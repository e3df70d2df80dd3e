import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';
import { after, boom } from '../../../../../tools/sound/effects';

/** The black tortoise breaks its seal. */
export default {
  volume: 0.94,
  room: 2.4,
  layers: [{ ...glass, notes: 'B6 E6 . B5 G5 . E5', step: 0.04, reverb: 0.3 }, ...after(0.2, boom(1.8)), ...after(0.4, roar('D2', 1.5))],
} satisfies SoundRecipe;
