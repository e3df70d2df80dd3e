import { playStrip } from '#common/animations/strips';
import type { Sprite } from '#engine/draw/Sprite';

/** Pictures of a blow, by the names of their folder and of the first and last of them. */
const blows = {
  attack: ['jisha2', 1, 5],
  storm: ['jisha1', 0, 9],
  egg: ['zadan', 0, 8],
} as const;

/** Plays a blow once, and goes on when it is over. */
export function playBlow(sprite: Sprite, blow: keyof typeof blows): Promise<void> {
  const [name, first, last] = blows[blow];
  return new Promise((goOn) => playStrip(sprite, `res/ani/activity/${name}/`, `${name}_`, last, { done: goOn, first }));
}
