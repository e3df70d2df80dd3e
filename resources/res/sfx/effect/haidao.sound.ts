import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { sing } from '../../../../tools/sound/creatures';
import { after } from '../../../../tools/sound/effects';

/** The pirate is caught: an accordion, and an angry voice. */
export default {
  volume: 0.63,
  layers: [
    {
      wave: 'square',
      notes: 'D4+F#4 . A4+D4 . F#4+A4 D5+F#4 _ _',
      step: 0.1,
      lowpass: 2200,
      sustain: 0.8,
      release: 0.05,
      detune: 14,
      volume: 0.6,
    },
    ...after(0.75, sing('a', { note: 'D3', bend: [2, 0, -5], vibrato: { hertz: 18, semitones: 0.8 }, notes: 'x _ _ _', volume: 0.9 })),
  ],
} satisfies SoundRecipe;
