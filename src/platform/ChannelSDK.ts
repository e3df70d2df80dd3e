import { host } from '#engine/host/Host';
import { guarded } from '#engine/report';
import { stage } from '#engine/Stage';
import { AppConfig } from '../cfg/AppConfig';
import { addresses } from '../cfg/addresses';
import { channelSettings } from '../cfg/channelSettings';
import { showLogin } from '../common/mgr/navigation';
import { alertTxt, clearWaiting } from '../common/mgr/overlays';
import { getQuery } from '../common/utils/page';
import { isThirdSDKLogin, isWXJSAPIEnv } from '../common/utils/platform';
import { scenes } from '../common/windows/scenes';
import { PlayerRecord } from '../data/PlayerRecord';
import { consoleLog } from '../GameUtils/consoleLog';
import { GlobalTimer } from '../GameUtils/GlobalTimer';
import { HttpManager } from '../network/http/HttpManager';
import { SocketMananger } from '../network/socket/SocketMananger';
import { dataOf, type Fields, readAnswer } from './answers';
import type { ChannelRow, Kept, Me, Query } from './ChannelRow';
import { enterAs } from './enterAs';
import { type Report, SDKBase } from './SDKBase';
import { digest, fill, pairs } from './signs';

/** Milliseconds. */
const day = 86_400_000;

type HostObject = Record<string, unknown>;

/** Somebody else's channel, by its row of the table. What a row's functions need of the game stands here. */
export class ChannelSDK extends SDKBase {
  readonly settings = channelSettings();
  readonly kept: Kept = {};
  /** The channel's key: without one nothing holds. */
  readonly key = this.settings.key ?? '';
  app: string | number;
  /** What the channel's page offers, if it is there. */
  readonly host?: HostObject;

  constructor(private readonly ownRow: ChannelRow) {
    super();
    const { prefix = '', app = '', host: name, makes } = this.row;
    this.AccountPrefix = prefix;
    this.app = this.settings.app ?? app;
    const offered = name ? host.globals[name] : host.globals;
    this.host = (makes && typeof offered === 'function' ? Reflect.construct(offered, makes) : offered) as HostObject | undefined;
    this.init();
    this.row.start?.(this);
  }

  override doLogin(): void {
    if (this.row.login) this.row.login(this);
    else this.enterByLink();
  }

  override doLogOut(): void {
    if (this.row.logOut) this.row.logOut(this);
    else super.doLogOut();
  }

  override pay(goods: number): void {
    const { order, asks } = this.row;
    if (order === undefined || isWXJSAPIEnv()) super.pay(goods);
    else if (order) this.order(order, { ...this.orderOf(goods), ...asks?.(this, this.me) }, (text) => this.createOrder(text));
  }

  override createOrder(text: string): void {
    const { pays, accepts } = this.row;
    const answer = readAnswer(text);
    this.remember(answer);
    if (!pays) super.createOrder(text);
    else if (answer && (accepts?.(answer) ?? true)) pays(this, dataOf(answer), this.me, answer);
  }

  override jsapiCreateOrder(text: string): void {
    this.remember(readAnswer(text));
    super.jsapiCreateOrder(text);
  }

  override dateReport(report: Report): void {
    this.row.hears?.[report.sdkName]?.(this, this.me, report);
  }

  override showAuth(): void {
    if (this.row.checksName) this.row.checksName(this);
    else super.showAuth();
  }

  override onShowShare(share?: { shareUrl: string }, done?: () => void): void {
    if (this.row.shares) this.row.shares(this, done);
    else super.onShowShare(share, done);
  }

  override openUrl(address: string): void {
    if (this.row.opens) this.row.opens(this, address);
    else super.openUrl(address);
  }

  /** Reports and orders name the player as the channel does, so the page's link must name the same one. */
  override goOn(account: string): void {
    if (!isThirdSDKLogin()) super.goOn(account);
    else if (this.isFresh && this.holds && account === this.AccountPrefix + this.query(this.row.link?.user ?? '')) this.doLogin();
  }

  // What rows need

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

  enterByLink(): void {
    const { link } = this.row;
    if (!link) return;
    if (!this.isFresh) host.restart();
    else if (this.holds) this.enter(this.query(link.user), link.nick && this.query(link.nick));
    else this.refuse(link.refusal);
  }

  /** Logs in as a player of the channel. */
  enter(user: unknown, nick: unknown = ''): void {
    // Without a name of their own all would share one account.
    if (user === undefined || user === null || user === '') return;
    this.UniqueID = String(user);
    this.NickName = String(nick);
    enterAs(this.getChanelUniqID());
  }

  /** Somebody else plays from now on. */
  change(user: unknown, nick: unknown): void {
    SocketMananger.disconnect(false);
    scenes.load('ViewLogin', () => this.enter(user, nick));
  }

  refuse(text?: string): void {
    clearWaiting();
    consoleLog('the channel named nobody who may log in');
    if (text) alertTxt(text);
  }

  /** To where the player came from, if the game knows that place. */
  goBack(address: string): void {
    const isKnown = URL.canParse(address) && this.settings.returns?.includes(new URL(address).origin);
    if (isKnown) host.open(address, 'page');
  }

  showLogin(): void {
    showLogin();
  }

  /** The page's link is as the channel has signed it. */
  get holds(): boolean {
    const { text, sign = 'sign', isUpperCase } = this.row.link ?? { text: '' };
    if (!text || (text.includes('{key}') && !this.key)) return false;
    const own: Record<string, string> = { key: this.key, app: String(this.app) };
    const right = digest(fill(text, (name) => own[name] ?? this.query(name)));
    return this.query(sign) === (isUpperCase ? right.toUpperCase() : right);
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
  await(method: string, heard: (answer: Fields) => void): void {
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
  tell(path: string, record: object, heard: (answer: Fields) => void = () => {}): void {
    const { reports } = this.settings;
    if (reports) void HttpManager.postJson(reports + path, record, (text) => heard(readAnswer(text) ?? {}));
  }

  /** Something that the page itself offers. */
  page(name: string): unknown {
    return host.globals[name];
  }

  /** The player's real name is known, or not. */
  setVerified(isVerified: boolean): void {
    PlayerRecord.setIsAuth(isVerified);
  }

  /** Asks the pay backend, or a server of the channel's. */
  ask(path: string, query: Query, heard: (answer: Fields) => void = () => {}, server: string | undefined = addresses.orders): void {
    if (server === undefined) return;
    void HttpManager.getMessage(`${server}${path}?${HttpManager.ObjToStr(query)}`, (text) => {
      const answer = readAnswer(text);
      if (answer) heard(answer);
    });
  }

  private remember(answer: Fields | null): void {
    if (answer) this.row.remembers?.(this, dataOf(answer));
  }

  private get row(): ChannelRow {
    const own = this.ownRow;
    return { ...own, ...own.on?.[AppConfig.release.APP_CHANEL] };
  }

  private get isFresh(): boolean {
    const { lasts } = this.row.link ?? {};
    if (lasts === undefined) return true;
    const time = this.query('time');
    // What is no number has no age; then the sign tells.
    return time !== '' && !(Math.floor((GlobalTimer.getServerTimer() - 1000 * Number(time)) / 1000) >= lasts);
  }
}
