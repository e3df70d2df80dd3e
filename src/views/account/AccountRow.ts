import { RowBase } from '#common/forms/Rows';
import type { SavedAccount } from '#data/SavedAccounts';
import type { Label } from '#engine/text/Label';

/** An account that has logged in on this device before. */
export class AccountRow extends RowBase<SavedAccount> {
  readonly userName!: Label;

  show({ userName }: SavedAccount): void {
    this.userName.string = userName;
  }
}
