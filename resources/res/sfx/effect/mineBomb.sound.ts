import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, thud } from '../../../../tools/sound/effects';

/** The plane's bomb explodes. It is the deepest of all explosions. */
export default {
  volume: 1.28,
  room: 2,
  layers: [...boom(2.2), ...after(0.05, thud({ note: 'A1' }))],
} satisfies SoundRecipe;
