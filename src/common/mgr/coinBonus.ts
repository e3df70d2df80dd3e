import type { Node } from '#engine/Node';
import { BagData } from '../../data/BagData';
import { ResManager } from '../ResManager';
import { Orders } from '../utils/Orders';
import { tell } from './tell';

/** What each bonus card adds to bought gold, the best first. */
const cards = [
  [10734, 1],
  [10733, 0.8],
  [10732, 0.5],
  [10731, 0.3],
] as const;

const wanted = new Orders();

/**
 * Shows beside an amount of gold what the player's bonus card adds to it. The amount may be written out, as "1.5万".
 * Kind 0 shows the gold, any other the percentage.
 */
export function setCoinBonus(parent: Node, amount: number | string, y = 0, x = 0, scale = 1, kind = 0): void {
  const isWanted = wanted.place(parent);
  parent.getChildByName('jbjc')?.destroy();
  const gold = typeof amount === 'number' ? amount : readAmount(amount);
  const factor = cards.find(([card]) => BagData.getItemCnt(card) > 0)?.[1];
  if (!factor || !gold) return;
  ResManager.instance().loadPrefab('Toast/jbjc', (_error, prefab) => {
    if (!prefab || !parent.isValid || !isWanted()) return;
    const tag = prefab.instantiate();
    tag.name = 'jbjc';
    tag.setPosition(x, y);
    tag.setScale(scale);
    parent.addChild(tag);
    tell(tag, 'JbjcScript', 'setJCInfo', gold, factor, kind);
  });
}

function readAmount(text: string): number {
  const number = Number.parseFloat(text.replace(/[^\d.]/g, '')) || 0;
  return Math.round(number * (text.includes('万') ? 10000 : 1));
}
