import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../../tools/sound/creatures';

/** The black tortoise is weak and moans. */
export default {
  volume: 0.94,
  room: 2,
  layers: sing('o', {
    notes: 'D3 _ _ _ B2 _ _ _',
    step: 0.18,
    bend: [0, 0, -2],
    vibrato: { hertz: 9, semitones: 0.7 },
    release: 0.4,
    reverb: 0.3,
  }),
} satisfies SoundRecipe;
