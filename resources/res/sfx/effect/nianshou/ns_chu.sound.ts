import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, warDrum } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';
import { after } from '../../../../../tools/sound/effects';

/** The year beast appears: a gong and a roar. */
export default {
  volume: 1.31,
  room: 2.4,
  layers: [
    { ...gong, volume: 0.7, reverb: 0.3 },
    ...after(0.3, roar('A1', 1.8)),
    { ...warDrum, notes: 'x . x . x x x', step: 0.12, at: 0.3, volume: 0.6 },
  ],
} satisfies SoundRecipe;
