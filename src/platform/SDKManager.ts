import { host } from '#engine/host/Host';
import { Cfg_Ver } from '../cfg/Cfg_Ver';
import { ShopFunControler } from '../common/charges/ShopFunControler';
import { Mgr } from '../common/Mgr';
import { Alert } from '../common/windows/Alert';
import { FuncCfg } from '../data/FuncCfg';
import { PlayerRecord } from '../data/PlayerRecord';
import type { PriceRow } from '../data/rows/offers';
import { UserConfigData } from '../data/UserConfigData';
import { VOUCHERS } from '../data/vouchers';
import { Func } from '../GameUtils/Func';
import { G } from '../GameUtils/G';
import { gamestate } from '../GameUtils/gamestate';
import { LS } from '../GameUtils/LS';
import { i18nMgr } from '../i18n/i18nMgr';
import { SocketMananger } from '../network/socket/SocketMananger';

/** The channel that the game runs in: its accounts, payments and reports. */
export const SDKManager = {
  /**
   * Orders goods by their number. The channel has a page where they are paid for; what is free comes at once. The server alone
   * tells what has been bought. `price` is in the smallest unit of the home market's money.
   */
  pay(goods: number, _options: { price: number; extre?: object }): void {
    const row = FuncCfg.getQuickRecharge(goods);
    if (row?.Pay === 0) charge(goods);
    else if (row?.Open !== 1 || UserConfigData.findCfg('QuickRechargeSwitch') !== 1) Mgr.alertTxt('tip_25');
    else if (ShopFunControler.checkQuanIsEnough(row.Pay)) payFor(row);
  },

  /** Buys goods for vouchers. Who has too few is led to where more are sold. */
  quickPay(goods: number): void {
    const { Pay = 0 } = FuncCfg.getQuickRecharge(goods) ?? {};
    const lack = Pay - PlayerRecord.SMoney();
    if (lack <= 0) charge(goods);
    else if (ShopFunControler.checkIsNeedContr()) Mgr.alertTxt('tip_206');
    else Alert.confirm(i18nMgr._getLabel('tip_560', [Pay]), () => Mgr.showVouchers(lack));
  },

  /** Tells the channel what its player does. No channel wants to know yet. */
  dateReport(_event: { sdkName: string; type?: string }): void {},

  /** Puts a text where the player can paste it from. */
  async Copy(text: string): Promise<void> {
    if (await host.copy(text)) Mgr.alertTxt('tip_copy');
  },

  /** Leaves the account. The login doesn't offer it again. */
  playerLoginOut(): void {
    LS.remove(G.last_login_account);
    Mgr.showLogin();
  },
};

/** Whoever has vouchers enough pays with them, at once. Vouchers themselves cost money. */
function payFor({ ID, Pay }: PriceRow): void {
  const isVoucher = FuncCfg.getPaymentCfgById(ID)?.type === VOUCHERS;
  if (PlayerRecord.SMoney() >= Pay && !isVoucher) charge(ID);
  // The server says how many ways to pay there are.
  else if (UserConfigData.findCfg('PayWays', 1) > 1) Mgr.showChoosePayWay(ID);
  else Func.openUrl(Cfg_Ver.URL_PAY(PlayerRecord.UserID(), ID, i18nMgr.getLanguage()));
}

/** Has the server give what is free, or is paid for with what the player has there. */
function charge(GoodsID: number): void {
  SocketMananger.send(gamestate.chkCanSendInFishing() ? 'ChargeInGame' : 'ChargeInLobbery', { GoodsID });
}
