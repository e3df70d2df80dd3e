import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, thud } from '../../../../tools/sound/effects';

/** A bomb flies to its fish: its fuse hisses, and it dives. */
export default {
  volume: 0.57,
  layers: [
    { wave: 'noise', highpass: 4000, attack: 0.05, decay: 0.9, volume: 0.4 },
    { wave: 'sine', note: 'D6', bend: [5, 2, -5, -14], vibrato: { hertz: 9, semitones: 0.3 }, attack: 0.1, decay: 1.2 },
    ...after(0.95, thud()),
  ],
} satisfies SoundRecipe;
