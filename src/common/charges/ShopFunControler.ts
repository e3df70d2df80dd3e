import { AppConfig } from '#cfg/AppConfig';
import { PlayerRecord } from '#data/PlayerRecord';
import { alertTxt } from '../navigation/overlays';

/** Windows that sell. */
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

/** A build in which nothing is sold for money, and vouchers pay for what is sold all the same. Other builds pass every gate. */
export const ShopFunControler = {
  checkIsNeedContr: (): boolean => AppConfig.isVouchersOnly,

  /** A text that speaks of recharging. */
  checkIsHasShopDes: (text: string): boolean => ShopFunControler.checkIsNeedContr() && text.includes('充值'),

  /** Whoever has too few is told so. */
  checkQuanIsEnough(price: number): boolean {
    if (!ShopFunControler.checkIsNeedContr() || PlayerRecord.SMoney() >= price) return true;
    alertTxt('您的点券不足！');
    return false;
  },

  checkIsPayWin: (name: string): boolean => ShopFunControler.checkIsNeedContr() && payWindows.includes(name),
};
