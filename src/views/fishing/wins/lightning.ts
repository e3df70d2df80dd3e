import { call, delay, sequence } from '#engine/actions/index';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { playOnce } from '../effects/playOnce';

const thunder = 'res/ani/powers/thunder';
/** Seconds until the cloud strikes, and seconds in which the lightning reaches all other fish. */
const strikes = 0.16;
const runs = 0.5;
/** The length of a bolt in its picture. */
const reach = 300;

/** Shows lightning that strikes a fish and leaps from there to all others, each time to the nearest. All points are on the screen. */
export function strikeAll(layer: Node, first: Point, others: readonly Point[]): void {
  playOnce(layer, thunder, 'animation', first);
  const left = [...others];
  let from = first;
  for (let leaps = 0; left.length > 0; leaps++) {
    const distances = left.map(({ x, y }) => Math.hypot(x - from.x, y - from.y));
    const [to = from] = left.splice(distances.indexOf(Math.min(...distances)), 1);
    leap(layer, from, to, strikes + (runs * leaps) / others.length);
    from = to;
  }
}

/**
 * Shows a bolt that leaps from one point to another after some seconds. `done` is called even if the bolt can't be loaded, but not if the
 * layer has been destroyed.
 */
export function leap(layer: Node, from: Point, to: Point, after: number, done?: () => void): void {
  const [begins, ends] = [layer.convertToNodeSpace(from), layer.convertToNodeSpace(to)];
  const [dx, dy] = [ends.x - begins.x, ends.y - begins.y];
  const node = new Node('leap');
  node.position = begins;
  node.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  node.setScale(Math.hypot(dx, dy) / reach, 1);
  layer.addChild(node);
  node.runAction(
    sequence(
      delay(after),
      call(() =>
        playOnce(node, thunder, 'link', null, () => {
          node.destroy();
          done?.();
        }),
      ),
    ),
  );
}
