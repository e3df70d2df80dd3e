import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { sing } from '../../../../tools/sound/creatures';
import { after, boom, faint } from '../../../../tools/sound/effects';

/** The moon lady's great attack: she gathers the moonlight, and shoots five balls of light. */
export default {
  volume: 1.05,
  room: 3,
  layers: [
    ...sing('a', { notes: 'D4+A4 _ _ _ F#4+D5 _ _ _ _ _', step: 0.15, attack: 0.3, release: 0.6, reverb: 0.5 }),
    { ...glass, notes: 'A6 D7 F#7 A6 B6 D7 F#6 A6 D7', step: 0.09, at: 0.3, volume: 0.4, reverb: 0.5 },
    ...[1.5, 1.85, 2.2, 2.55].flatMap((at, i) => after(at, faint(0.5 + 0.1 * i, boom(0.5)))),
    ...after(2.9, boom(1.6)),
  ],
} satisfies SoundRecipe;
