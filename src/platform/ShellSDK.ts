import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { clearWaiting } from '#common/navigation/overlays';
import { host } from '#engine/host/Host';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { dataOf, type Fields, nameOf, readAnswer } from './answers';
import { enterAs } from './enterAs';
import { openPage } from './openPage';
import { placeOrder } from './placeOrder';
import { SDKBase } from './SDKBase';

/** How a native app handles an order. */
export interface ShellRow {
  /** The path for orders, if it differs from the usual one. */
  readonly order?: string;
  /** Whether the app can complete purchases that were paid for but not delivered. */
  readonly finishesOrders?: boolean;
  /**
   * The app's method for payments, the field of the answer that contains the order, and a function that returns the method's argument.
   * `notified` is the address to which the payment is reported.
   */
  readonly pays?: readonly [method: string, field: string, argumentOf: (order: Fields, notified: string) => object];
}

/** The game in a native app that has its own accounts and payments. The app calls the game through the page's `MySdk.SDK`. */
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
    if (!pays) {
      if (answer.msg === 'success' && typeof answer.url === 'string') openPage(answer.url);
      return;
    }
    const [method, field, argumentOf] = pays;
    const order = dataOf(answer, field);
    if (order) host.native?.call(method, JSON.stringify(argumentOf(order, Cfg_Ver.URL_WEB_ORDER('/index.php/home/pay818/notify'))));
  }

  // The following methods are called by the app.

  /** If the player has cancelled the login, there is no name. Logging in without a name would give all these players the same account. */
  onLoginResp(account: unknown): void {
    const name = nameOf(account);
    if (name) enterAs(name);
    else clearWaiting();
  }

  /** Called when the device's back button was pressed. Unlike in a browser, it never closes a window of the lobby. */
  onClickBlackKey(): void {
    const scene = stage.scene?.name;
    if (scene === 'ViewFishing') LNotificationCenter.postNotification(NotifyKey.ON_GAME_EXIT);
    else if (scene === 'ViewMain') this.doLogOut();
  }

  /** Called when the screen's safe area has changed. */
  onUpdateArea(): void {
    LNotificationCenter.postNotification(NotifyKey.ON_ORIENTATION_CHANGE);
  }

  doGetDeviceInfo(): void {
    host.native?.call('onGetDeviceInfo', 0);
  }
}
