import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { channelSettings } from '#cfg/channelSettings';
import { PlayerRecord } from '#data/PlayerRecord';
import { host } from '#engine/host/Host';
import { guarded } from '#engine/report';
import { stage } from '#engine/Stage';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { HttpManager } from '#network/http/HttpManager';
import { type Fields, readAnswer } from './answers';
import type { Me, Query } from './ChannelRow';
import { getQuery } from './page';
import { SDKBase } from './SDKBase';
import { digest, pairs } from './signs';

type HostObject = Record<string, unknown>;
type Heard = (answer: Fields) => void;

/** In milliseconds. */
const day = 86_400_000;

/**
 * Everything through which the game and the channel of another company exchange data: the channel's page, the pages around the game, and
 * servers.
 */
export class ChannelLine extends SDKBase {
  readonly settings = channelSettings();
  /** The key that the game shares with the channel. Without it, no signature is accepted. */
  readonly key = this.settings.key ?? '';
  app: string | number = this.settings.app ?? '';
  /** The object that the channel's page offers to the game. Undefined if there is none. */
  host?: HostObject;

  get me(): Me {
    return {
      id: PlayerRecord.UserID(),
      name: PlayerRecord.NickName(),
      level: PlayerRecord.Level(),
      vip: PlayerRecord.VipLevel(),
      power: PlayerRecord.Cannon(),
      gold: PlayerRecord.Score(),
      isNew: PlayerRecord.IsNew(),
      days: PlayerRecord.RegistDay(),
    };
  }

  /** The channel's code. It can change with the login. */
  get channel(): number {
    return AppConfig.release.APP_CHANEL;
  }
  set channel(code: number) {
    AppConfig.release.APP_CHANEL = code;
  }

  /** The device's time in milliseconds. */
  get now(): number {
    return GlobalTimer.getClientTimer();
  }

  /** The server's time in seconds. */
  get serverTime(): number {
    return GlobalTimer.getServerTimeM();
  }

  /** The start of the day on which the player has registered, by the device's clock. */
  get registered(): number {
    return new Date(this.now).setHours(0, 0, 0, 0) - PlayerRecord.RegistDay() * day;
  }

  get vouchers(): number {
    return PlayerRecord.SMoney();
  }

  get isAtLogin(): boolean {
    return stage.scene?.name === 'ViewLogin';
  }

  /** Returns a parameter from the page's address, or "" if it isn't there. */
  query(name: string): string {
    return getQuery(name) ?? '';
  }

  /** Adds a signature to a record. By default, it signs the record's fields; another text can be given. */
  signed<Record extends object>(record: Record, text = pairs(record) + this.key): Record & { sign: string } {
    return { ...record, sign: digest(text) };
  }

  /** Calls a method of the channel's page. Does nothing if the page doesn't offer it. */
  call(method: string, ...args: unknown[]): unknown {
    const { host: offered } = this;
    const run = offered?.[method];
    let answer: unknown;
    if (typeof run === 'function') {
      guarded(method, () => {
        answer = run.apply(offered, args);
        return answer;
      });
    } else consoleLog("the channel's page doesn't offer the method", method);
    return answer;
  }

  /** Calls a method of the channel's page that answers later. */
  await(method: string, heard: Heard): void {
    guarded(method, async () => {
      const answer = await this.call(method);
      if (typeof answer === 'object' && answer) heard(answer as Fields);
    });
  }

  /** A callback for answers that need no reaction: it only logs them. */
  readonly log = (answer: unknown): void => consoleLog('the channel says', answer);

  /** Encodes the fields for the query of an address. */
  form(fields: Fields): string {
    return HttpManager.ObjToStr(fields as Query);
  }

  /** Sends a message to a page around the game. Only the channel's own page receives it. */
  post(to: 'parent' | 'top', message: unknown): void {
    const origin = this.settings[to];
    if (origin) host.post(to, message, origin);
  }

  /** Replaces the whole page by the channel's payment page. */
  leadAway(path: string): void {
    const { payments } = this.settings;
    if (payments) host.open(payments + path, 'top');
  }

  /** Opens the app around the page through a link with the app's own scheme. */
  openApp(link: string): void {
    const { appLinks } = this.settings;
    if (appLinks) host.openApp(appLinks + link);
  }

  /** Offers a function to the channel's page. */
  offer(name: string, run: (data: unknown) => void): void {
    host.globals[name] = run;
  }

  /** Sends a record to the channel's server for reports. */
  tell(path: string, record: object, heard: Heard = () => {}): void {
    const { reports } = this.settings;
    if (reports) void HttpManager.postJson(reports + path, record, (text) => heard(readAnswer(text) ?? {}));
  }

  /** Returns something that the page offers as a global variable. */
  page(name: string): unknown {
    return host.globals[name];
  }

  /** Sets whether the player's real name was confirmed, and updates what is on the screen. */
  setVerified(isVerified: boolean): void {
    PlayerRecord.setIsAuth(isVerified);
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
  }

  /** Sends a request to the payment backend. */
  ask(path: string, query: Query, heard?: Heard): void {
    this.get(`${addresses.orders}${path}`, query, heard);
  }

  /** Sends a request to one of the channel's own servers. Does nothing if the channel has none. */
  askChannel(server: 'reports' | 'logins', path: string, query: Query, heard?: Heard): void {
    const address = this.settings[server];
    if (address) this.get(address + path, query, heard);
  }

  private get(address: string, query: Query, heard: Heard = () => {}): void {
    void HttpManager.getMessage(`${address}?${HttpManager.ObjToStr(query)}`, (text) => {
      const answer = readAnswer(text);
      if (answer) heard(answer);
    });
  }
}
