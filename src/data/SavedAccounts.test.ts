/*
 * Checks how the list of saved accounts is read, reordered and shortened, using what is really
 * stored.
 */
import { expect, test } from 'vitest';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { SavedAccounts } from './SavedAccounts';

test('saves the six latest accounts, each only once, and never a password', () => {
  LS.set(G.max_register_account, JSON.stringify([{ userName: 'old', acType: 6, password: 'secret' }]));
  expect(SavedAccounts.getRegisterAccount()).toEqual([{ userName: 'old', acType: 6 }]);
  // Saving f makes seven entries, so "old" drops out. The second b moves to the front without
  // pushing out a.
  for (const name of ['a', 'b', 'c', 'd', 'e', 'f', 'b']) SavedAccounts.saveRegisterAccount(name);
  expect(SavedAccounts.getRegisterAccount().map(({ userName }) => userName)).toEqual(['b', 'f', 'e', 'd', 'c', 'a']);
  expect(LS.get(G.max_register_account)).not.toContain('secret');
});
