import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';

/**
 * Shows a prefab at a point of the screen as soon as it is loaded. `shown` is called with its node before the hooks run. It is called with
 * null if the prefab can't be loaded or the layer has been destroyed.
 */
export function showPrefab(layer: Node, path: string, place: Point, shown?: (node: Node | null) => void): void {
  assets.load('prefab', `Prefabs/${path}`, (_error, prefab) => {
    const node = layer.isValid ? (prefab?.instantiate() ?? null) : null;
    if (node) node.position = layer.convertToNodeSpace(place);
    shown?.(node);
    if (node) layer.addChild(node);
  });
}
