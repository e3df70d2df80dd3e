import { brass, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../tools/sound/band';
import { after, coins, faint, rush, sparkle } from '../../../../tools/sound/effects';

/** The plate with the prize appears: a small gong, a bright chord, and coins. */
export default {
  volume: 0.87,
  room: 1.8,
  hush: true,
  layers: [
    rush(0.18, [500, 2200], { volume: 0.4 }),
    ...after(0.12, [
      { ...gong, note: 'D4', decay: 1.4, volume: 0.8, reverb: 0.3 },
      { ...brass, notes: 'D4+A4+D5+F#5 _ _ _', step: 0.09, volume: 0.6, reverb: 0.25 },
      { ...metal, notes: 'D6 A6 D7', step: 0.05, decay: 0.8, volume: 0.6, reverb: 0.3 },
    ]),
    ...after(0.3, [...faint(0.6, coins(0.8)), sparkle()]),
  ],
} satisfies SoundRecipe;
