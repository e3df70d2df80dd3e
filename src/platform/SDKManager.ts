import { Mgr } from '../common/Mgr';
import { G } from '../GameUtils/G';
import { LS } from '../GameUtils/LS';

/** The channel that the game runs in: its accounts, payments and reports. */
export const SDKManager = {
  /** Orders goods by their number. What comes of it is told by the server. `price` is in the smallest unit of the home market's money. */
  pay(_goods: number, _options: { price: number; extre?: object }): void {
    Mgr.alertTxt('tip_25');
  },

  /** Tells the channel what its player does. No channel wants to know yet. */
  dateReport(_event: { sdkName: string; type?: string }): void {},

  /** Leaves the account. The login doesn't offer it again. */
  playerLoginOut(): void {
    LS.remove(G.last_login_account);
    Mgr.showLogin();
  },
};
