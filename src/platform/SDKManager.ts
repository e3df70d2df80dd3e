import { host } from '#engine/host/Host';
import { Cfg_Ver } from '../cfg/Cfg_Ver';
import { Mgr } from '../common/Mgr';
import { FuncCfg } from '../data/FuncCfg';
import { PlayerRecord } from '../data/PlayerRecord';
import { UserConfigData } from '../data/UserConfigData';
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
    const isInRoom = gamestate.chkCanSendInFishing();
    if (row?.Pay === 0) SocketMananger.send(isInRoom ? 'ChargeInGame' : 'ChargeInLobbery', { GoodsID: goods });
    else if (row?.Open === 1 && UserConfigData.findCfg('QuickRechargeSwitch') === 1) {
      Func.openUrl(Cfg_Ver.URL_PAY(PlayerRecord.UserID(), goods, i18nMgr.getLanguage()));
    } else Mgr.alertTxt('tip_25');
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
