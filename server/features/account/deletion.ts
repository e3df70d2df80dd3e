import { kept } from '../../accounts/Account';
import type { World } from '../../World';

/** For so many seconds players can still change their minds. */
export const TIME_TO_THINK = 7 * 86_400;

/** When the account will be deleted, in seconds on the server's clock. 0 if it won't be. */
export const deletion = kept('deletion', () => ({ finish: 0 }));

/** Deletes the accounts whose time has come. Their names and phone numbers can then be used again. */
export function deleteDue({ accounts, clock }: World): void {
  for (const account of accounts.all) {
    const { finish } = deletion(account);
    if (finish > 0 && finish * 1000 <= clock.now()) accounts.remove(account);
  }
}
