import { cardBonus } from '#data/cardBonus';
import type { Node } from '#engine/Node';
import { tell } from '../navigation/tell';
import { Orders } from '../res/Orders';
import { ResManager } from '../res/ResManager';

const wanted = new Orders();

/**
 * Shows next to an amount of gold what the player's bonus card adds to it. The amount may be a text such as "1.5万". Kind 0 shows the bonus
 * in gold, any other kind as a percentage.
 */
export function setCoinBonus(parent: Node, amount: number | string, y = 0, x = 0, scale = 1, kind = 0): void {
  const isWanted = wanted.place(parent);
  parent.getChildByName('jbjc')?.destroy();
  const gold = typeof amount === 'number' ? amount : readAmount(amount);
  if (!gold) return;
  ResManager.instance().loadPrefab('Toast/jbjc', (_error, prefab) => {
    const bonus = cardBonus();
    if (!bonus || !prefab || !parent.isValid || !isWanted()) return;
    const tag = prefab.instantiate();
    tag.name = 'jbjc';
    tag.setPosition(x, y);
    tag.setScale(scale);
    parent.addChild(tag);
    tell(tag, 'JbjcScript', 'setJCInfo', gold, bonus, kind);
  });
}

function readAmount(text: string): number {
  const number = Number.parseFloat(text.replace(/[^\d.]/g, '')) || 0;
  return Math.round(number * (/[万萬]/.test(text) ? 10000 : 1));
}
