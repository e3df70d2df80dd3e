/*
 * Changes made in memory are written to a temporary folder, and a second `Accounts` on that folder
 * stands for the server after a restart, because its constructor knows only what the files say.
 * The purse is tried on freshly created accounts. The passwords are hashed for two callers at
 * once, to see who has to wait.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { temporaryFolder } from '../testing/startTestServer';
import { kept } from './Account';
import { Accounts } from './Accounts';
import { checkPassword, hashPassword } from './password';
import { earn, pay } from './purse';

function open(data: string, lines: string[] = []): Accounts {
  return new Accounts(data, (line) => lines.push(line));
}

describe('Accounts', () => {
  it('finds every account again after a restart', () => {
    const data = temporaryFolder();
    const before = open(data);
    const anna = before.create('anna', 5);
    const bert = before.create('bert', 6);
    const shells = kept('shells', () => ({ found: [] as number[] }));
    // `create` has already saved both accounts, so these later changes reach the files only
    // through `saveAll`, which compares the new text with the one saved last.
    shells(anna).found.push(20000);
    bert.profile.Score = 9000310305;
    before.saveAll();

    const after = open(data);
    expect(after.find('anna')).toEqual(anna);
    expect(after.find(bert.id)).toEqual(bert);
    const cleo = after.create('cleo', 7);
    expect(cleo.id).toBe(bert.id + 1);

    // Otherwise a new player would get letters, invitations and orders of the deleted one.
    after.remove(cleo);
    // The ids so far are 10000001 to 10000003. Removing the last one leaves `10000003.deleted`,
    // whose number the constructor still counts, so the next id is 10000004.
    expect(open(data).create('dora', 8).id).toBe(cleo.id + 1);
  });

  it('never lets two features write to the same part of an account', () => {
    kept('pebbles', () => ({}));
    expect(() => kept('pebbles', () => ({}))).toThrow('"pebbles"');
  });

  it('survives a kill while a file is written, and keeps files that it cannot read', () => {
    const data = temporaryFolder();
    const anna = open(data).create('anna', 5);
    writeFileSync(`${data}/10000001.json.new`, '{ "id": 10000001, "na');
    writeFileSync(`${data}/10000007.json`, 'edited by hand, badly');

    const lines: string[] = [];
    const after = open(data, lines);
    expect(after.find('anna')).toEqual(anna);
    // The greatest number in a file name counts, even if the file is broken: 10000007 + 1.
    expect(after.create('bert', 6).id).toBe(10000008);
    expect(lines).toEqual([expect.stringContaining('10000007.json is ignored')]);
    expect(readdirSync(data).sort()).toEqual(['10000001.json', '10000007.json', '10000008.json']);
    expect(readFileSync(`${data}/10000007.json`, 'utf8')).toBe('edited by hand, badly');
  });
});

describe('the purse', () => {
  it('pays only what the player has', () => {
    const account = open(temporaryFolder()).create('anna', 5);
    account.profile.Diamond = 10;
    // The elements are evaluated in order: 10 - 7 leaves 3, then 4 is too much, and the refused
    // payment must leave the 3 untouched.
    expect([pay(account, 'Diamond', 7), pay(account, 'Diamond', 4), account.profile.Diamond]).toEqual([true, false, 3]);
  });

  it.each([-1, 0.5, Number.NaN, Number.POSITIVE_INFINITY])('accepts no price of %d', (amount) => {
    const account = open(temporaryFolder()).create('anna', 5);
    expect(() => pay(account, 'Score', amount)).toThrow(RangeError);
    expect(() => earn(account, 'Score', amount)).toThrow(RangeError);
  });
});

describe('passwords', () => {
  it('are stored as salted hashes', async () => {
    const [one, other] = await Promise.all([hashPassword('secret', ''), hashPassword('secret', '')]);
    expect(one).not.toBe(other);
    expect(one).not.toContain('secret');
    expect(await Promise.all(['secret', 'Secret', ''].map((given) => checkPassword(given, one, '')))).toEqual([true, false, false]);
    expect(await checkPassword('', '', '')).toBe(false);
  });

  it('nobody waits for the many passwords that a stranger sends', async () => {
    let computed = 0;
    const strangers = Array.from({ length: 12 }, () => hashPassword('secret', 'stranger').then(() => computed++));
    await hashPassword('secret', 'player');
    // All twelve were asked for before the player's. Served strictly in order, nearly all would be
    // done by now.
    expect(computed).toBeLessThan(10);
    await Promise.all(strangers);
  });
});
