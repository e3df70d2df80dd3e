import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SDKManager } from '#platform/SDKManager';
import { ItemId } from '#rules/ItemId';
import { prizeCount } from '#rules/offerPrize';
import { setCoinBonus } from '../items/coinBonus';
import type { Price } from './Price';

/** Milliseconds in which a second tap on the same price orders nothing: on a slow line the page to pay on takes so long to open. */
const rest = 3000;
/** Milliseconds after an order, and after what it has brought, in which no button orders: another pack may lie under the finger now. */
const pause = 1000;
/** Of the tag that tells what a card adds to its gold, and how far below the button's middle it begins: under the price. */
const [bonusSize, underPrice] = [0.8, 33];

let pausedAt = Number.NEGATIVE_INFINITY;

/**
 * Buys goods, and says what a tap takes: real money, or vouchers. What was bought comes with the charge's own notification and
 * never with the tap.
 */
export class BuyButton extends Component {
  /** In place of the button once nothing is left. */
  readonly soldOut!: Node;
  readonly button!: Node;
  readonly price!: Price;
  /** Where the tag of a bonus card lies, from the button's middle; if not given, on its lower edge. */
  bonusAt: readonly [x: number, y: number] | undefined;
  /** Called when it has been ordered. */
  ordered: ClickHandler[] = [];
  /** Asked first; to who may not buy yet it says so itself. */
  allows: () => boolean = () => true;
  /** What an order tells the channel besides. */
  extre: (() => object) | undefined;

  private id = 0;
  private orderedAt = Number.NEGATIVE_INFINITY;

  /** The number of what is sold, a row of `CfgQuickRecharge`. */
  get goods(): number {
    return this.id;
  }
  set goods(id: number) {
    if (id !== this.id) this.orderedAt = Number.NEGATIVE_INFINITY;
    this.id = id;
    if (this.life.loaded) this.show();
  }

  override onLoad(): void {
    this.show();
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, () => {
      this.orderedAt = Number.NEGATIVE_INFINITY;
      pausedAt = clock.now();
    });
  }

  /** `left`: how often it can still be bought. */
  setLeft(left: number): void {
    this.button.active = left > 0;
    this.soldOut.active = left <= 0;
  }

  /** What the player's card adds to that much gold, unless that is free: for goods whose gold stands in no pack. Kind 1 tells it in per cent. */
  showBonus(amount: number, kind = 0): void {
    const [x, y] = this.bonusAt ?? [0, -Math.max(this.button.height / 2, underPrice)];
    const isFree = FuncCfg.getQuickRecharge(this.id)?.Pay === 0;
    setCoinBonus(this.button, isFree ? 0 : amount, y, x, bonusSize, kind);
  }

  onTap(event: TouchEvent): void {
    const now = clock.now();
    if (Math.abs(now - this.orderedAt) < rest || Math.abs(now - pausedAt) < pause || !this.allows()) return;
    this.orderedAt = now;
    pausedAt = now;
    SDKManager.pay(this.id, { price: FuncCfg.getPaymentCfgById(this.id)?.pay_money ?? 0, extre: this.extre?.() });
    callAll(this.ordered, event);
  }

  private show(): void {
    this.price.goods = this.id;
    this.showBonus(prizeCount(FuncCfg.getPaymentCfgById(this.id), ItemId.Gold));
  }
}
