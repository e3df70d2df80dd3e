import { CircleCollider } from '#engine/collision/CircleCollider';
import { PolygonCollider } from '#engine/collision/PolygonCollider';
import type { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { FishRow } from '#rules/Tables';

/**
 * Adds the areas where a fish can be hit. They follow its picture. Returns how far they reach from the fish's middle, before it is scaled.
 */
export function addHitShape(node: Node, { kindId, circle, vertex }: FishRow): number {
  if (circle.length % 3 > 0) report(new Error(`the circles of kind ${kindId} are incomplete`), 'CfgFish');
  let reach = 0;
  for (let i = 0; circle.length % 3 === 0 && i < circle.length; i += 3) {
    const [x = 0, y = 0, radius = 0] = circle.slice(i, i + 3);
    Object.assign(node.addComponent(CircleCollider), { offset: [x, y], radius });
    reach = Math.max(reach, Math.hypot(x, y) + radius);
  }
  if (vertex.length > 0) node.addComponent(PolygonCollider).points = vertex;
  for (let i = 0; i < vertex.length; i += 2) reach = Math.max(reach, Math.hypot(vertex[i] ?? 0, vertex[i + 1] ?? 0));
  return reach;
}
