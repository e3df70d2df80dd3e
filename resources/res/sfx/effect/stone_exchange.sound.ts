import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** Stones are ground against each other, and something shiny is left. */
export default {
  volume: 0.56,
  layers: [
    { wave: 'noise', bandpass: [900, 500, 1200], resonance: 2, notes: 'x x x', step: 0.13, attack: 0.03, decay: 0.12 },
    ...after(0.4, [sparkle('A5 D6 F#6 A6 D7')]),
    { ...vibes, notes: 'D5+A5', at: 0.62, decay: 1, volume: 0.7, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
