import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../../tools/sound/creatures';

/** The bull roars in the rope. */
export default {
  volume: 1.1,
  room: 1.6,
  layers: sing('a', {
    notes: 'A2 _ _ D3 _ _ _ _',
    step: 0.13,
    bend: [-4, 0, 1, -4],
    vibrato: { hertz: 12, semitones: 0.6 },
    release: 0.25,
    reverb: 0.25,
  }),
} satisfies SoundRecipe;
