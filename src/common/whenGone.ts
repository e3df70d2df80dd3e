import { loop } from '#engine/Loop';
import type { Node } from '#engine/Node';

/** Never sleeps, as the nodes that are watched do. */
const watcher = { life: { on: true, dead: false } };

/**
 * Calls back once in the step after a node was destroyed, whatever ended it: by then the tree has settled, and a new scene
 * stands if it went with the old one. No node counts as gone.
 */
export function whenGone(node: Node | null, call: () => void): void {
  const look = () => {
    if (node?.isValid) return;
    loop.timers.cancel(watcher, look);
    call();
  };
  loop.timers.schedule(watcher, look, 0, Number.POSITIVE_INFINITY, 0);
}
