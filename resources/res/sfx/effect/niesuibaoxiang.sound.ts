import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, thud } from '../../../../tools/sound/effects';

/** A wooden chest breaks. */
export default {
  volume: 1.28,
  layers: [
    { wave: 'noise', bandpass: [1600, 700], resonance: 1.5, notes: 'x x . x x . . x', step: 0.045, decay: 0.09 },
    { ...marimba, notes: 'D4 A3 . F#4 . D4 . A3', step: 0.045, decay: 0.12, volume: 0.7 },
    ...after(0.1, thud()),
  ],
} satisfies SoundRecipe;
