import { FuncCfg } from '#data/FuncCfg';
import { moneyText } from '#data/sums';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { takesVouchers } from '../charges/takesVouchers';
import type { Cost } from './Cost';

/** What goods cost the player now: vouchers if they have enough, else money in the format of their language. */
export class Price extends Component {
  readonly money!: Label;
  readonly vouchers!: Cost;
  /** The text key of a word before the price. */
  text = '';
  /** The price in yuan, for goods that only money buys. The tables may have no price for them. */
  yuan: number | undefined;

  private id = 0;

  /** A row of `CfgQuickRecharge`. */
  set goods(id: number) {
    this.id = id;
    this.show();
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.show);
  }

  private show(): void {
    const byVouchers = this.yuan === undefined && takesVouchers(this.id);
    this.money.node.active = !byVouchers;
    this.vouchers.node.active = byVouchers;
    if (byVouchers) this.vouchers.show([ItemId.Vouchers, FuncCfg.getQuickRecharge(this.id)?.Pay ?? 0]);
    const price = FuncCfg.getMePay(this.id) || (this.yuan === undefined ? '' : moneyText(this.yuan));
    const words = `${this.text && i18nMgr._getLabel(this.text).trim()} ${price}`.trim();
    // In Chinese there is no space between two words.
    this.money.string = words.replace(/(\p{sc=Han}) (?=\p{sc=Han})/u, '$1');
  }
}
