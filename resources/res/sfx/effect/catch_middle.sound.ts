import { marimba, metal, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** A medium fish is caught: a splash, and three rising notes. */
export default {
  volume: 0.59,
  vary: 0.006,
  room: 0.8,
  layers: [
    rush(0.22, [500, 1700, 700], { attack: 0.02, volume: 0.5 }),
    { ...marimba, notes: 'D5 F#5 A5', step: 0.065, decay: 0.3, volume: 0.9 },
    { ...vibes, notes: 'D6', at: 0.2, decay: 0.7, volume: 0.6, reverb: 0.2 },
    { ...metal, notes: 'A6 . D7', step: 0.05, at: 0.22, decay: 0.25, volume: 0.22 },
  ],
} satisfies SoundRecipe;
