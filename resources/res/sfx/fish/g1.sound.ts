import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, faint } from '../../../../tools/sound/effects';

/** A great catch: many coins fall on the plate. */
export default {
  volume: 0.7,
  layers: [{ ...metal, notes: 'D6+A6', decay: 0.9, reverb: 0.3 }, ...coins(1.3), ...after(0.2, faint(0.6, coins(1)))],
} satisfies SoundRecipe;
