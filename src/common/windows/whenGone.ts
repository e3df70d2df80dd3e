import { loop } from '#engine/Loop';
import type { Node } from '#engine/Node';
import { program } from '#engine/time/Timers';

/**
 * Calls `call` once, in the step after the node has been destroyed for whatever reason. If the node was destroyed together with its scene,
 * the new scene is running by then. Null counts as a destroyed node.
 */
export function whenGone(node: Node | null, call: () => void): void {
  const look = () => {
    if (node?.isValid) return;
    loop.timers.cancel(program, look);
    call();
  };
  loop.timers.schedule(program, look, 0, Number.POSITIVE_INFINITY, 0);
}
