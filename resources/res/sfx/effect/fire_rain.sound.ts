import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint, rush } from '../../../../tools/sound/effects';

/** Fire rains from the sky: it hisses for a second while it falls, and bursts when it hits. */
export default {
  volume: 1,
  layers: [
    rush(1.3, [2800, 1300, 600], { volume: 0.7 }),
    { wave: 'noise', highpass: 1800, notes: 'x . x x . x . . x x . x . x x . x', step: 0.06, attack: 0.005, decay: 0.05, volume: 0.35 },
    ...after(1.1, boom(0.9)),
    ...after(1.35, faint(0.6, boom(0.7))),
  ],
} satisfies SoundRecipe;
