import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { PlayerRecord } from '#data/PlayerRecord';
import { host } from '#engine/host/Host';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { deviceLanguage } from '#i18n/startLanguage';
import { HttpManager } from '#network/http/HttpManager';
import { getPayId } from '#rules/shop/payId';
import { createAdapter } from './adapters';
import { readAnswer } from './answers';
import { copy } from './copy';
import { current } from './current';
import { payRoad } from './payRoad';
import type { Report, SDKBase } from './SDKBase';

/** The channel that the game runs in, with its accounts, payments and reports. All other code uses the channel through this object. */
export const SDKManager = {
  ...payRoad,

  /** The channel's adapter; null before the first login scene. */
  get SDK(): SDKBase | null {
    return current.sdk;
  },

  /** Creates the channel's adapter. Further calls do nothing, because the login scene can start several times. */
  initSDK(): void {
    current.sdk ??= createAdapter(AppConfig.release.APP_PLAT);
  },

  /** Logs in through the channel. `button` says which button of the login scene was tapped. */
  doLogin(button: number): void {
    current.sdk?.doLogin(button);
  },

  /** Logs in again as the player who has played last, unless the channel names another one. */
  goOn(account: string): void {
    current.sdk?.goOn(account);
  },

  playerLoginOut(): void {
    current.sdk?.doLogOut();
  },

  /** Tells the channel what the player does. */
  dateReport(report: Report): void {
    current.sdk?.dateReport(report);
  },

  showAuth(): void {
    current.sdk?.showAuth();
  },

  /** For shells outside of this repository that have a customer service. False means that there is none. */
  customerService: (): unknown => false,

  openUrl(address: string): void {
    current.sdk?.openUrl(address);
  },

  /** `done` is only called if the channel tells the game that something was shared. */
  onShowShare(share?: { shareUrl: string }, done?: () => void): void {
    current.sdk?.onShowShare(share, done);
  },

  syncGameScene(): void {
    current.sdk?.syncGameScene();
  },

  compensationOrder(): void {
    current.sdk?.compensationOrder();
  },

  Copy: copy,

  /** Sends the phone's model to the web backend. Does nothing if there is no native app that knows it. */
  reportedModel(): void {
    const device = readAnswer(host.native?.call('onGetDeviceInfo') ?? '');
    if (!device) return;
    const query = {
      user_id: PlayerRecord.UserID(),
      channel_id: AppConfig.release.APP_CHANEL,
      brand: String(device.BRAND),
      model: String(device.MODEL),
      manufacturer: String(device.MANUFACTURER),
      date: new Date().toLocaleString(),
    };
    void HttpManager.getMessage(Cfg_Ver.URL_DEVICE(query), () => {});
  },

  // The following members are only used by pages and apps around the game.

  loginInfo: null as object | null,
  Game_SID: null as string | number | null,

  setLoginInfo(info: object): void {
    SDKManager.loginInfo = info;
  },

  setSID(id: string | number): void {
    SDKManager.Game_SID = id;
  },

  getPayId,

  ToStringEx: textOf,
  TableToStr: textOf,

  /** The language that the player has chosen, otherwise the device's, if a native app tells it. */
  getDefaultLanguage: (): string | null => LS.get(G.defaule_language) ?? deviceLanguage(),
};

/** Converts a value to a text: texts get quotes, objects become JSON, and missing values become "". */
function textOf(value: unknown): string {
  if (typeof value === 'string') return `"${value}"`;
  return typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '');
}

// Native apps and the pages of some channels call the game through this global object.
host.globals.MySdk = SDKManager;
