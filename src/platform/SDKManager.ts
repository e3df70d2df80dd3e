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

/** The channel that the game runs in: its accounts, payments and reports. Everybody else speaks to it through here. */
export const SDKManager = {
  ...payRoad,

  /** The channel's side; null before the first login scene. */
  get SDK(): SDKBase | null {
    return current.sdk;
  },

  /** Once in a run: the login scene comes again and again. */
  initSDK(): void {
    current.sdk ??= createAdapter(AppConfig.release.APP_PLAT);
  },

  /** Through the channel, by one of the login scene's buttons. */
  doLogin(button: number): void {
    current.sdk?.doLogin(button);
  },

  /** Logs in once more as whoever played last, if the channel doesn't name somebody else. */
  goOn(account: string): void {
    current.sdk?.goOn(account);
  },

  playerLoginOut(): void {
    current.sdk?.doLogOut();
  },

  /** Tells the channel what its player does. */
  dateReport(report: Report): void {
    current.sdk?.dateReport(report);
  },

  showAuth(): void {
    current.sdk?.showAuth();
  },

  /** For shells outside, which have a service of their own. False: there is none. */
  customerService: (): unknown => false,

  openUrl(address: string): void {
    current.sdk?.openUrl(address);
  },

  /** `done` follows where the channel tells that something was shared. */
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

  /** Tells the web backend which phone this is, where an app around the game knows it. */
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

  // Only pages and apps around the game call these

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

  /** What the player has chosen, else what the device speaks, if an app tells it. */
  getDefaultLanguage: (): string | null => LS.get(G.defaule_language) ?? deviceLanguage(),
};

/** Texts come in quotes, records as JSON, and nothing is empty. */
function textOf(value: unknown): string {
  if (typeof value === 'string') return `"${value}"`;
  return typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '');
}

// An app around the game, and the pages of some channels, call back through it.
host.globals.MySdk = SDKManager;
