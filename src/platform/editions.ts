import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { UserConfigData } from '#data/UserConfigData';
import { host } from '#engine/host/Host';
import { getQuery } from './page';

/** The platforms whose players log in with an account of the channel. */
const withOwnAccounts = new Set([
  10001, 10002, 10003, 10004, 10005, 10013, 10019, 10024, 10025, 10027, 10028, 10031, 10033, 10039, 10040, 10041, 10045, 10046, 10047,
  10049, 10052, 10057, 10058, 10059, 10060, 10061, 10062, 10063, 10064, 10073, 10074, 10076, 10077, 10079, 10080, 20001, 20002, 20003,
  20005, 20008, 20009,
]);

export function isThirdSDKLogin(): boolean {
  return isWeiDuan() ? getQuery('isThird') === 'true' : withOwnAccounts.has(AppConfig.release.APP_PLAT);
}

/** Whether the game runs in its desktop client. */
export function isWeiDuan(): boolean {
  return AppConfig.release.APP_PLAT === 1000;
}

/** Whether this is the web edition in the browser of a chat app, which offers functions of the app to the page. */
export function isWXJSAPIEnv(): boolean {
  if (isThirdSDKLogin()) return false;
  const { navigator, WeixinJSBridge } = host.globals;
  const browser = String((navigator as Navigator | undefined)?.userAgent).toLowerCase();
  if (browser.includes('micromessenger')) return addresses.webEditions.some((name) => host.address?.href.includes(name));
  return /mqqbrowser|qq\//.test(browser) && Boolean(WeixinJSBridge);
}

export const specialDo = (): boolean => UserConfigData.specialDo();
