import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

/** Distance between the middle of the tapped node and the middle of the card. */
const aside = 190;
/** Half the card's size, with a margin. */
const [halfWidth, halfHeight] = [155, 260];

/** Shows an item's card beside the tapped node, on the side that has enough space. */
export function showItemCard(cell: Node, id: number): void {
  if (!FuncCfg.getItemDataByID(id)) return;
  const at = cell.worldPosition;
  const [x, y] = [at.x - stage.width / 2, at.y - stage.height / 2];
  const beside = x + aside + halfWidth < stage.width / 2 ? x + aside : x - aside;
  const room = Math.max(0, stage.height / 2 - halfHeight);
  Mgr.showWin3('Win3BagTips', (_window, tips) => tips.init(id, beside, Math.max(-room, Math.min(y, room))));
}
