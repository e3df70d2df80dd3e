import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** The item "Split", which makes three shots out of one: a note in the middle, one on the left and one on the right. */
export default {
  volume: 0.76,
  room: 0.9,
  layers: [
    rush(0.3, [600, 2000, 900], { volume: 0.45 }),
    { ...marimba, notes: 'D5', decay: 0.4, reverb: 0.15 },
    { ...marimba, notes: 'A5', at: 0.13, decay: 0.4, pan: -0.9, reverb: 0.2 },
    { ...marimba, notes: 'D6', at: 0.21, decay: 0.4, pan: 0.9, reverb: 0.2 },
    { wave: 'sine', note: 'D4', bend: [0, 7, 12], attack: 0.02, decay: 0.25, detune: 40, volume: 0.6 },
  ],
} satisfies SoundRecipe;
