import { kept } from '../../accounts/Account';
import type { World } from '../../World';

/** Until then players may change their minds. */
export const TIME_TO_THINK = 7 * 86_400;

/** When the account is deleted, in seconds on the server's clock; 0 for one that stays. */
export const deletion = kept('deletion', () => ({ finish: 0 }));

/** Deletes the accounts whose time is over: their names and phones are free again. */
export function deleteDue({ accounts, clock }: World): void {
  for (const account of accounts.all) {
    const { finish } = deletion(account);
    if (finish > 0 && finish * 1000 <= clock.now()) accounts.remove(account);
  }
}
