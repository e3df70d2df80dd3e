import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { faint } from '../../../../../tools/sound/effects';

/** The year beast breathes fire. */
export default {
  volume: 1.14,
  layers: [{ wave: 'noise', bandpass: [300, 1200, 900, 400], attack: 0.2, decay: 1.4 }, ...faint(0.6, roar('A1', 1.2))],
} satisfies SoundRecipe;
