import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, bubbles } from '../../../../tools/sound/effects';

/** A wheel's prize, with the sound of a cork. */
export default {
  volume: 0.74,
  layers: [
    { wave: 'sine', note: 'A4', bend: [-10, 9], decay: 0.07 },
    { ...vibes, notes: 'D5 F#5 A5 D6', step: 0.08, at: 0.1, decay: 1, reverb: 0.3 },
    ...after(0.3, [bubbles()]),
  ],
} satisfies SoundRecipe;
