import { harp, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The beaten weaver girl attacks for the player who caught her. */
export default {
  volume: 0.82,
  room: 2.2,
  layers: [
    { ...harp, notes: 'G4 B4 D5 G5 B5 D6 G6', step: 0.06, reverb: 0.4 },
    { ...vibes, notes: 'G5+B5+D6', at: 0.45, decay: 1.4, volume: 0.7, reverb: 0.3 },
    ...after(0.5, coins(0.9)),
  ],
} satisfies SoundRecipe;
