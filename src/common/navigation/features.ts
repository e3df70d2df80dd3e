import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Func } from '#GameUtils/Func';
import { inLanguage } from '#i18n/inLanguage';
import { current } from '#platform/current';
import { ShopType } from '../charges/ShopManager';
import type { PrepareOf } from './names';
import { alertTxt } from './overlays';
import { type ShowWindow, showWin, showWin1, showWin2, showWin3, showWin4 } from './windows';

/** Opens the window for the player's real name. Some channels have a window of their own for this. */
export function showRealNameWin(show: ShowWindow = showWin1): void {
  if (current.sdk) current.sdk.showAuth(show);
  else show('Win1RealName');
}

/** Opens a page of the shop. `type` is a `ShopType`. */
export function showShop(type: number = ShopType.gold, show: ShowWindow = showWin1): void {
  show('Win1Shop', (_window, shop) => shop.setShowType(type));
}

export function showWin1ChkIn(show: ShowWindow = showWin1): void {
  if (isOpenForVip('sign')) show('Win1ChkIn');
  else alertTxt('tip_30');
}

export function showActivity(show: ShowWindow = showWin1): void {
  if (UserConfigData.findCfg('act') === 0) show('Win1Activity');
  else alertTxt('tip_35');
}

export function showWin1Rank(): void {
  if (isOpenForVip('rank')) showWin('Win1/Win1Rank');
  else alertTxt('tip_31');
}

/** The switch with this name holds the lowest VIP level that may enter. */
function isOpenForVip(name: string): boolean {
  return UserConfigData.findCfg(name) <= PlayerRecord.VipLevel();
}

/** Kind 1 opens the terms of service, any other kind the privacy policy. */
export function showWin1AgreeMent(kind: number): void {
  Func.openUrl(inLanguage(Cfg_Ver.URL_AGREEMENT(kind)));
}

/** Offers to download the app. The server's setting is the app's address, or a text that says why there is none. */
export function showDownApk(): void {
  const text = String(UserConfigData.findCfg('ClewDownUrl') || '');
  if (/https?:\/\//i.test(text)) showWin1('Win1DownAPK');
  else if (text) alertTxt(text);
}

/** Opens the window that sells vouchers. `count` is how many the player needs. */
export function showVouchers(count: number): void {
  if (AppConfig.release.APP_CHANEL === 652) showShop();
  else showWin3('Win3CurrencyRecharge', (_window, vouchers) => vouchers.setNeedCounts(count));
}

/** Lets the player choose how to pay for goods. Called by shells and pages outside of this repository. */
export function showChoosePayWay(goods: number): void {
  showWin4('Win4ChoosePay', (_window, choice) => choice.setPayInfo(goods));
}

/** Shows rules or another long text, in the theme of the window that it belongs to. */
export function showWin2RankHuanlezhaRule(text: string, title = '', theme = ''): void {
  const prepare: PrepareOf<'Win2RankHuanlezhaRule'> = (_window, rules) => rules.onSetRules(text, title);
  showWin2(`Win2RankHuanlezhaRule${theme && `@${theme}`}` as 'Win2RankHuanlezhaRule', prepare);
}
