import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar, warDrum } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** The item "Frenzy": drums that get faster, and a flame. */
export default {
  volume: 0.88,
  room: 1,
  layers: [
    { ...warDrum, note: 'A2', notes: 'x . . x . x x x', step: 0.075, decay: 0.25, drive: 2, volume: 0.6 },
    { ...guitar, notes: 'D4+A4 _ _ _ _', step: 0.09, at: 0.5, bend: [-5, 0, 0], volume: 0.8, reverb: 0.2 },
    { ...guitar, notes: 'D5 F#5 A5 D6', step: 0.045, at: 0.52, decay: 0.2, sustain: 0, volume: 0.35 },
    rush(0.75, [350, 1200, 3200], { at: 0.1, volume: 0.6 }),
  ],
} satisfies SoundRecipe;
