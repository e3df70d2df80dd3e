import { marimba, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A number counts up for 0.8 seconds, and stands. */
export default {
  volume: 0.5,
  room: 0.7,
  layers: [
    { ...marimba, notes: 'D5 D5 E5 E5 F#5 F#5 A5 A5 B5 B5 D6 D6 E6 E6 F#6 F#6', step: 0.05, decay: 0.045, volume: 0.7 },
    { ...metal, notes: 'D7 . E7 . F#7 . A7 . B7', step: 0.09, decay: 0.05, volume: 0.16 },
    { ...metal, notes: 'A6+D7', at: 0.8, decay: 0.5, volume: 0.8, reverb: 0.2 },
    { ...marimba, notes: 'D5+A5', at: 0.8, decay: 0.3, volume: 0.7 },
  ],
} satisfies SoundRecipe;
