import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, sparkle } from '../../../../../tools/sound/effects';

/** Fireworks frighten the year beast. */
export default {
  volume: 0.9,
  room: 2.2,
  layers: [
    { wave: 'sine', note: 'D6', bend: [-5, 12], attack: 0.1, decay: 0.5, volume: 0.3 },
    ...after(0.5, boom(0.8)),
    ...after(0.6, [sparkle('A7 D7 F#7 B6 A6 D7 E6 A6', 0.06)]),
    { wave: 'noise', highpass: 2500, notes: 'x . x x . x . . x x . x . x', step: 0.05, at: 0.7, decay: 0.05, volume: 0.5, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
