import { type Account, kept } from '../../accounts/Account';
import { checkPassword, hashPassword } from '../../accounts/password';

/** The name and ID number that the player has proved. Only a salted hash of them is kept, which is enough to recognise the same person. */
const identity = kept('identity', () => ({ hash: '' }));

export const hasIdentity = (account: Account) => identity(account).hash !== '';

/** Returns false if the player has proved an identity already, perhaps on another connection while this one was being hashed. */
export async function keepIdentity(account: Account, name: string, id: string): Promise<boolean> {
  const hash = await hashPassword(name + id);
  if (hasIdentity(account)) return false;
  identity(account).hash = hash;
  return true;
}

export async function isIdentity(account: Account, name: unknown, id: unknown): Promise<boolean> {
  return hasIdentity(account) && checkPassword(`${name}${id}`, identity(account).hash);
}
