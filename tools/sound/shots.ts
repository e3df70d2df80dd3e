import type { EffectRecipe, Layer } from '#engine/audio/SoundRecipe';

/** Seconds, just below the quickest cannon's rhythm: all own shots are heard, and those of others where there is room between them. */
const every = 0.11;

/**
 * A cannon's shot. Four players fire six a second, for hours: it is over after a tenth of a second, soft at both ends
 * of what can be heard, without a room, and never twice the same. `colour` tells the families of cannons apart.
 */
export function shot(colour: Layer[], push = 1): EffectRecipe {
  return {
    volume: 0.63,
    vary: 0.04,
    every,
    layers: [
      { wave: 'triangle', note: 'D4', bend: [17, 5, 0, -4], lowpass: 1900, highpass: 220, decay: 0.1, volume: push },
      { wave: 'noise', bandpass: [1300, 600], decay: 0.045, volume: 0.45 * push },
      ...colour,
    ],
  };
}
