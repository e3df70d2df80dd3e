import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../tools/sound/creatures';
import { bubbles, faint } from '../../../../tools/sound/effects';

/** A fat fish is caught: it burps bubbles. */
export default {
  volume: 0.87,
  vary: 0.06,
  layers: [bubbles('D5 A4 . F#5 A5', { volume: 1 }), ...faint(0.4, sing('o', { note: 'D4', bend: [0, -6], release: 0.06 }))],
} satisfies SoundRecipe;
