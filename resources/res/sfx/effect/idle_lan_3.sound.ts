import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';
import { after } from '../../../../tools/sound/effects';

/** The giant whale sings quietly. */
export default {
  volume: 0.6,
  room: 3,
  layers: [...whale('F#3', [0, 5, 3], 1.2), ...after(1.1, whale('A3', [0, -7], 1.4))],
} satisfies SoundRecipe;
