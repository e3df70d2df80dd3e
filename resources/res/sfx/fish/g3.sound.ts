import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../tools/sound/creatures';
import { bubbles, faint } from '../../../../tools/sound/effects';

/** A fat fish is caught: a burp of bubbles. */
export default {
  volume: 0.79,
  layers: [bubbles('D4 A3 . F#4 A4', { volume: 1 }), ...faint(0.4, sing('o', { note: 'A3', bend: [0, -6], release: 0.06 }))],
} satisfies SoundRecipe;
