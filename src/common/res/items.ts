import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { Button } from '#engine/controls/Button';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { i18nMgr } from '#i18n/i18nMgr';
import { firstVipCannon } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import { showWin3Tips } from '../navigation/tips';
import { doubleClickAvoid } from '../windows/clicks';
import { PaoWinAni } from './cannons';
import { setSpriteFrame } from './loading';
import { resPaths } from './resPaths';

const tapSize = 100;
const wing = 1;
const wingScale = 0.7;
/** Stands among awards, but is the plain cannon with its second barrel, also for who hasn't got that yet. */
const [doubleBarrel, plainCannon] = [ItemId.DoubleBarrel, firstVipCannon];
const withBothBarrels = { AniPath: 'res/ani/pao/v0shuang' };

/** A node that shows an item about its middle: its picture, or the cannon or wings that it is, alive. */
export function imgItem(id: number, grey = false): Node {
  return imgItemEx(new Node('item'), id, grey);
}

/** Shows an item in a node in place of what the node showed. A first child with a picture of its own is used for the item's. */
export function imgItemEx(node: Node | null, id: number, grey = false): Node {
  if (!node) return imgItem(id, grey);
  const cannon = BagData.getCannonCfg(id === doubleBarrel ? plainCannon : id);
  const look = cannon && id === doubleBarrel ? { ...cannon, ...withBothBarrels } : cannon;
  let picture = node.children[0]?.getComponent(Sprite);
  if (look || !picture) node.destroyAllChildren();
  if (look) {
    const preview = PaoWinAni(look);
    if (look.CannonType === wing) preview.setScale(wingScale);
    node.addChild(preview);
    return node;
  }
  if (!picture) {
    picture = new Node('picture').addComponent(Sprite);
    node.addChild(picture.node);
  }
  picture.grey = grey;
  setSpriteFrame(picture, resPaths.imgItemPath(id));
  return node;
}

/** An item that explains itself when it is tapped. */
export function itemTips(id: number): Node {
  const node = new Node('item');
  node.addChild(imgItem(id));
  return tappable(node, () => {
    const desc = i18nMgr._getLabel(FuncCfg.getItemDataByID(id)?.Description ?? '');
    showWin3Tips(node.worldPosition, { itemid: id, desc });
  });
}

/** An item that can be tapped. */
export function imgItemTips(id: number, onClick: (node: Node, id: number) => void): Node {
  const node = imgItem(id);
  return tappable(node, () => onClick(node, id));
}

/** An item's picture a little above the node, to fly off from it. */
export function imgItemAni(id: number): Node {
  const node = new Node('item');
  const picture = new Node('picture').addComponent(Sprite);
  picture.node.y = 50;
  node.addChild(picture.node);
  setSpriteFrame(picture, resPaths.imgItemPath(id));
  return node;
}

/** A player's head picture in its frame. */
export function imgHeadIco(id: number): Node {
  const node = new Node('head');
  const picture = new Node('picture').addComponent(Sprite);
  const frame = new Node('frame').addComponent(Sprite);
  frame.customSize = true;
  frame.node.setSize(90, 90);
  frame.node.setPosition(-2, -2);
  for (const part of [picture, frame]) node.addChild(part.node);
  setSpriteFrame(picture, resPaths.imgIco(id));
  setSpriteFrame(frame, resPaths.imgLobby('headiconbg'));
  return node;
}

function tappable(node: Node, tapped: () => void): Node {
  node.setSize(tapSize, tapSize);
  node.addComponent(Button);
  node.events.on('click', (event: TouchEvent) => {
    doubleClickAvoid(event);
    tapped();
  });
  return node;
}
