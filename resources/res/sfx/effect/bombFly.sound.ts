import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A bomb falls: the pitch of its whistle drops for half a second, until it hits. */
export default {
  volume: 0.34,
  layers: [{ wave: 'sine', note: 'A5', bend: [9, 5, -4, -14], attack: 0.04, sustain: 0.9, release: 0.1, notes: 'x _ _ _ _', reverb: 0.15 }],
} satisfies SoundRecipe;
