import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../../tools/sound/band';
import { after } from '../../../../../tools/sound/effects';

/** A thing changes into a better one, with rising notes. */
export default {
  volume: 0.8,
  layers: [
    { ...glass, notes: 'D5 F#5 D5 A5 F#5 B5 A5 D6 B5 F#6 D6 A6', step: 0.06, reverb: 0.35 },
    ...after(0.7, [{ ...vibes, notes: 'D5+F#5+A5', decay: 1.2, reverb: 0.3 }]),
  ],
} satisfies SoundRecipe;
