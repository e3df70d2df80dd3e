import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, rush } from '../../../../tools/sound/effects';

/** The first boss of a duel lands. */
export default {
  volume: 0.85,
  room: 1.8,
  layers: [
    rush(0.35, [2500, 500], { volume: 0.5 }),
    ...after(0.3, boom(1)),
    ...after(0.4, [{ ...brass, notes: 'D4+A4 _ _ _', step: 0.12, volume: 0.6, reverb: 0.3 }]),
  ],
} satisfies SoundRecipe;
