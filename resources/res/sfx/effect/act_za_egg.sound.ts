import { marimba, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, rush, sparkle } from '../../../../tools/sound/effects';

/** A hammer breaks a golden egg or a piggy bank. */
export default {
  volume: 0.57,
  layers: [
    rush(0.2, [500, 1500], { volume: 0.4 }),
    { wave: 'noise', highpass: 900, notes: 'x . x x . x', step: 0.025, at: 0.2, decay: 0.06 },
    { ...marimba, notes: 'D4', at: 0.2, decay: 0.2 },
    { ...vibes, notes: 'A5 D6 F#6', step: 0.07, at: 0.42, decay: 0.9, reverb: 0.3 },
    ...after(0.55, [sparkle()]),
  ],
} satisfies SoundRecipe;
