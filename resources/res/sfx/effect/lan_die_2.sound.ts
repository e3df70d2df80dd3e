import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, bubbles, thud } from '../../../../tools/sound/effects';

/** The beaten whale sinks to the ground. */
export default {
  volume: 1.17,
  room: 2.6,
  layers: [...thud({ note: 'A1' }), ...boom(1.8), ...after(0.5, [bubbles('D4 . A4 F#4 . . D5 . B4 . E5 . . A5')])],
} satisfies SoundRecipe;
