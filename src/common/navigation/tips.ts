import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { Button } from '#engine/controls/Button';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { consoleLog } from '#GameUtils/consoleLog';
import { i18nMgr } from '#i18n/i18nMgr';
import { showWin4 } from './windows';

interface Tip {
  /** Text or text key; with an empty one the tip shows the item's card. */
  desc: string;
  itemid: number;
}

/** How far above a node's middle its tip stands. */
const above = 50;

/** Explains something at a point of the screen. */
export function showWin3Tips(position: Point, info: Tip | null = null): void {
  showWin4('Win3Tips', (_window, tips) => tips.onShowTips(info, position));
}

export function showItemTipsByDes(node: Node, text: string): void {
  if (text) showWin3Tips(over(node), { desc: text, itemid: 0 });
}

/** Mode 0 shows the item's description, if it has one; mode 1 its card. */
export function showItemTipsByID(node: Node, itemid: number, mode = 0): void {
  const key = CannonData.isCannonorWing(itemid) ? CannonData.getCfg(itemid)?.ItemDesc : FuncCfg.getItemDataByID(itemid)?.Description;
  if (mode === 1) showWin3Tips(over(node), { desc: '', itemid });
  else if (key) showWin3Tips(over(node), { desc: i18nMgr._getLabel(key), itemid });
}

/** From now on a tap on the node explains the item, and does nothing else. */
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
