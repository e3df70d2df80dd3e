import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar, warDrum } from '../../../../../tools/sound/band';

/** The skeleton king's wheel is rolled in and spins: five seconds of drums that promise something, until it stands. */
export default {
  volume: 0.77,
  layers: [
    { ...warDrum, notes: 'x . . . x . . . x . x . x . x . x x x x x x x x x x', step: 0.2, note: 'E2' },
    { ...drumKit.snare, notes: 'x x x x x x x x x x x x x x x x x x x', step: 0.1, at: 3.3, volume: 0.25 },
    { ...guitar, notes: 'E3+B3+E4 _ _ _ _', highpass: 220, attack: 2, sustain: 0.9, step: 1.04, lowpass: [500, 3200], volume: 0.7 },
  ],
} satisfies SoundRecipe;
