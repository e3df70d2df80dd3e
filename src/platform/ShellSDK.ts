import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { clearWaiting } from '#common/navigation/overlays';
import { leaveWindow } from '#common/navigation/wayBack';
import { host } from '#engine/host/Host';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { type Fields, readAnswer } from './answers';
import { enterAs } from './enterAs';
import { openPage } from './openPage';
import { placeOrder } from './placeOrder';
import { SDKBase } from './SDKBase';

/** How an app takes an order that the game has placed. */
export interface ShellRow {
  /** Where it orders by itself, instead of where all goods are ordered. */
  readonly order?: string;
  /** Finishes purchases that were paid for and never came. */
  readonly finishesOrders?: boolean;
  /** The app's method, and what it is told of the order; null when the answer holds none. `notified` hears what was paid for. */
  readonly pays?: readonly [method: string, orderOf: (answer: Fields, notified: string) => object | null];
}

/** The game in an app with an account and a payment of its own. The app calls back through the page's `MySdk.SDK`. */
export class ShellSDK extends SDKBase {
  constructor(private readonly row: ShellRow) {
    super();
    this.init();
  }

  override doLogin(button = 0): void {
    host.native?.call('onClickLoginByCc', button);
  }

  override doLogOut(): void {
    host.native?.call('onClickLoginOut');
    super.doLogOut();
  }

  override syncGameScene(): void {
    host.native?.call('onSyncGameScene', stage.scene?.name ?? '');
  }

  override compensationOrder(): void {
    if (this.row.finishesOrders) host.native?.call('onConsumeInappPurchase');
  }

  override pay(goods: number): void {
    const { order } = this.row;
    const { userid, stroeid, channel } = this.orderOf(goods);
    if (!order) super.pay(goods);
    else placeOrder(Cfg_Ver.URL_WEB_ORDER(order, { userid, stroeid, channel }), (text) => this.onAlipayBack(text));
  }

  override onAlipayBack(text: string): void {
    const answer = readAnswer(text);
    if (!answer) return;
    const { pays } = this.row;
    const order = pays?.[1](answer, Cfg_Ver.URL_WEB_ORDER('/index.php/home/pay818/notify'));
    if (pays && order) host.native?.call(pays[0], JSON.stringify(order));
    else if (!pays && answer.msg === 'success' && typeof answer.url === 'string') openPage(answer.url);
  }

  // What the app calls

  /** Whoever has thought better of it has no name there: without one all would share an account. */
  onLoginResp(account: unknown): void {
    if (typeof account === 'string' && account) enterAs(account);
    else clearWaiting();
  }

  /** The device's back key. */
  onClickBlackKey(): void {
    const scene = stage.scene?.name;
    if (scene === 'ViewFishing') LNotificationCenter.postNotification(NotifyKey.ON_GAME_EXIT);
    else if (scene === 'ViewMain' && !leaveWindow()) this.doLogOut();
  }

  /** The screen's safe area has changed. */
  onUpdateArea(): void {
    LNotificationCenter.postNotification(NotifyKey.ON_ORIENTATION_CHANGE);
  }

  doGetDeviceInfo(): void {
    host.native?.call('onGetDeviceInfo', 0);
  }
}
