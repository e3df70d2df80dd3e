import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { ShopFunControler } from '#common/charges/ShopFunControler';
import { takesVouchers } from '#common/charges/takesVouchers';
import { showChoosePayWay, showRealNameWin, showVouchers } from '#common/navigation/features';
import { alertTxt, waiting } from '#common/navigation/overlays';
import { showWin1 } from '#common/navigation/windows';
import { Alert } from '#common/windows/Alert';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { gamestate } from '#GameUtils/gamestate';
import { i18nMgr } from '#i18n/i18nMgr';
import { isPassingVisitor } from '#network/socket/deviceId';
import { SocketMananger } from '#network/socket/SocketMananger';
import { getPayId } from '#rules/shop/payId';
import { readAnswer } from './answers';
import { current } from './current';
import { placeOrder } from './placeOrder';

export interface PayOptions {
  /** In the smallest unit of the home market's money. */
  readonly price?: number;
  readonly extre?: object;
  /** Set for goods that are sold for a week and for good. */
  readonly is7Day?: boolean | null;
  /** What the goods are bought for, where they serve several things. */
  readonly type?: number;
}

/** They have no price in the tables, and are sold whatever is closed. */
const unlisted = [10211, 10212];
/** Their request says what they are bought for. */
const [firstServing, lastServing] = [8508, 8513];
/** This channel's adapter orders by itself. */
const ownOrders = 800_003;
const orderPaths: Partial<Record<number, string>> = { 800004: '/index.php/home/pay800004/order' };
const commonOrders = '/index.php/home/pay818/order';

/** The guest who buys although nothing here will remember them. */
let warned = 0;

/** The way of every purchase. The server alone tells what has been bought. */
export const payRoad = {
  /** Why a test payment was refused. */
  ErrorMsg: {
    [-1]: '充值失败，已达到每日充值限额！每日00:00刷新额度。',
    [-2]: '充值失败，已达到每月充值限额！每月1日00:00刷新额度。',
    [-3]: '充值失败,Error:001',
    [-4]: '充值失败,Error:002',
  } as Partial<Record<number, string>>,

  /** Buys goods by their number. What is free, or paid for with vouchers, comes at once. */
  pay(goods: number, { is7Day, type }: PayOptions = {}): void {
    const id = typeof is7Day === 'boolean' ? getPayId(goods, is7Day) : goods;
    const row = FuncCfg.getQuickRecharge(id);
    if (unlisted.includes(id)) payRoad.paySpotItem(id);
    else if (row?.Pay === 0) charge(id, type);
    else if (row?.Open === 1 && UserConfigData.findCfg('QuickRechargeSwitch') === 1 && ShopFunControler.checkQuanIsEnough(row.Pay)) {
      if (takesVouchers(id)) charge(id, type);
      else payRoad.paySpotItem(id);
    }
  },

  /** Has goods paid for with money, where the channel does that. */
  paySpotItem(goods: number): void {
    const { CHARGE_TEST, APP_CHANEL } = AppConfig.release;
    const userid = PlayerRecord.UserID();
    if (UserConfigData.findCfg('realNamePay') === 1 && !PlayerRecord.getIsAuth()) showRealNameWin();
    else if (warned !== userid && !PlayerRecord.chkPhoneBinded() && isPassingVisitor()) warn(goods);
    else if (CHARGE_TEST === 1) {
      placeOrder(Cfg_Ver.URL_TEST_ORDER({ userid, channel: 0, stroeid: goods }), payRoad.onHttpResult_test);
    } else if (APP_CHANEL === ownOrders) current.sdk?.pay(goods);
    // The server says how many ways to pay there are.
    else if (UserConfigData.findCfg('PayWays', 1) > 1) showChoosePayWay(goods);
    else {
      const order = { userid, stroeid: goods, channel: APP_CHANEL };
      placeOrder(Cfg_Ver.URL_WEB_ORDER(orderPaths[APP_CHANEL] ?? commonOrders, order), (text) => current.sdk?.onAlipayBack(text));
    }
  },

  /** Buys goods for vouchers. Who has too few is led to where more are sold. */
  quickPay(goods: number, { type }: PayOptions = {}): void {
    const { Pay = 0 } = FuncCfg.getQuickRecharge(goods) ?? {};
    const lack = Pay - PlayerRecord.SMoney();
    if (lack <= 0) charge(goods, type);
    else if (ShopFunControler.checkIsNeedContr()) alertTxt('tip_206');
    else Alert.confirm(i18nMgr._getLabel('tip_560', [Pay]), () => showVouchers(lack));
  },

  onHttpResult_test(text: string): void {
    const answer = readAnswer(text);
    if (answer?.status === 0) payRoad.onError(Number(answer.msg));
  },

  onError(code: number): void {
    const text = payRoad.ErrorMsg[code];
    if (text) alertTxt(text);
  },
};

/** Before the first purchase of a guest whose account goes with the page. With a phone they get in again. */
function warn(goods: number): void {
  const buy = () => {
    warned = PlayerRecord.UserID();
    payRoad.paySpotItem(goods);
  };
  Alert.confirmAuto('guest_forgotten', 'guest_binds', 'guest_buys', () => void showWin1('Win1BindTel'), buy, true);
}

/** Has the server give what is free, or is paid for with what the player has there. */
function charge(GoodsID: number, type = 0): void {
  waiting();
  const isServing = GoodsID >= firstServing && GoodsID <= lastServing;
  if (gamestate.chkCanSendInFishing()) SocketMananger.send('ChargeInGame', isServing ? { GoodsID, Params: [type] } : { GoodsID });
  else SocketMananger.send('ChargeInLobbery', { GoodsID });
}
