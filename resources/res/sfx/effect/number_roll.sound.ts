import { marimba, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A number counts up for a third of a second. */
export default {
  volume: 0.5,
  room: 0.7,
  layers: [
    { ...marimba, notes: 'D5 F#5 A5 B5 D6 F#6 A6', step: 0.045, decay: 0.05, volume: 0.7 },
    { ...metal, notes: 'A6+D7', at: 0.32, decay: 0.5, volume: 0.8, reverb: 0.2 },
    { ...marimba, notes: 'D5+A5', at: 0.32, decay: 0.3, volume: 0.7 },
  ],
} satisfies SoundRecipe;
