import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { tracks } from '#rules/moon';
import { prizeOf } from '#rules/offerPrize';

/** Whether the player has the deluxe and the supreme track. */
interface Owned {
  readonly GotGls?: boolean;
  readonly GotSuper?: boolean;
}

/** The goods, in the order of their cards. */
const goods = [tracks.deluxe, tracks.supreme, tracks.both];
/** Distance of the two cards from the middle. */
const aside = 190;

/** Sells the tracks of the special ceremony: each alone, or both together if the player has none. */
export class Win2HHYYBuy extends WinBase {
  readonly cards!: Node[];
  readonly awards!: ItemStrip[];
  readonly buys!: BuyButton[];

  private owned: Owned = {};

  setWinInfo(owned: Owned): void {
    this.owned = owned;
  }

  override onLoad(): void {
    for (const [i, id] of goods.entries()) {
      const offer = FuncCfg.getPaymentCfgById(id);
      if (offer) this.awards[i]?.fill(prizeOf(offer));
      const buy = this.buys[i];
      if (buy) buy.goods = id;
    }
    this.show(this.owned);
    // A track may have been paid for while the connection was lost. It must not be sold again.
    this.asks('ZhongQiuTeDianInfoResp', (owned) => this.show(owned));
  }

  private show({ GotGls = false, GotSuper = false }: Owned): void {
    const hasOne = GotGls || GotSuper;
    for (const [i, card] of this.cards.entries()) {
      card.active = !(hasOne && goods[i] === tracks.both);
      if (hasOne) card.x = i === 0 ? -aside : aside;
      this.buys[i]?.setLeft([GotGls, GotSuper][i] ? 0 : 1);
    }
  }
}
