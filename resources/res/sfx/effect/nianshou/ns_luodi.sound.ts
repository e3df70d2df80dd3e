import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, rush, thud } from '../../../../../tools/sound/effects';

/** The year beast lands. */
export default {
  volume: 0.98,
  layers: [rush(0.3, [1500, 400], { volume: 0.5 }), ...after(0.25, thud({ note: 'A1' })), ...after(0.3, boom(1.3))],
} satisfies SoundRecipe;
