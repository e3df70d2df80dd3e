import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { sing } from '../../../../tools/sound/creatures';
import { after, boom } from '../../../../tools/sound/effects';

/** The lady of the moon calls its whole light. */
export default {
  volume: 1.05,
  room: 3,
  layers: [
    ...sing('a', { notes: 'D4+A4 _ _ _ F#4+D5 _ _ _ _ _', step: 0.15, attack: 0.3, release: 0.6, reverb: 0.5 }),
    { ...glass, notes: 'A6 D7 F#7 A6 B6 D7 F#6 A6 D7', step: 0.09, at: 0.3, volume: 0.4, reverb: 0.5 },
    ...after(1.4, boom(1.8)),
  ],
} satisfies SoundRecipe;
