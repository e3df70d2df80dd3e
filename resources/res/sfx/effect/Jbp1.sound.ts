import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, faint } from '../../../../tools/sound/effects';

/** The treasure bowl is hit, hops and spits gold. */
export default {
  volume: 0.67,
  layers: [{ ...metal, notes: 'D5 . A5', step: 0.09, decay: 0.8, reverb: 0.3 }, ...after(0.15, faint(0.6, coins(0.5)))],
} satisfies SoundRecipe;
