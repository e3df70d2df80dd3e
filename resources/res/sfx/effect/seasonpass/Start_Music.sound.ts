import { brass, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../../tools/sound/band';
import { after, sparkle } from '../../../../../tools/sound/effects';

/** A new season begins: the game's theme, played by all instruments. */
export default {
  room: 2.2,
  layers: [
    {
      ...strings,
      notes: 'D4+A4+F#5 _ _ _ _ _ _ _ B3+G4+D5 _ _ _ A3+E4+C#5 _ _ _ D4+A4+F#5 _ _ _ _ _ _ _',
      step: 0.14,
      attack: 0.2,
      volume: 0.5,
      reverb: 0.3,
    },
    { ...brass, notes: 'D5 _ _ E5 F#5 _ A5 _ G5 _ D5 _ E5 _ C#5 _ D5 _ _ _ _ _', step: 0.14, volume: 0.7, reverb: 0.3 },
    { ...warDrum, notes: 'x . . x x . x . x . . x x . x x x', step: 0.14, volume: 0.6 },
    ...after(2.3, [sparkle()]),
  ],
} satisfies SoundRecipe;
