import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar } from '../../../../../tools/sound/band';

/** The reel for the skeleton king's pool turns for a little more than seven seconds, to the music of his guitar. */
export default {
  volume: 1.4,
  layers: [
    {
      ...guitar,
      notes:
        'E3+B3 E3+B3 E3+B3 E3+B3 E3+B3 E3+B3 E3+B3 E3+B3 G3+D4 G3+D4 G3+D4 G3+D4 G3+D4 G3+D4 G3+D4 G3+D4 A3+E4 A3+E4 A3+E4 A3+E4 A3+E4 A3+E4 A3+E4 A3+E4 B3+F#4 B3+F#4 B3+F#4 B3+F#4 B3+F#4 B3+F#4 B3+F#4 B3+F#4',
      step: 0.22,
      decay: 0.15,
      sustain: 0.3,
      release: 0.05,
      highpass: 200,
    },
    { ...drumKit.hat, notes: 'x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x, x x,', step: 0.22 },
  ],
} satisfies SoundRecipe;
