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
/** The second barrel is shown as the plain cannon with both barrels, even if the player hasn't unlocked them. */
const [doubleBarrel, plainCannon] = [ItemId.DoubleBarrel, firstVipCannon];
const withBothBarrels = { AniPath: 'res/ani/pao/v0shuang' };

/** A node that shows an item in its middle: the item's picture, or an animated cannon or pair of wings. */
export function imgItem(id: number, grey = false): Node {
  return imgItemEx(new Node('item'), id, grey);
}

/** Shows an item in a node, instead of what the node showed before. If the first child has a sprite, the picture goes there. */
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

/** An item that calls `onClick` when it is tapped. */
export function imgItemTips(id: number, onClick: (node: Node, id: number) => void): Node {
  const node = imgItem(id);
  return tappable(node, () => onClick(node, id));
}

/** An item's picture a little above its node, from where it can fly away. */
export function imgItemAni(id: number): Node {
  const node = new Node('item');
  const picture = new Node('picture').addComponent(Sprite);
  picture.node.y = 50;
  node.addChild(picture.node);
  setSpriteFrame(picture, resPaths.imgItemPath(id));
  return node;
}

/** A player's picture in its frame. */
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
