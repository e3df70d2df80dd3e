import { harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, thud } from '../../../../tools/sound/effects';

/** The wheel fish is caught, and becomes the roulette table. */
export default {
  volume: 0.87,
  layers: [
    ...thud(),
    rush(0.6, [400, 2000], { at: 0.1, volume: 0.6 }),
    { ...harp, notes: 'D4 F#4 A4 D5 F#5 A5', step: 0.07, at: 0.2, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
