import { bass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { spin } from '../../../../../tools/sound/effects';

/** The skeleton king's wheel spins for seven seconds. */
export default {
  volume: 0.9,
  layers: [
    ...spin(7.2, { note: 'B5' }),
    {
      ...bass,
      notes: 'E3 E3 E3 E3 E3 E3 E3 E3 G3 G3 G3 G3 A3 A3 A3 A3 E3 E3 E3 E3 E3 E3 E3 E3 G3 G3 G3 G3 A3 A3 B3 B3',
      step: 0.22,
      decay: 0.2,
      volume: 0.6,
    },
  ],
} satisfies SoundRecipe;
