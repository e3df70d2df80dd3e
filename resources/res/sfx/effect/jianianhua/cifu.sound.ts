import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';
import { sing } from '../../../../../tools/sound/creatures';
import { after } from '../../../../../tools/sound/effects';

/** A blessing: a temple bell. */
export default {
  volume: 0.77,
  room: 2.8,
  layers: [
    { ...gong, note: 'D4', reverb: 0.4 },
    { ...zheng, notes: 'D4 F#4 A4 B4 D5 E5 F#5 A5 B5 D6', step: 0.06, at: 0.25, volume: 0.6, reverb: 0.4 },
    ...after(0.8, sing('a', { notes: 'D4+A4+F#5 _ _ _ _ _ _ _', step: 0.15, attack: 0.3, release: 0.6, volume: 0.35, reverb: 0.5 })),
  ],
} satisfies SoundRecipe;
