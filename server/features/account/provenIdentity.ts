import { type Account, kept } from '../../accounts/Account';
import { checkPassword, hashPassword } from '../../accounts/password';

/** Who the player has proved to be: only a salted hash, by which the same person is known again. */
const identity = kept('identity', () => ({ hash: '' }));

export const hasIdentity = (account: Account) => identity(account).hash !== '';

/** False for a player who has proved it already, perhaps on another line while this one was being hashed. */
export async function keepIdentity(account: Account, name: string, id: string): Promise<boolean> {
  const hash = await hashPassword(name + id);
  if (hasIdentity(account)) return false;
  identity(account).hash = hash;
  return true;
}

export async function isIdentity(account: Account, name: unknown, id: unknown): Promise<boolean> {
  return hasIdentity(account) && checkPassword(`${name}${id}`, identity(account).hash);
}
