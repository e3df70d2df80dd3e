import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../tools/sound/band';
import { after, sparkle } from '../../../../tools/sound/effects';

/** A show begins, with three drum beats and a chord. */
export default {
  volume: 0.86,
  room: 1.8,
  layers: [
    { ...warDrum, notes: 'x . x . x', step: 0.14 },
    { ...brass, notes: 'A4 . D5 . D5+A5+F#5 _ _ _ _', step: 0.14, at: 0.1, reverb: 0.3 },
    ...after(0.7, [sparkle()]),
  ],
} satisfies SoundRecipe;
