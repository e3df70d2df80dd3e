import { FuncCfg } from '#data/FuncCfg';
import { i18nMgr } from '#i18n/i18nMgr';

/**
 * Writes a discount the way players of the language expect it: Chinese names the part that is still to be paid, in tenths; other languages
 * the percentage that is taken off.
 */
export function sayDiscount(tenths: number): string {
  const isChinese = i18nMgr.getLanguage().startsWith('zh');
  return isChinese ? `${tenths}${i18nMgr._getLabel('game_1040')}` : `-${100 - 10 * tenths}%`;
}

/** The price before the discount, rounded like other prices: a whole number, or one cent below a round one. */
export function priceBefore(goods: number, tenths: number): string {
  return FuncCfg.getMePay(goods).replace(/[\d.]+/, (price) => {
    const before = (Number(price) * 10) / tenths;
    return price.includes('.') ? (Math.round(before * 10) / 10 - 0.01).toFixed(2) : `${Math.round(before)}`;
  });
}
