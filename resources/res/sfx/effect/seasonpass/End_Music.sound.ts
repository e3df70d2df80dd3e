import { flute, harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The season ends: the game's theme, as if from far away. */
export default {
  volume: 0.78,
  room: 3,
  layers: [
    { ...flute, notes: 'D5 _ _ E5 F#5 _ A5 _ _ _ F#5 _ E5 _ D5 _ _ _ _ _', step: 0.17, reverb: 0.5 },
    { ...harp, notes: 'D4 A4 D5 F#5 A5 F#5 D5 A4 B3 G4 B4 D5 A3 E4 A4 C#5 D4 A4 D5 F#5', step: 0.17, volume: 0.6, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
