import { AppConfig } from '#cfg/AppConfig';
import { PlayerRecord } from '#data/PlayerRecord';
import { alertTxt } from '../navigation/overlays';

/** The windows in which something is sold. */
const payWindows = [
  'Win1Shop',
  'Win1SuperVip',
  'Win1VipPower',
  'Win1GrowthFund',
  'Win2ExampleRecharge',
  'Win2FirstCharge',
  'Win2ShopMore',
  'Win3CurrencyRecharge',
  'Win1LuckyBag',
  'Win3Tips',
];

/** Handles builds in which nothing is sold for money: there players pay with vouchers. In all other builds every check passes. */
export const ShopFunControler = {
  checkIsNeedContr: (): boolean => AppConfig.isVouchersOnly,

  /** Whether a text speaks of recharging and must be hidden. */
  checkIsHasShopDes: (text: string): boolean => ShopFunControler.checkIsNeedContr() && text.includes('充值'),

  /** Returns whether the player has enough vouchers. If not, it tells them so. */
  checkQuanIsEnough(price: number): boolean {
    if (!ShopFunControler.checkIsNeedContr() || PlayerRecord.SMoney() >= price) return true;
    alertTxt('您的点券不足！');
    return false;
  },

  checkIsPayWin: (name: string): boolean => ShopFunControler.checkIsNeedContr() && payWindows.includes(name),
};
