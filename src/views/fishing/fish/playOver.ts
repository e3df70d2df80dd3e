import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { playOnce } from '../effects/playOnce';
import type { ModuleFishBase } from './ModuleFishBase';

/**
 * Plays an effect over a fish, or in another place of the sea. The effect stays there if the fish goes. `done` is called as in `playOnce`.
 */
export function playOver(
  { node }: ModuleFishBase,
  path: string,
  animation: string,
  done: () => void = () => {},
  { x, y }: Point = node,
): void {
  const place = new Node(animation);
  place.setPosition(x, y);
  node.parent?.addChild(place, node.zIndex + 1);
  playOnce(place, path, animation, null, () => {
    place.destroy();
    done();
  });
}
