import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { faint } from '../../../../../tools/sound/effects';

/** The year beast is dizzy: birds sing around its head. */
export default {
  volume: 0.99,
  layers: [
    { wave: 'sine', notes: 'B6 . A6 . F#6 . A6 . B6 . A6 . F#6', step: 0.08, bend: [0, 3, -2], decay: 0.12, reverb: 0.3 },
    ...faint(0.5, roar('A2', 1.1, [500, 300])),
  ],
} satisfies SoundRecipe;
