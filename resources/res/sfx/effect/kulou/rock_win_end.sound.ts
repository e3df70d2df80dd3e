import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar } from '../../../../../tools/sound/band';

/** The last chord of the concert, and the audience. */
export default {
  volume: 1.35,
  room: 2.2,
  layers: [
    { ...guitar, notes: 'D3+A3+D4 . D3+A3+D4 . G3+D4+G4 . A3+E4+A4 . D3+A3+D4+F#4 _ _ _ _ _ _ _', step: 0.09, reverb: 0.25 },
    { ...drumKit.crash, at: 0.72, volume: 0.4 },
    { wave: 'noise', bandpass: [900, 1600, 1000], detune: 30, at: 0.8, attack: 0.5, decay: 2, volume: 0.6 },
  ],
} satisfies SoundRecipe;
