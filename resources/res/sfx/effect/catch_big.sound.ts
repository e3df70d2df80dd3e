import { bass, brass, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, coins, faint, sparkle } from '../../../../tools/sound/effects';

/** A large fish is caught: a wave, and a fanfare. */
export default {
  volume: 0.8,
  room: 1.8,
  hush: true,
  layers: [
    ...faint(0.6, boom(0.8)),
    { ...brass, notes: 'A4+D5 . A4+D5 D5+F#5 _ F#5+A5+D5 _ _ _ _ _', step: 0.1, at: 0.1, volume: 0.8, reverb: 0.25 },
    { ...bass, notes: 'D3 . D3 A2 _ D3 _ _ _ _', step: 0.1, at: 0.1, volume: 0.6 },
    { ...vibes, notes: 'D6 F#6 A6', step: 0.06, at: 0.6, decay: 1.2, volume: 0.45, reverb: 0.3 },
    ...after(0.6, [...faint(0.45, coins(0.9)), sparkle('D6 F#6 A6 D7 F#7', 0.06)]),
  ],
} satisfies SoundRecipe;
