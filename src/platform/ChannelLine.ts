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

/** Milliseconds. */
const day = 86_400_000;

/** What somebody else's channel and the game tell each other, by the channel's page and by servers. */
export class ChannelLine extends SDKBase {
  readonly settings = channelSettings();
  /** The channel's key: without one nothing holds. */
  readonly key = this.settings.key ?? '';
  app: string | number = this.settings.app ?? '';
  /** What the channel's page offers, if it is there. */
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

  /** The channel code may change with the login. */
  get channel(): number {
    return AppConfig.release.APP_CHANEL;
  }
  set channel(code: number) {
    AppConfig.release.APP_CHANEL = code;
  }

  /** By the device's clock, in milliseconds. */
  get now(): number {
    return GlobalTimer.getClientTimer();
  }

  /** By the server's clock, in seconds. */
  get serverTime(): number {
    return GlobalTimer.getServerTimeM();
  }

  /** The midnight of the day on which the player came to the game, by the device's clock. */
  get registered(): number {
    return new Date(this.now).setHours(0, 0, 0, 0) - PlayerRecord.RegistDay() * day;
  }

  get vouchers(): number {
    return PlayerRecord.SMoney();
  }

  get isAtLogin(): boolean {
    return stage.scene?.name === 'ViewLogin';
  }

  /** A value of the page's query. */
  query(name: string): string {
    return getQuery(name) ?? '';
  }

  /** The record with its sign: that of its fields, or of another text. */
  signed<Record extends object>(record: Record, text = pairs(record) + this.key): Record & { sign: string } {
    return { ...record, sign: digest(text) };
  }

  /** Calls what the channel's page offers. Without it nothing happens. */
  call(method: string, ...args: unknown[]): unknown {
    const { host: offered } = this;
    const run = offered?.[method];
    let answer: unknown;
    if (typeof run === 'function') {
      guarded(method, () => {
        answer = run.apply(offered, args);
        return answer;
      });
    } else consoleLog('the channel offers no', method);
    return answer;
  }

  /** The same for what answers later. */
  await(method: string, heard: Heard): void {
    guarded(method, async () => {
      const answer = await this.call(method);
      if (typeof answer === 'object' && answer) heard(answer as Fields);
    });
  }

  /** For answers that change nothing. */
  readonly log = (answer: unknown): void => consoleLog('the channel says', answer);

  /** The fields as they stand in an address. */
  form(fields: Fields): string {
    return HttpManager.ObjToStr(fields as Query);
  }

  /** Tells a page around the game, if it is the channel's. */
  post(to: 'parent' | 'top', message: unknown): void {
    const origin = this.settings[to];
    if (origin) host.post(to, message, origin);
  }

  /** Puts the channel's payment in place of everything. */
  leadAway(path: string): void {
    const { payments } = this.settings;
    if (payments) host.open(payments + path, 'top');
  }

  /** Calls the app around the page by a link of its own. */
  openApp(link: string): void {
    const { appLinks } = this.settings;
    if (appLinks) host.openApp(appLinks + link);
  }

  /** Gives the channel's page something to call. */
  offer(name: string, run: (data: unknown) => void): void {
    host.globals[name] = run;
  }

  /** Sends a record to the server that takes the channel's reports. */
  tell(path: string, record: object, heard: Heard = () => {}): void {
    const { reports } = this.settings;
    if (reports) void HttpManager.postJson(reports + path, record, (text) => heard(readAnswer(text) ?? {}));
  }

  /** Something that the page itself offers. */
  page(name: string): unknown {
    return host.globals[name];
  }

  /** The player's real name is known, or not. What is on the screen learns of it. */
  setVerified(isVerified: boolean): void {
    PlayerRecord.setIsAuth(isVerified);
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
  }

  /** Asks the pay backend. */
  ask(path: string, query: Query, heard?: Heard): void {
    this.get(`${addresses.orders}${path}`, query, heard);
  }

  /** Asks a server of the channel's own, if there is one. */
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
