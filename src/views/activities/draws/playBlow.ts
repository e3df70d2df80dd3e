import { playStrip } from '#common/animations/strips';
import type { Sprite } from '#engine/draw/Sprite';

/** The pictures of each animation: the name of their folder, and the numbers of the first and the last one. */
const blows = {
  attack: ['jisha2', 1, 5],
  storm: ['jisha1', 0, 9],
  egg: ['zadan', 0, 8],
} as const;

/** Plays the animation of a blow once. Resolves when it is over. */
export function playBlow(sprite: Sprite, blow: keyof typeof blows): Promise<void> {
  const [name, first, last] = blows[blow];
  return new Promise((goOn) => playStrip(sprite, `res/ani/activity/${name}/`, `${name}_`, last, { done: goOn, first }));
}
