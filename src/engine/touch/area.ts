import type { Node } from '../Node';

/** Whether a point of the scene lies on the node's own area, or at most `slack` outside of it. `slack` is in the node's units. */
export function isOver(node: Node, x: number, y: number, slack = 0): boolean {
  const place = placeOn(node, x, y);
  if (!place) return false;
  const across = slack / node.width;
  const up = slack / node.height;
  return place.x >= -across && place.x <= 1 + across && place.y >= -up && place.y <= 1 + up;
}

/** Whether a point of the scene lies on the ellipse that fills the node's area. */
export function isOverEllipse(node: Node, x: number, y: number): boolean {
  const place = placeOn(node, x, y);
  return place !== null && (place.x - 0.5) ** 2 + (place.y - 0.5) ** 2 <= 0.25;
}

/** The point's place in the area, from the lower left (0, 0) to the upper right (1, 1). Null if the node has no area. */
function placeOn(node: Node, x: number, y: number): { x: number; y: number } | null {
  const { a, b, c, d } = node.world;
  if (a * d === b * c || node.width === 0 || node.height === 0) return null;
  const point = node.convertToNodeSpace({ x, y });
  return { x: point.x / node.width + node.anchorX, y: point.y / node.height + node.anchorY };
}
