import { loop } from '#engine/Loop';
import type { Node } from '#engine/Node';
import { program } from '#engine/time/Timers';

/**
 * Calls back once, in the step after the node has been destroyed for whatever reason. By then the tree has settled, and if the node
 * went with its scene, the new scene is there. Null counts as a node that has gone.
 */
export function whenGone(node: Node | null, call: () => void): void {
  const look = () => {
    if (node?.isValid) return;
    loop.timers.cancel(program, look);
    call();
  };
  loop.timers.schedule(program, look, 0, Number.POSITIVE_INFINITY, 0);
}
