import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint } from '../../../../tools/sound/effects';

/** Several explosions, one after the other. */
export default {
  volume: 1.2,
  room: 2,
  layers: [...boom(1), ...after(0.28, faint(0.7, boom(1.3))), ...after(0.5, faint(0.8, boom(0.8))), ...after(0.85, boom(2))],
} satisfies SoundRecipe;
