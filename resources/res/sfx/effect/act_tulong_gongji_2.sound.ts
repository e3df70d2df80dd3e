import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, rush, thud } from '../../../../tools/sound/effects';

/** The strongest blow of the sword against the dragon. */
export default {
  volume: 1.09,
  layers: [
    rush(0.25, [800, 3500]),
    { ...metal, notes: 'D5+A5+E6', at: 0.2, decay: 0.7, reverb: 0.25 },
    ...after(0.2, thud({ volume: 0.7 })),
  ],
} satisfies SoundRecipe;
