import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** Frost runs over the water: glass from high to low, and the ice cracks as it closes. */
export default {
  volume: 0.58,
  room: 2,
  layers: [
    { ...glass, notes: 'D8 A7 F#7 D7 B6 A6 F#6 D6', step: 0.05, reverb: 0.4 },
    rush(0.9, [6000, 2500, 900], { volume: 0.35 }),
    { wave: 'noise', highpass: 2200, notes: 'x . x x . . x', step: 0.035, at: 0.42, decay: 0.05, volume: 0.5, reverb: 0.3 },
    { ...glass, notes: 'D5+A5+E6', at: 0.45, decay: 1.6, volume: 0.6, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
