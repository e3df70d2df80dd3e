import { ResManager } from '#common/res/ResManager';
import { NewHandData } from '#data/NewHandData';
import type { Node } from '#engine/Node';
import { NewPlayerHand } from '#GamePrefab/NewPlayerHand';

/** The name under which the seen steps of the first week are stored. */
const guide = 'playerSev';

/**
 * Shows a step of the first week once, with a hand that points at `place`. The hand disappears together with `place`. Returns whether the
 * step was new. `came` is called when the hand has loaded.
 */
export function pointOut(place: Node, step: number, side: 1 | -1, came: (hand: NewPlayerHand) => void): boolean {
  if (NewHandData.readLocalReocde(guide, step) > 0) return false;
  NewHandData.saveToLocal(guide, step);
  ResManager.instance().loadPrefab('Prefabs/NewPlayerHand', (_error, prefab) => {
    if (!prefab || !place.isValid) return;
    const hand = ResManager.instance().instantiateNode(prefab).getComponent(NewPlayerHand) as NewPlayerHand;
    place.addChild(hand.node, 50);
    hand.setTipType(step, side);
    came(hand);
  });
  return true;
}
