import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, bubbles } from '../../../../tools/sound/effects';

/** A skill that grows and bursts like a bubble. */
export default {
  volume: 0.56,
  layers: [
    { wave: 'sine', note: 'D4', bend: [-7, 0, 12], attack: 0.3, decay: 0.1, volume: 0.8 },
    { wave: 'noise', bandpass: [3000, 800], at: 0.36, decay: 0.16 },
    ...after(0.38, [bubbles('A5 D6 . F#6 . B5', { reverb: 0.3 })]),
  ],
} satisfies SoundRecipe;
