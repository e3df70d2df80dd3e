import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { ShopFunControler } from '#common/charges/ShopFunControler';
import { ordered, takesVouchers } from '#common/charges/takesVouchers';
import { showRealNameWin, showVouchers } from '#common/navigation/features';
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
  /** In the smallest unit of the home market's currency, such as cents. */
  readonly price?: number;
  readonly extre?: object;
  /** Set for goods that are sold both for a week and for ever: true means a week. */
  readonly is7Day?: boolean | null;
  /** The purpose of the purchase, for goods that serve several purposes. */
  readonly type?: number;
}

/** Goods without a price in the tables. They are always on sale. */
const unlisted = [10211, 10212];
/** The range of goods whose request contains the purpose of the purchase. */
const [firstServing, lastServing] = [8508, 8513];
/** The channel whose adapter places its orders itself. */
const ownOrders = 800_003;
const orderPaths: Partial<Record<number, string>> = { 800004: '/index.php/home/pay800004/order' };
const commonOrders = '/index.php/home/pay818/order';

/** The guest who was warned that the account will be lost, and wants to buy anyway. */
let warned = 0;

/** Handles all purchases. Only the server decides what was bought. */
export const payRoad = {
  /** The reasons why a test payment was refused. */
  ErrorMsg: {
    [-1]: '充值失败，已达到每日充值限额！每日00:00刷新额度。',
    [-2]: '充值失败，已达到每月充值限额！每月1日00:00刷新额度。',
    [-3]: '充值失败,Error:001',
    [-4]: '充值失败,Error:002',
  } as Partial<Record<number, string>>,

  /** Buys goods by their id. Goods that are free or paid for with vouchers are delivered at once. */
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

  /** Buys goods for money, through the channel if it has its own payment. */
  paySpotItem(goods: number): void {
    const { CHARGE_TEST, APP_CHANEL } = AppConfig.release;
    const userid = PlayerRecord.UserID();
    if (UserConfigData.findCfg('realNamePay') === 1 && !PlayerRecord.getIsAuth()) showRealNameWin();
    else if (warned !== userid && !PlayerRecord.chkPhoneBinded() && isPassingVisitor()) warn(goods);
    else if (CHARGE_TEST === 1) {
      placeOrder(Cfg_Ver.URL_TEST_ORDER({ userid, channel: 0, stroeid: goods }), payRoad.onHttpResult_test);
    } else if (APP_CHANEL === ownOrders) current.sdk?.pay(goods);
    else {
      const order = { userid, stroeid: goods, channel: APP_CHANEL };
      placeOrder(Cfg_Ver.URL_WEB_ORDER(orderPaths[APP_CHANEL] ?? commonOrders, order), (text) => current.sdk?.onAlipayBack(text));
    }
  },

  /** Buys goods for vouchers. If the player has too few, the shop for vouchers is offered. */
  quickPay(goods: number, { type }: PayOptions = {}): void {
    const { Pay = 0 } = FuncCfg.getQuickRecharge(goods) ?? {};
    const lack = Pay - PlayerRecord.SMoney();
    if (lack <= 0) charge(goods, type);
    else if (ShopFunControler.checkIsNeedContr()) alertTxt('tip_206');
    else Alert.confirm(i18nMgr._getLabel('tip_560', [Pay]), () => showVouchers(lack));
  },

  onHttpResult_test(text: string): void {
    const answer = readAnswer(text);
    if (answer && Number(answer.status) === 0) payRoad.onError(Number(answer.msg));
  },

  onError(code: number): void {
    const text = payRoad.ErrorMsg[code];
    if (text) alertTxt(text);
  },
};

/**
 * Warns guests before their first purchase if their account will be lost when the page is closed. With a phone number, they could log in
 * again.
 */
function warn(goods: number): void {
  const buy = () => {
    warned = PlayerRecord.UserID();
    payRoad.paySpotItem(goods);
  };
  Alert.confirmAuto('guest_forgotten', 'guest_binds', 'guest_buys', () => void showWin1('Win1BindTel'), buy, true);
}

/** Asks the server for goods that are free or paid for with the player's vouchers. */
function charge(GoodsID: number, type = 0): void {
  waiting();
  ordered.vouchers = FuncCfg.getQuickRecharge(GoodsID)?.Pay ?? 0;
  const isServing = GoodsID >= firstServing && GoodsID <= lastServing;
  if (gamestate.chkCanSendInFishing()) SocketMananger.send('ChargeInGame', isServing ? { GoodsID, Params: [type] } : { GoodsID });
  else SocketMananger.send('ChargeInLobbery', { GoodsID });
}
