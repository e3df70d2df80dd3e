import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../tools/sound/creatures';

/** A choir of warriors. */
export default {
  volume: 0.92,
  room: 3,
  layers: [
    ...sing('a', {
      notes: 'E4+B4 _ _ _ G4+D5 _ _ _ F#4+A4+D5 _ _ _ _ _ _ _',
      step: 0.14,
      attack: 0.2,
      release: 0.6,
      detune: 14,
      reverb: 0.5,
    }),
    ...sing('o', { notes: 'E3 _ _ _ G3 _ _ _ D3 _ _ _ _ _ _ _', step: 0.14, attack: 0.2, release: 0.6, volume: 0.7, reverb: 0.4 }),
  ],
} satisfies SoundRecipe;
