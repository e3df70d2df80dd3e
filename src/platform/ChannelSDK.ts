import { AppConfig } from '#cfg/AppConfig';
import { alertTxt, clearWaiting } from '#common/navigation/overlays';
import { showLogin } from '#common/navigation/places';
import type { ShowWindow } from '#common/navigation/windows';
import { scenes } from '#common/windows/scenes';
import { host } from '#engine/host/Host';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LS } from '#GameUtils/LS';
import { SocketMananger } from '#network/socket/SocketMananger';
import { dataOf, type Fields, nameOf, readAnswer } from './answers';
import { ChannelLine } from './ChannelLine';
import type { ChannelRow, Kept } from './ChannelRow';
import { isThirdSDKLogin, isWXJSAPIEnv } from './editions';
import { enterAs } from './enterAs';
import type { Report } from './SDKBase';
import { digest, fill } from './signs';

/** The storage's key for the time in the last link for which the page was reloaded, because the link seemed too old. */
const reloadedLink = 'RELOADED_LINK';

/** A channel of another company. The table of channels describes it. */
export class ChannelSDK extends ChannelLine {
  readonly kept: Kept = {};

  constructor(private readonly ownRow: ChannelRow) {
    super();
    const { prefix = '', app = '', host: name, makes } = this.row;
    this.AccountPrefix = fill(prefix, (value) => this.query(value));
    this.app = this.settings.app ?? app;
    const offered = name ? host.globals[name] : host.globals;
    this.host = (makes && typeof offered === 'function' ? Reflect.construct(offered, makes) : offered) as typeof this.host;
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
    const { pays, accepts, isBare } = this.row;
    const answer = readAnswer(text);
    this.remember(answer);
    const order = answer && (isBare ? answer : dataOf(answer));
    if (!pays) super.createOrder(text);
    else if (order && (accepts?.(answer) ?? true)) pays(this, order, this.me);
  }

  override jsapiCreateOrder(text: string): void {
    this.remember(readAnswer(text));
    super.jsapiCreateOrder(text);
  }

  override dateReport(report: Report): void {
    this.row.hears?.[report.sdkName]?.(this, this.me, report);
  }

  override showAuth(show?: ShowWindow): void {
    if (this.row.checksName) this.row.checksName(this);
    else super.showAuth(show);
  }

  override onShowShare(share?: { shareUrl: string }, done?: () => void): void {
    if (this.row.shares) this.row.shares(this, done);
    else super.onShowShare(share, done);
  }

  override openUrl(address: string): void {
    if (this.row.opens) this.row.opens(this, address);
    else super.openUrl(address);
  }

  /** Reports and orders use the channel's name for the player. So the player can only continue if the page's link names the same one. */
  override goOn(account: string): void {
    const { link, user = link?.user } = this.row;
    if (!isThirdSDKLogin()) super.goOn(account);
    else if (user && account === this.AccountPrefix + this.query(user) && (!link || (this.isFresh && this.holds))) this.doLogin();
  }

  enterByLink(): void {
    const { link } = this.row;
    if (!link) return;
    const time = this.query('time');
    // The device's clock may be fast, and the new page may have the same link. So the page is reloaded only once for each link.
    if (!this.isFresh && LS.get(reloadedLink) !== time && LS.set(reloadedLink, time)) host.restart();
    else if (this.holds && this.query(link.user)) this.enter(this.query(link.user), link.nick && this.query(link.nick));
    else this.refuse(link.refusal);
  }

  /** Logs in as a player of the channel. */
  enter(user: unknown, nick: unknown = ''): void {
    const name = nameOf(user);
    if (!name) return;
    this.UniqueID = name;
    this.NickName = nameOf(nick);
    enterAs(this.getChanelUniqID());
  }

  /** Called when another player has logged in on the channel's page. */
  change(user: unknown, nick: unknown): void {
    SocketMananger.disconnect(false);
    scenes.load('ViewLogin', () => this.enter(user, nick));
  }

  refuse(text?: string): void {
    clearWaiting();
    consoleLog('the channel has named no player who may log in');
    if (text) alertTxt(text);
  }

  /** Sends the player back to the page that has linked to the game, if that page is allowed. */
  goBack(address: string): void {
    const isKnown = URL.canParse(address) && this.settings.returns?.includes(new URL(address).origin);
    if (isKnown) host.open(address, 'page');
  }

  showLogin(): void {
    showLogin();
  }

  /** Whether the signature in the page's link is correct. */
  get holds(): boolean {
    const { text, sign = 'sign', isUpperCase } = this.row.link ?? { text: '' };
    if (!text || (text.includes('{key}') && !this.key)) return false;
    const own: Record<string, string> = { key: this.key, app: String(this.app) };
    const right = digest(fill(text, (name) => own[name] ?? this.query(name)));
    return this.query(sign) === (isUpperCase ? right.toUpperCase() : right);
  }

  private remember(answer: Fields | null): void {
    const order = answer && dataOf(answer);
    if (order) this.row.remembers?.(this, order);
  }

  private get row(): ChannelRow {
    const own = this.ownRow;
    return { ...own, ...own.on?.[AppConfig.release.APP_CHANEL] };
  }

  private get isFresh(): boolean {
    const { lasts } = this.row.link ?? {};
    if (lasts === undefined) return true;
    const time = this.query('time');
    // If `time` isn't a number, the link counts as fresh here. The signature is then checked anyway.
    return time !== '' && !(Math.floor((GlobalTimer.getServerTimer() - 1000 * Number(time)) / 1000) >= lasts);
  }
}
