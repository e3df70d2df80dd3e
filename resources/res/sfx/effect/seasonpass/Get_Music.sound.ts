import { brass, harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player takes a prize of the season. */
export default {
  volume: 0.79,
  room: 1.8,
  layers: [
    { ...brass, notes: 'A4+F#4 . B4+G4 D5+A4+F#4 _ _ _ _', step: 0.11, reverb: 0.3 },
    { ...harp, notes: 'D5 F#5 A5 D6 F#6 A6', step: 0.055, at: 0.35, volume: 0.5, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
