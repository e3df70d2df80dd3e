import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { type SavedAccount, SavedAccounts } from '#data/SavedAccounts';
import { LoginWay } from '#proto/LoginWay';
import { logInAs } from '../login/logInAs';

/** Lists the accounts that have logged in on this device. A tap on one logs in with it again. */
export class WinAccount extends WinBase {
  readonly accounts!: Rows<SavedAccount>;

  override start(): void {
    this.accounts.fill(SavedAccounts.getRegisterAccount());
  }

  onChoose({ userName, acType }: SavedAccount): void {
    logInAs(userName, acType || LoginWay.account);
  }
}
