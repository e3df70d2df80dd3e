import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, warDrum } from '../../../../../tools/sound/band';

/** The next stage of the empress's challenge begins. */
export default {
  volume: 0.93,
  room: 1.8,
  layers: [
    { ...warDrum, notes: 'x . x x . x', step: 0.11 },
    { ...brass, notes: 'E4+B4 G4+B4 _ B4+E5 _ _ _', step: 0.12, at: 0.1, reverb: 0.3 },
    { ...gong, note: 'E3', at: 0.5, volume: 0.6 },
  ],
} satisfies SoundRecipe;
