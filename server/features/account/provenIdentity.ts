import { type Account, kept } from '../../accounts/Account';
import { checkPassword, hashPassword } from '../../accounts/password';

/** The name and ID number that the player has proved. Only a salted hash of them is kept, which is enough to recognise the same person. */
const identity = kept('identity', () => ({ hash: '' }));

export const hasIdentity = (account: Account) => identity(account).hash !== '';

/** Returns false if the player has proved an identity already, perhaps on another connection while this one was being hashed. */
export async function keepIdentity(account: Account, nameAndId: string, address: string): Promise<boolean> {
  if (hasIdentity(account)) return false;
  const hash = await hashPassword(nameAndId, address);
  if (hasIdentity(account)) return false;
  identity(account).hash = hash;
  return true;
}

export async function isIdentity(account: Account, nameAndId: string, address: string): Promise<boolean> {
  return hasIdentity(account) && checkPassword(nameAndId, identity(account).hash, address);
}
