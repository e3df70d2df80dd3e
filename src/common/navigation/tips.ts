import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { Button } from '#engine/controls/Button';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { consoleLog } from '#GameUtils/consoleLog';
import { i18nMgr } from '#i18n/i18nMgr';
import { showWin4 } from './windows';

interface Tip {
  /** A text or its key. If it is empty, the tip shows the item's card. */
  desc: string;
  itemid: number;
}

/** How far above a node's middle its tip appears. */
const above = 50;

/** Shows an explanation at a point of the screen. */
export function showWin3Tips(position: Point, info: Tip | null = null): void {
  showWin4('Win3Tips', (_window, tips) => tips.onShowTips(info, position));
}

export function showItemTipsByDes(node: Node, text: string): void {
  if (text) showWin3Tips(over(node), { desc: text, itemid: 0 });
}

/** Explains an item. Mode 0 shows its description, if it has one; mode 1 shows its card. */
export function showItemTipsByID(node: Node, itemid: number, mode = 0): void {
  const key = CannonData.isCannonorWing(itemid) ? CannonData.getCfg(itemid)?.ItemDesc : FuncCfg.getItemDataByID(itemid)?.Description;
  if (mode === 1) showWin3Tips(over(node), { desc: '', itemid });
  else if (key) showWin3Tips(over(node), { desc: i18nMgr._getLabel(key), itemid });
}

/** Makes a tap on the node explain an item. This replaces all other click handlers of the node. */
export function addItemTipEvent(node: Node, itemid: number, mode = 0): void {
  const button = node.getComponent(Button) ?? node.addComponent(Button);
  button.clicks = [];
  node.events.off('click');
  node.events.on('click', () => {
    consoleLog('===================clicked=====');
    showItemTipsByID(node, itemid, mode);
  });
}

function over(node: Node): Point {
  const { x, y } = node.worldPosition;
  return { x, y: y + above };
}
