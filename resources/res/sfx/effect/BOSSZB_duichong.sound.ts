import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, rush, thud } from '../../../../tools/sound/effects';

/** The two fighters run into each other. */
export default {
  volume: 1.58,
  layers: [
    rush(0.2, [500, 2500], { volume: 0.5 }),
    ...after(0.18, thud()),
    ...after(0.18, boom(1.2)),
    { ...metal, notes: 'A4+E5', at: 0.18, decay: 0.5, volume: 0.5 },
  ],
} satisfies SoundRecipe;
