import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';

/** The plesiosaur arrives: brass instruments, and a voice like falling rocks. */
export default {
  volume: 0.91,
  room: 2.4,
  hush: true,
  layers: [...roar('D2', 1.8), { ...brass, notes: 'D3+A3 _ _ _ D4+A4 _ _ _ _ _', step: 0.13, at: 0.3, volume: 0.7, reverb: 0.4 }],
} satisfies SoundRecipe;
