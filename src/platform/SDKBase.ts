import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { showLogin } from '#common/navigation/places';
import { type ShowWindow, showWin1 } from '#common/navigation/windows';
import { Alert } from '#common/windows/Alert';
import { PlayerRecord } from '#data/PlayerRecord';
import { host } from '#engine/host/Host';
import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { dataOf, type Fields, payPageOf, readAnswer } from './answers';
import { askChatApp } from './chatLogin';
import { copy } from './copy';
import { isWXJSAPIEnv } from './editions';
import { openPage } from './openPage';
import { placeOrder } from './placeOrder';

/**
 * An event that channels may want to know about. sdw: the player has logged in. bnl: the player has bought something. jjw: the number of
 * lottery tickets has changed, or the lobby has opened. qyx: a step of the game's start. sdkBase: the login scene has opened.
 * onRepeatLogin: somebody has logged in with the same account on another device.
 */
export interface Report {
  readonly sdkName: 'sdkBase' | 'sdw' | 'jjw' | 'qyx' | 'bnl' | 'onRepeatLogin';
  readonly type?: string;
}

/** The chat app around the page, which can take payments. */
interface ChatApp {
  invoke(operation: string, fields: Fields, done: (answer: unknown) => void): void;
}

/** Connects the game with the channel that it runs in. This class itself is for the game's own web edition; other channels extend it. */
export class SDKBase {
  /** The channel's id of the player. */
  UniqueID = '';
  NickName = '';
  AccountPrefix = '';
  /** The chat app's id of the player. */
  jsapiOpenId = '';

  init(): void {
    askChatApp((id) => {
      this.jsapiOpenId = id;
    });
  }

  /** Called by a button of the login scene. */
  doLogin(_button = 0): void {}

  /** Logs in again as the player who has played last. */
  goOn(account: string): void {
    LS.set(G.cur_login_account, account);
    const way = LS.get(G.last_login_type);
    if (way !== null) LS.set(G.cur_login_type, way);
    SocketMgrSender.doConnect();
  }

  /** Forgets the last account, so that the login scene doesn't offer it again. */
  doLogOut(): void {
    LS.remove(G.last_login_account);
    showLogin();
  }

  /** Pays through the maker's own payment service. */
  pay(goods: number): void {
    const order = this.orderOf(goods);
    if (isWXJSAPIEnv()) {
      this.order('/home/wxpay10000/wxpay_jsapi', { openid: this.jsapiOpenId, ...order }, (text) => this.jsapiCreateOrder(text));
    } else if (host.isMobile) this.order('/home/wxpay10000/wxpay', order, (text) => this.createOrder(text));
    else this.openUrl(Cfg_Ver.URL_PAY_PAGE('qrcodepay', { ...pageOrderOf(goods), gameType: 1 }));
  }

  createOrder(reply: string): void {
    const page = payPageOf(reply, 'chat');
    if (page) this.openUrl(page);
  }

  /** Pays in the chat app, as soon as the app is ready. The game server reports the result. */
  jsapiCreateOrder(reply: string): void {
    const order = dataOf(readAnswer(reply) ?? {});
    if (!order) return;
    const { appId, timeStamp, nonceStr, package: content, signType, paySign } = order;
    const fields = { appId, timeStamp, nonceStr, package: content, signType, paySign };
    const pay = () => {
      const app = host.globals.WeixinJSBridge as ChatApp | undefined;
      app?.invoke('getBrandWCPayRequest', fields, (end) => consoleLog('getBrandWCPayRequest', end));
    };
    if (host.globals.WeixinJSBridge) pay();
    else (host.globals.document as Document | undefined)?.addEventListener('WeixinJSBridgeReady', pay, { once: true });
  }

  aliPay(goods: number): void {
    if (host.isMobile) this.order('/home/Alipay10000/order', this.orderOf(goods), (text) => this.onAlipayBack(text));
    else this.openUrl(Cfg_Ver.URL_PAY_PAGE('aliWebpay', pageOrderOf(goods)));
  }

  onAlipayBack(reply: string): void {
    const page = payPageOf(reply, 'purse');
    if (page) this.openUrl(page);
  }

  dateReport(_report: Report): void {}

  /** Asks the player for the real name. */
  showAuth(show: ShowWindow = showWin1): void {
    show('Win1RealName');
  }

  onShowShare(share?: { shareUrl: string }, done?: () => void): void {
    if (!share) return;
    // If the address couldn't be copied, it is shown, so that the player can write it down.
    void copy(share.shareUrl).then((isCopied) => Alert.alertTxt(isCopied ? '游戏地址已复制到粘贴板' : share.shareUrl, done));
  }

  /** The game server's name for a player of the channel. */
  getChanelUniqID(): string {
    return this.AccountPrefix + this.UniqueID;
  }

  openUrl(address: string): void {
    openPage(address);
  }

  /** Called when another scene has started. */
  syncGameScene(): void {}

  /** Completes purchases that were paid for but not delivered. */
  compensationOrder(): void {}

  protected orderOf(goods: number) {
    return { userid: PlayerRecord.UserID(), channel: AppConfig.release.APP_CHANEL, stroeid: goods };
  }

  protected order(path: string, query: Record<string, string | number>, reply: (text: string) => void): void {
    placeOrder(Cfg_Ver.URL_ORDER(path, query), reply);
  }
}

const pageOrderOf = (goods: number) => ({ userID: PlayerRecord.UserID(), chanel: AppConfig.release.APP_CHANEL, storeId: goods });
