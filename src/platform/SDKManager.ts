import { Mgr } from '../common/Mgr';
import { G } from '../GameUtils/G';
import { LS } from '../GameUtils/LS';

/** The channel that the game runs in: its accounts, payments and reports. */
export const SDKManager = {
  /** Leaves the account. The login doesn't offer it again. */
  playerLoginOut(): void {
    LS.remove(G.last_login_account);
    Mgr.showLogin();
  },
};
