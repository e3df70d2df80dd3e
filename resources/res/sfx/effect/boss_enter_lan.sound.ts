import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar, whale } from '../../../../tools/sound/creatures';
import { after, faint } from '../../../../tools/sound/effects';

/** The giant whale arrives with a song that fills the sea. */
export default {
  volume: 1.15,
  room: 3,
  hush: true,
  layers: [...whale('D3', [0, 7, 5, 12, 9, 2], 2.6), ...after(0.3, faint(0.6, roar('A1', 1.8)))],
} satisfies SoundRecipe;
