import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, faint, rush, zap } from '../../../../../tools/sound/effects';

/** The thunder god's hammer is raised, and clouds gather around it. */
export default {
  volume: 0.94,
  room: 2.2,
  layers: [
    rush(1.5, [200, 700, 2200]),
    { wave: 'saw', note: 'D3', bend: [0, 7, 12], vibrato: { hertz: 24, semitones: 1 }, lowpass: 1500, attack: 1, decay: 0.5, volume: 0.5 },
    ...after(1, faint(0.4, zap('D6', 0.5))),
  ],
} satisfies SoundRecipe;
