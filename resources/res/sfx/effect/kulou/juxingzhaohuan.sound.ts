import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { after, boom } from '../../../../../tools/sound/effects';

/** A player calls the skeleton king: four clicks of drumsticks, and he appears. */
export default {
  volume: 1.23,
  layers: [
    { ...marimba, note: 'E6', notes: 'x x x x', step: 0.2, decay: 0.06, volume: 0.6 },
    { ...guitar, notes: 'E3+B3+E4 _ _ _ _ _', step: 0.12, at: 0.8, reverb: 0.25 },
    ...after(0.8, boom(1)),
  ],
} satisfies SoundRecipe;
