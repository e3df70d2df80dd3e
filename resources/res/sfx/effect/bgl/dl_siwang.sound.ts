import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, bubbles, rush } from '../../../../../tools/sound/effects';

/** The elixir furnace is caught: its lid jumps, and it boils over. */
export default {
  volume: 1.03,
  layers: [
    { ...metal, notes: 'D5 . A4 . D5', step: 0.07, decay: 0.3, reverb: 0.2 },
    ...after(0.15, [bubbles('D4 A4 F#4 D5 B4 F#5 D5 A5 B5 D6', { volume: 0.9 })]),
    rush(0.7, [600, 3500], { at: 0.2, volume: 0.4 }),
  ],
} satisfies SoundRecipe;
