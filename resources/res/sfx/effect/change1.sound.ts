import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass, zheng } from '../../../../tools/sound/band';
import { after, boom, faint, rush } from '../../../../tools/sound/effects';

/** The moon lady's usual attack: moonlight falls into the sea four times. */
export default {
  volume: 0.88,
  room: 2.6,
  layers: [
    rush(1, [600, 3000, 900], { volume: 0.6 }),
    { ...zheng, notes: 'D6 B5 A5 F#5 E5 D5 B4 A4', step: 0.05, at: 0.2, reverb: 0.4 },
    ...[1.3, 1.9, 2.5, 2.9].flatMap((at, i) => [
      ...after(at, faint(0.6 + 0.12 * i, boom(0.6))),
      { ...glass, notes: 'A6 F#6 D6', step: 0.04, at, decay: 0.6, volume: 0.4, reverb: 0.4 },
    ]),
  ],
} satisfies SoundRecipe;
