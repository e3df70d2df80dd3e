import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../tools/sound/band';
import { after, coins, faint } from '../../../../tools/sound/effects';

/** The plate with the prize lands: a small gong and its coins. */
export default {
  volume: 0.64,
  room: 1.8,
  layers: [{ ...gong, note: 'D4', decay: 1.6, reverb: 0.3 }, ...after(0.08, faint(0.7, coins(0.7)))],
} satisfies SoundRecipe;
