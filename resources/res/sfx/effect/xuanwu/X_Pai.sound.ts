import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { thud } from '../../../../../tools/sound/effects';

/** A piece of the black tortoise's shell breaks off. */
export default {
  volume: 1.35,
  layers: [{ wave: 'noise', bandpass: [1400, 600], resonance: 1.6, notes: 'x . x x', step: 0.05, decay: 0.12 }, ...thud({ volume: 0.8 })],
} satisfies SoundRecipe;
