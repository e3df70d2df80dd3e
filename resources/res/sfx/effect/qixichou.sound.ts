import { harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** Roses fly over the bridge of magpies. */
export default {
  volume: 0.64,
  layers: [
    { wave: 'sine', notes: 'B6 A6 . B6 A6 . . D7 B6', step: 0.07, bend: [0, 4, -3], decay: 0.08, volume: 0.4, reverb: 0.3 },
    { ...harp, notes: 'D5 F#5 A5 B5 D6 F#6', step: 0.08, at: 0.25, reverb: 0.35 },
    rush(0.9, [600, 2200], { at: 0.2, volume: 0.3 }),
  ],
} satisfies SoundRecipe;
