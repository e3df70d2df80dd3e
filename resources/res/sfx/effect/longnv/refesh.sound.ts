import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The light stops at a great prize of the treasure path, or a reward comes out of the royal chest. */
export default {
  volume: 0.49,
  layers: [{ ...zheng, notes: 'A5 F#5 D5 F#5 A5', step: 0.05, decay: 0.5, reverb: 0.25 }, rush(0.4, [1000, 3000], { volume: 0.3 })],
} satisfies SoundRecipe;
