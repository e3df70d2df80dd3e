import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The empress calls her guards. */
export default {
  volume: 0.92,
  room: 2,
  layers: [
    { ...brass, notes: 'E4+B4 _ . E4+B4 _ _ _', step: 0.13, volume: 0.8, reverb: 0.3 },
    { ...warDrum, notes: 'x x . x x . x x x x', step: 0.11 },
    rush(1.2, [250, 1400], { volume: 0.5 }),
  ],
} satisfies SoundRecipe;
