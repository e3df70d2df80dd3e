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

/** For how many milliseconds a second tap on the same price orders nothing: the payment page takes that long on a slow connection. */
const rest = 3000;
/** For how many milliseconds after an order or a purchase no button orders anything: another pack may lie under the finger now. */
const pause = 1000;
/** The size of the tag with the player's card bonus, and how far below the button's middle it begins: the price stays visible. */
const [bonusSize, underPrice] = [0.8, 33];

let pausedAt = Number.NEGATIVE_INFINITY;

/** Buys goods, and shows what a tap will cost: real money or vouchers. The goods themselves come with the server's charge message. */
export class BuyButton extends Component {
  /** Replaces the button when nothing is left. */
  readonly soldOut!: Node;
  readonly button!: Node;
  readonly price!: Price;
  /** The position of the bonus tag, from the button's middle. By default it lies on the button's lower edge. */
  bonusAt: readonly [x: number, y: number] | undefined;
  /** Called when the goods have been ordered. */
  ordered: ClickHandler[] = [];
  /** Called before each order. If the player may not buy yet, it tells them so and returns false. */
  allows: () => boolean = () => true;
  /** The purpose of the purchase, for goods that serve several purposes. */
  purpose: number | undefined;
  /** The price in yuan, for goods that only money buys: vouchers. They needn't be a row of `CfgQuickRecharge`. */
  yuan: number | undefined;
  /** Returns further data for the payment channel. */
  extre: (() => object) | undefined;

  private id = 0;
  private orderedAt = Number.NEGATIVE_INFINITY;

  /** The goods' number, a row of `CfgQuickRecharge`. */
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

  /** Sets how often the goods can still be bought. */
  setLeft(left: number): void {
    this.button.active = left > 0;
    this.soldOut.active = left <= 0;
  }

  /**
   * Shows how much the player's bonus card adds to an amount of gold, unless the goods are free. Only needed for goods that are no row of
   * `CfgPreferential`. Kind 1 shows it as a percentage.
   */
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
    if (this.yuan !== undefined) SDKManager.paySpotItem(this.id);
    else SDKManager.pay(this.id, { price: FuncCfg.getPaymentCfgById(this.id)?.pay_money ?? 0, extre: this.extre?.(), type: this.purpose });
    callAll(this.ordered, event);
  }

  private show(): void {
    this.price.yuan = this.yuan;
    this.price.goods = this.id;
    this.showBonus(prizeCount(FuncCfg.getPaymentCfgById(this.id), ItemId.Gold));
  }
}
