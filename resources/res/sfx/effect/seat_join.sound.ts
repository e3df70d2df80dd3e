import { marimba, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { thud } from '../../../../tools/sound/effects';

/** A player takes a seat: a step on wood, and a greeting. */
export default {
  volume: 0.64,
  room: 0.8,
  layers: [
    ...thud({ note: 'A2', decay: 0.12, volume: 0.5 }),
    { ...marimba, notes: 'A4 D5 . F#5', step: 0.07, at: 0.08, decay: 0.3, reverb: 0.15 },
    { ...vibes, notes: 'A5', at: 0.29, decay: 0.7, volume: 0.5, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
