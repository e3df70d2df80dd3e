import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, rush } from '../../../../../tools/sound/effects';

/** The beaten dragon god attacks with his claws, for the player who caught him. */
export default {
  volume: 1.02,
  layers: [rush(0.25, [800, 3500], { pan: -0.5 }), rush(0.25, [800, 3800], { at: 0.16, pan: 0.5 }), ...after(0.35, boom(1.4))],
} satisfies SoundRecipe;
