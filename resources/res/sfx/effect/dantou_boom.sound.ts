import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, bubbles, faint } from '../../../../tools/sound/effects';

/** A bomb explodes: a bang, its echo from the rocks, and falling drops. */
export default {
  volume: 1.25,
  room: 2.5,
  layers: [...boom(2.6), ...after(0.45, faint(0.35, boom(1.5))), ...after(0.9, [bubbles('D6 . A5 . . F#6 B5 . . D6 . . A6')])],
} satisfies SoundRecipe;
