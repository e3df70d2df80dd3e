import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../tools/sound/band';
import { roar } from '../../../../tools/sound/creatures';
import { after } from '../../../../tools/sound/effects';

/** The white tiger growls on the mountain, after a moment of silence. */
export default {
  volume: 0.96,
  room: 3,
  hush: true,
  layers: [...after(0.3, roar('D2', 1.6, [300, 700, 500, 300])), { ...gong, at: 1.6, reverb: 0.4 }],
} satisfies SoundRecipe;
