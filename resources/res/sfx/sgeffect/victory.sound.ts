import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, warDrum } from '../../../../tools/sound/band';

/** Victory in the war of the old kingdoms: brass instruments, drums and a march. */
export default {
  volume: 0.98,
  room: 2,
  layers: [
    { ...brass, notes: 'E4+B4 . E4+B4 G4+B4 D5+A4 _ B4+G4 _ E5+B4+G4 _ _ _ _ _', step: 0.12, reverb: 0.3 },
    { ...warDrum, notes: 'x . x x x . x . x . x x x', step: 0.12, volume: 0.8 },
    { ...drumKit.crash, at: 0.96, volume: 0.4 },
  ],
} satisfies SoundRecipe;
