/*
 * Sets the title's picture at once, while the gate's skeleton is loaded and put on later, in a
 * callback.
 */
import { ResManager } from '#common/res/ResManager';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import { i18nSprite } from '#i18n/i18nSprite';
import type { RoomRow } from '#rules/Tables';

/** Shows the gate of a room and its name, for windows about that room. */
export function dressGate(gate: Skeleton, title: Node, { GameName, Level }: RoomRow): void {
  const isTemple = GameName === 'temple';
  const name = title.getComponent(i18nSprite);
  if (name) name.string = isTemple ? `lobby/${Level === 1 ? 'JadeMode' : 'GoldenMode'}` : `lobby/${Level}`;
  const skeleton = isTemple ? 'res/ani/lobby/temple' : `res/ani/lobby/classics/rukou${Level}`;
  ResManager.instance().loadSpine(skeleton, (_error, data) => {
    // The gate may have been destroyed while its skeleton was loading.
    if (!data || !gate.isValid) return;
    gate.data = data;
    // Both levels of the temple share one skeleton, so level 1 differs only by its animation.
    gate.setAnimation(0, isTemple && Level === 1 ? 'animation02' : 'animation01', true);
  });
}
