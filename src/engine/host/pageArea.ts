import type { Point } from '../Matrix';
import type { Node } from '../Node';

/** Converts a point of the scene to one of the page, in CSS pixels from the upper left. */
export type ToPage = (point: Point) => Point;

/**
 * Returns a node's area on the page: its upper left corner, its size, how far it is rotated around that corner, and the number of CSS
 * pixels for one of the node's units.
 */
export function pageArea(node: Node, toPage: ToPage) {
  const left = -node.anchorX * node.width;
  const top = (1 - node.anchorY) * node.height;
  const corner = (x: number, y: number) => toPage(node.convertToWorldSpace({ x: left + x, y: top - y }));
  const [from, across, down] = [corner(0, 0), corner(node.width, 0), corner(0, node.height)];
  const width = Math.hypot(across.x - from.x, across.y - from.y);
  const height = Math.hypot(down.x - from.x, down.y - from.y);
  return { left: from.x, top: from.y, width, height, turn: Math.atan2(across.y - from.y, across.x - from.x), scale: width / node.width };
}
