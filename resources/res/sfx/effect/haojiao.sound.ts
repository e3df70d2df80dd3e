import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A horn sounds over the water, with an echo. */
export default {
  volume: 0.73,
  room: 2.6,
  layers: [
    { ...brass, notes: 'D4 _ _ A4 _ _ _ _ _ _', step: 0.13, bend: [-1, 0, 0, 0], reverb: 0.4 },
    { ...brass, notes: 'A3 _ _ D4 _ _ _ _ _ _', step: 0.13, at: 0.9, volume: 0.35, pan: 0.5, reverb: 0.6 },
  ],
} satisfies SoundRecipe;
