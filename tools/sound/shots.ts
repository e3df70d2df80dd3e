import type { EffectRecipe, Layer } from '#engine/audio/SoundRecipe';

/**
 * The shortest time between two shots that are heard, in seconds. The quickest cannon fires a little slower, so players hear all their own
 * shots, and those of others between them.
 */
const every = 0.11;

/**
 * The sound of a cannon's shot. Players hear many of them each second for hours, so it takes only a tenth of a second, has no very low or
 * high tones and no echo, and varies each time. `colour` makes the families of cannons sound different.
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
