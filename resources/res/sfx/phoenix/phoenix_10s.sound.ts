import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { cry } from '../../../../tools/sound/creatures';
import { after, rush } from '../../../../tools/sound/effects';

/** The phoenix circles and cries. */
export default {
  volume: 0.97,
  room: 2.4,
  layers: [cry('D5', 0.9), ...after(1, [{ ...cry('F#5', 1.1), pan: 0.5, volume: 0.7 }]), rush(2, [300, 900, 400], { volume: 0.3 })],
} satisfies SoundRecipe;
