import { bass, brass, harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** The player reaches a new level: the game's theme rises to a chord. */
export default {
  volume: 0.81,
  room: 1.8,
  hush: true,
  layers: [
    { ...harp, notes: 'D4 F#4 A4 D5 E5 F#5 A5', step: 0.06, volume: 0.7, reverb: 0.3 },
    { ...brass, notes: 'D5 E5 F#5 A5+D5+F#5 _ _ _ _ _', step: 0.11, at: 0.42, reverb: 0.3 },
    { ...bass, notes: 'D3 _ _ D3 _ _ _ _ _', step: 0.11, at: 0.42, volume: 0.6 },
    ...after(0.85, [sparkle()]),
  ],
} satisfies SoundRecipe;
