import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The light hops to the next square, twenty times a second: hardly more than a touch. */
export default {
  volume: 0.46,
  layers: [{ ...marimba, note: 'A5', decay: 0.04 }],
} satisfies SoundRecipe;
