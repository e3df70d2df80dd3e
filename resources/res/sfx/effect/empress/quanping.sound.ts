import { brass, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass, gong, warDrum, zheng } from '../../../../../tools/sound/band';
import { sing } from '../../../../../tools/sound/creatures';
import { after, boom, rush, sparkle, thud } from '../../../../../tools/sound/effects';

/** The empress comes: the palace gate closes, somebody knocks twice, and it opens. */
export default {
  volume: 1,
  room: 2.8,
  hush: true,
  layers: [
    rush(0.32, [2200, 500], { volume: 0.5 }),
    ...after(0.28, boom(0.8)),
    { ...gong, note: 'E3', at: 0.3, volume: 0.8, reverb: 0.4 },
    ...[0.72, 0.98].flatMap((at) => [
      ...after(at, thud({ volume: 1.1, reverb: 0.3 })),
      { ...metal, notes: 'E5+B5', at, decay: 0.3, volume: 0.5 },
    ]),
    { ...glass, notes: 'E6 B6 E7', step: 0.07, at: 1.18, volume: 0.45, reverb: 0.4 },
    // The doors turn on their hinges.
    { wave: 'noise', bandpass: [160, 420, 900], resonance: 1.2, attack: 0.5, decay: 0.7, at: 1.45, volume: 0.55, reverb: 0.3 },
    { ...zheng, notes: 'E4 G4 B4 D5 E5 G5 B5 D6 E6 G6 B6', step: 0.07, at: 1.5, volume: 0.5, reverb: 0.4 },
    { ...warDrum, notes: 'x, x, x, x x x x . x', step: 0.09, at: 1.5, volume: 0.5 },
    ...sing('a', { notes: 'E4+B4 _ _ _ E4+B4+E5 _ _ _ _ _', step: 0.13, at: 1.85, attack: 0.2, release: 0.6, volume: 0.32, reverb: 0.5 }),
    { ...brass, notes: 'E4+B4 . E4+B4 G4+D5 _ B4+E5 _ _ _ _ _', step: 0.12, at: 2.05, volume: 0.5, reverb: 0.35 },
    { ...gong, note: 'E3', at: 2.62, volume: 0.6, reverb: 0.4 },
    { ...sparkle('B6 A6 E6 D7 B6 E7 D7 B7', 0.08), at: 2.5 },
  ],
} satisfies SoundRecipe;
