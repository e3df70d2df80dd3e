import { report } from '#engine/report';
import { G } from '#GameUtils/G';
import { decode } from '#GameUtils/json';
import { LS } from '#GameUtils/LS';
import { LoginWay } from '#proto/LoginWay';

export interface SavedAccount {
  userName: string;
  /** How the account logs in: 1 by name, 5 by phone and code, 6 by phone and password. */
  acType: number;
}

const mostKept = 6;

/** The accounts that have logged in on this device, the latest first. Passwords are never stored. */
export class SavedAccounts {
  static getRegisterAccount(): SavedAccount[] {
    try {
      const stored = decode(LS.get(G.max_register_account, ''));
      if (Array.isArray(stored)) return stored.map(({ userName, acType }) => ({ userName, acType }));
    } catch (error) {
      report(error, 'saved accounts');
    }
    return [];
  }

  /** Changes the name of a saved account. */
  static rename(from: string, to: string): void {
    const renamed = this.getRegisterAccount().map((account) => (account.userName === from ? { ...account, userName: to } : account));
    LS.set(G.max_register_account, JSON.stringify(renamed));
  }

  /**
   * Saves the account that has just logged in. Visitors aren't saved: their account name is a secret of the device. Call this only after a
   * successful login, because a refused name may be mistyped.
   */
  static keepCurrent(): void {
    const way = Number(LS.get(G.cur_login_type));
    const account = LS.get(G.cur_login_account);
    if (account && way !== LoginWay.visitor) this.saveRegisterAccount(account, way === LoginWay.signUp ? LoginWay.account : way);
  }

  static saveRegisterAccount(userName: string, acType = 1): void {
    const others = this.getRegisterAccount().filter((account) => account.userName !== userName);
    LS.set(G.max_register_account, JSON.stringify([{ userName, acType }, ...others].slice(0, mostKept)));
  }
}
