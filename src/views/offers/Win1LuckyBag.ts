import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { delay, exponentialOut, moveTo, sequence } from '#engine/actions/index';
import { OfferFamily } from '#rules/OfferFamily';
import type { LuckyBagCard } from './LuckyBagCard';

/** How far the bags slide from the right, and the seconds between the starts of two bags. */
const [away, apart] = [667, 0.1];

/** Sells lucky bags, each with another cannon or other wings. They slide in one after the other. */
export class Win1LuckyBag extends WinBase {
  readonly bags!: LuckyBagCard[];

  override onLoad(): void {
    const packs = FuncCfg.getPaymentCfg(OfferFamily.LuckyBags);
    this.bags.forEach((bag, i) => {
      const pack = packs[i];
      bag.node.active = pack !== undefined;
      if (!pack) return;
      bag.show(pack);
      const { x, y } = bag.node.position;
      bag.node.x = x + away;
      bag.node.runAction(sequence(delay(i * apart), moveTo(1, x, y).easing(exponentialOut)));
    });
    this.asks('ShopItemList', ({ FirstRecharge }) => {
      for (const { buy } of this.bags) buy.setLeft(FirstRecharge.includes(buy.goods) ? 0 : 1);
    });
  }
}
