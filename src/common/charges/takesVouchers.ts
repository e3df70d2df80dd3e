import { AppConfig } from '#cfg/AppConfig';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { i18nMgr } from '#i18n/i18nMgr';
import { OfferFamily } from '#rules/OfferFamily';

/** How many vouchers the purchase costs whose result the server hasn't told yet. */
export const ordered = { vouchers: 0 };

/** Whether a purchase is paid for with vouchers. That is so as soon as the player has enough. Vouchers themselves cost money. */
export function takesVouchers(goods: number): boolean {
  const { Pay = 0 } = FuncCfg.getQuickRecharge(goods) ?? {};
  if (Pay === 0 || FuncCfg.getPaymentCfgById(goods)?.type === OfferFamily.Vouchers) return false;
  return AppConfig.isVouchersOnly || PlayerRecord.SMoney() >= Pay;
}

/** The price of a purchase, as part of a sentence. */
export const priceInWords = (goods: number): string =>
  takesVouchers(goods) ? i18nMgr._getLabel('ui_vouchers', [FuncCfg.getQuickRecharge(goods)?.Pay ?? 0]) : FuncCfg.getMePay(goods);
