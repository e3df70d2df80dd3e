import type { Point } from '#engine/Matrix';
import { rad } from '#GameUtils/angles';

/** The greatest distance of a fish's middle from the beam's middle at which the fish is hit. */
const reach = 75;
/** The length of the beam from the end of the cannon. */
const longest = 1140;

/**
 * Returns the fish that a beam hits, the nearest to the cannon first. Points are on the screen, `angle` is in degrees clockwise from
 * straight up.
 */
export function inBeam<Fish>(from: Point, angle: number, fish: readonly { one: Fish; at: Point }[]): Fish[] {
  const [x, y] = [Math.sin(rad(angle)), Math.cos(rad(angle))];
  return fish
    .map(({ one, at }) => {
      const [dx, dy] = [at.x - from.x, at.y - from.y];
      return { one, along: dx * x + dy * y, aside: Math.abs(dx * y - dy * x) };
    })
    .filter(({ along, aside }) => along > 0 && along < longest && aside < reach)
    .sort((a, b) => a.along - b.along)
    .map(({ one }) => one);
}
