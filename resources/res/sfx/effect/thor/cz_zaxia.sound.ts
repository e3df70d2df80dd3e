import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, thud, zap } from '../../../../../tools/sound/effects';

/** The thunder god's hammer comes down. */
export default {
  volume: 1.38,
  room: 2.4,
  layers: [
    ...thud({ note: 'A1' }),
    ...boom(2.4),
    ...after(0.05, zap('A6', 0.6)),
    { ...metal, notes: 'D4+A4', decay: 1.4, volume: 0.6, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
