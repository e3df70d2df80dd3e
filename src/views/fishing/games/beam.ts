import type { Point } from '#engine/Matrix';
import { rad } from '#GameUtils/angles';

/** A fish whose middle is so near to the beam's is in it. */
const reach = 75;
/** How far it goes from the cannon's mouth. */
const longest = 1140;

/** Where the fish are that a beam touches, the nearest to the cannon first. Points are the screen's, `angle` is clockwise from straight up. */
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
