import { loop } from '#engine/Loop';
import type { Node } from '#engine/Node';
import { program } from '#engine/time/Timers';

/**
 * Calls back once in the step after a node was destroyed, whatever ended it: by then the tree has settled, and a new scene
 * stands if it went with the old one. No node counts as gone.
 */
export function whenGone(node: Node | null, call: () => void): void {
  const look = () => {
    if (node?.isValid) return;
    loop.timers.cancel(program, look);
    call();
  };
  loop.timers.schedule(program, look, 0, Number.POSITIVE_INFINITY, 0);
}
