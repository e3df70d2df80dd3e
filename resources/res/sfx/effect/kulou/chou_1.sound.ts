import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar, warDrum } from '../../../../../tools/sound/band';

/** The skeleton king's pool appears: eight seconds of drums, until its reel starts to turn. */
export default {
  volume: 0.77,
  layers: [
    { ...warDrum, notes: 'x . . x . . x . . x . . x . . x . . x . . x . . x . x . x . x . x . x x x x x x x', step: 0.2, note: 'E2' },
    { ...drumKit.snare, notes: 'x x x x x x x x x x x x x x x x x x x', step: 0.1, at: 6.3, volume: 0.25 },
    { ...guitar, notes: 'E3+B3+E4 _ _ _ _ _ _ _', highpass: 220, attack: 3.5, sustain: 0.9, step: 1.02, lowpass: [500, 3200], volume: 0.7 },
  ],
} satisfies SoundRecipe;
