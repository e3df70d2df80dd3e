import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, bubbles } from '../../../../tools/sound/effects';

/** The treasure bowl bursts and disappears. */
export default {
  volume: 0.63,
  layers: [{ ...metal, notes: 'A5 F#5 D5', step: 0.13, decay: 0.9, reverb: 0.3 }, ...after(0.3, [bubbles('D6 . A5 . F#5 . . D5 . A4')])],
} satisfies SoundRecipe;
