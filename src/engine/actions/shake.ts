import type { Action } from './Action';
import { repeat, repeatForever, sequence } from './flow';
import { moveBy } from './moves';

/** Moves the node quickly to and fro, `times` times, or for ever if that is 0. */
export function shake(distance = 10, times = 0): Action {
  const way = distance || 10;
  const once = sequence(moveBy(0.02, way, way), moveBy(0.04, -2 * way, -2 * way), moveBy(0.02, way, way));
  return times > 0 ? repeat(once, times) : repeatForever(once);
}
