import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import type { CannonRow } from '#rules/Tables';
import { ModuleSpineAni } from '../animations/ModuleSpineAni';
import { DemoCannon } from '../items/DemoCannon';

/** How far a cannon's middle lies above the point around which it turns. */
const middle = 36;
/** The same for a pair of wings. */
const wingMiddle = 22;

/** The scale for cannons and wings that are shown as items. They are drawn in the size that the room needs. */
export const asItem = 0.5;

/** The heights of previews that stand higher or lower than the others. */
const heights: Readonly<Record<number, readonly number[]>> = {
  15: [10201],
  [-10]: [10212, 10213],
  [-20]: [10205, 10206, 10209, 10210],
  [-28]: [
    10215, 10226, 10227, 10228, 10229, 10233, 10234, 10236, 10237, 10238, 10239, 10240, 10241, 10242, 10244, 10248, 10249, 10250, 10251,
    10252, 90011, 90012,
  ],
  [-50]: [10235],
};
const heightOf = new Map(Object.entries(heights).flatMap(([height, cannons]) => cannons.map((id) => [id, Number(height)])));

/** The positions of right wings that would otherwise overlap or touch the left ones. The left wings mirror them. */
const wingPlaces: Readonly<Partial<Record<number, Point>>> = {
  10305: { x: 15, y: 0 },
  10306: { x: 15, y: -15 },
  10321: { x: 0, y: -25 },
  10328: { x: 0, y: -25 },
};

/** The position of a cannon's preview. It makes all cannons seem equally high. */
export function getPaoPos(cannon: number, dy = 0): Point {
  return { x: 0, y: (heightOf.get(cannon) ?? 0) + dy };
}

/** An animated cannon or pair of wings. Without a row, the node is empty. */
export function PaoWinAni(row: CannonRow | null | undefined): Node {
  const node = new Node('preview');
  if (!row) return node;
  if (row.CannonType === 0) {
    node.position = getPaoPos(row.ItemId);
    const cannon = ModuleSpineAni.new(row.AniPath, 'stand', 0, -middle).addto(node);
    cannon.setTimeScale(0.5);
    cannon.play(true);
    return node;
  }
  const { x, y } = wingPlaces[row.ItemId] ?? { x: 0, y: 0 };
  for (const side of [1, -1]) {
    const wing = ModuleSpineAni.new(row.AniPath, 'standby')
      .addto(node)
      .pos(side * x, y - wingMiddle)
      .scale(side, 1);
    wing.setAnimationCacheMode('shared');
    wing.play(true);
  }
  return node;
}

/** A cannon that shows how it fires and what it can win. */
export function crtActivityCannon(row: CannonRow): Node {
  const node = new Node('cannon');
  node.addComponent(DemoCannon).row = row;
  return node;
}
