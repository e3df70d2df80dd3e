import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { playOnce } from '../effects/playOnce';
import type { ModuleFishBase } from './ModuleFishBase';

/** Plays an effect over a fish that is in the sea, or elsewhere. It stays there when the fish has gone. `done` as with `playOnce`. */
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
