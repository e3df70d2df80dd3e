import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar, warDrum } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** Rage: a beat that quickens, and a flame that shoots up. */
export default {
  volume: 0.95,
  layers: [
    { ...warDrum, notes: 'x . . x . x x x', step: 0.09 },
    { ...guitar, notes: 'D3+A3 _ _ _ _ _', step: 0.1, at: 0.55, bend: [-5, 0, 0], volume: 0.7, reverb: 0.2 },
    rush(0.9, [300, 900, 3800], { at: 0.2, volume: 0.5 }),
  ],
} satisfies SoundRecipe;
