import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { SDKManager } from '#platform/SDKManager';
import { ItemId } from '#rules/ItemId';
import { prizeCount } from '#rules/offerPrize';
import { setCoinBonus } from '../items/coinBonus';

/** Milliseconds after an order, and after what it has brought, in which no button orders: another pack may lie under the finger now. */
const pause = 1000;
/** Of the tag that tells what a card adds to its gold, and how far below the button's middle it begins: under the price. */
const [bonusSize, underPrice] = [0.8, 33];

let pausedAt = Number.NEGATIVE_INFINITY;

/**
 * Buys goods for real money. It says their price as players of the language read it. What was bought comes with the
 * charge's own notification and never with the tap.
 */
export class BuyButton extends Component {
  /** In place of the button once nothing is left. */
  readonly soldOut!: Node;
  readonly button!: Node;
  /** Text key of a word before the price. */
  text = '';
  /** Where the tag of a bonus card lies, from the button's middle; if not given, on its lower edge. */
  bonusAt: readonly [x: number, y: number] | undefined;
  /** Called when it has been ordered. */
  ordered: ClickHandler[] = [];
  /** Asked first; to who may not buy yet it says so itself. */
  allows: () => boolean = () => true;
  /** What an order tells the channel besides. */
  extre: (() => object) | undefined;

  private id = 0;

  /** The number of what is sold, a row of `CfgQuickRecharge`. */
  get goods(): number {
    return this.id;
  }
  set goods(id: number) {
    this.id = id;
    if (this.life.loaded) this.show();
  }

  override onLoad(): void {
    this.show();
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, () => {
      pausedAt = clock.now();
    });
  }

  /** `left`: how often it can still be bought. */
  setLeft(left: number): void {
    this.button.active = left > 0;
    this.soldOut.active = left <= 0;
  }

  /** What the player's card adds to that much gold, unless that is free: for goods whose gold stands in no pack. */
  showBonus(amount: number): void {
    const [x, y] = this.bonusAt ?? [0, -Math.max(this.button.height / 2, underPrice)];
    const isFree = FuncCfg.getQuickRecharge(this.id)?.Pay === 0;
    setCoinBonus(this.button, isFree ? 0 : amount, y, x, bonusSize);
  }

  onTap(event: TouchEvent): void {
    const now = clock.now();
    if (Math.abs(now - pausedAt) < pause || !this.allows()) return;
    pausedAt = now;
    SDKManager.pay(this.id, { price: FuncCfg.getPaymentCfgById(this.id)?.pay_money ?? 0, extre: this.extre?.() });
    callAll(this.ordered, event);
  }

  private show(): void {
    const price = this.button.getComponentInChildren(Label);
    const words = `${this.text && i18nMgr._getLabel(this.text).trim()} ${FuncCfg.getMePay(this.id)}`.trim();
    // Chinese words stand side by side.
    if (price) price.string = words.replace(/(\p{sc=Han}) (?=\p{sc=Han})/u, '$1');
    this.showBonus(prizeCount(FuncCfg.getPaymentCfgById(this.id), ItemId.Gold));
  }
}
