import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';
import { after, thud } from '../../../../tools/sound/effects';

/** The white tiger throws off its armour. */
export default {
  volume: 1.17,
  room: 2,
  layers: [
    { ...metal, notes: 'D5+A5 . B4 . E5 . . A4 . D5', step: 0.08, decay: 0.6, reverb: 0.25 },
    ...roar('A2', 1.2, [400, 1500, 800]),
    ...after(0.2, thud()),
  ],
} satisfies SoundRecipe;
