import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, faint } from '../../../../tools/sound/effects';

/** The money tree is hit while it is golden. */
export default {
  volume: 0.48,
  layers: [{ ...metal, notes: 'A5 D6 F#6', step: 0.05, decay: 0.6, reverb: 0.25 }, ...after(0.05, faint(0.6, coins(0.3)))],
} satisfies SoundRecipe;
