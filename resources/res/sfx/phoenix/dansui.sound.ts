import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { after, sparkle } from '../../../../tools/sound/effects';

/** The phoenix's egg breaks, and light comes out. */
export default {
  volume: 0.7,
  layers: [
    { wave: 'noise', highpass: 1500, notes: 'x . . x . x x . x', step: 0.05, decay: 0.05 },
    ...after(0.35, [sparkle(), { ...glass, notes: 'D5+A5', decay: 1.2, reverb: 0.4 }]),
  ],
} satisfies SoundRecipe;
