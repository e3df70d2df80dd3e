import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from '../replaceFile';
import { type Account, newcomer } from './Account';

/** Eight digits: so many has the code with which a player invites friends. */
const FIRST_ID = 10000001;

/** For so many milliseconds after its last use, an account is watched for changes. */
const WATCHED_FOR = 600_000;

/** All accounts, each in a file of its own that is replaced whole: whenever the server is killed, every file is the old one or the new one. */
export class Accounts {
  private readonly byId = new Map<number, Account>();
  private readonly byName = new Map<string, Account>();
  /** The accounts that someone holds and may change, with the text last saved and the moment of their last use. */
  private readonly watched = new Map<Account, { saved: string; used: number }>();
  /** Those that were looked up since the last answer to anybody. */
  private readonly found = new Set<Account>();
  private nextId = FIRST_ID;

  constructor(
    private readonly folder: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder)) {
      // Also a broken file and a deleted account keep their id: what others know by it would belong to somebody else.
      this.nextId = Math.max(this.nextId, Number.parseInt(file, 10) + 1 || 0);
      if (file.endsWith('.new')) rmSync(join(folder, file));
      else if (file.endsWith('.json')) this.load(file);
    }
  }

  /** To look at: whoever changes one gets it by `find`. */
  get all(): Account[] {
    return [...this.byId.values()];
  }

  /** An account by its id or its name. */
  find(who: number | string): Account | undefined {
    const account = typeof who === 'number' ? this.byId.get(who) : this.byName.get(who);
    if (account) {
      this.watch(account);
      this.found.add(account);
    }
    return account;
  }

  /** The account that a phone number is bound to. */
  findByPhone(phone: string): Account | undefined {
    const account = phone ? [...this.byId.values()].find(({ profile }) => profile.Phone === phone) : undefined;
    return account && this.find(account.id);
  }

  isNickNameUsed(name: string): boolean {
    return [...this.byId.values()].some(({ profile }) => profile.NickName === name);
  }

  create(name: string, created: number): Account {
    const id = this.nextId++;
    const account: Account = { id, name, devices: [], created, profile: { ...newcomer, NickName: `Player${id}` }, features: {} };
    this.add(account);
    this.save(account);
    return account;
  }

  /** For good. No other account ever gets its id. */
  remove(account: Account): void {
    this.byId.delete(account.id);
    this.byName.delete(account.name);
    this.watched.delete(account);
    rmSync(join(this.folder, `${account.id}.json`), { force: true });
    // Ids are counted on from the last one that has left a file.
    if (account.id === this.nextId - 1) writeFileSync(join(this.folder, `${account.id}.deleted`), '');
  }

  /** Writes the account if it has changed. One that was removed stays so, though its player may still be there. */
  save(account: Account): void {
    if (this.byId.get(account.id) === account) this.write(account, this.watch(account));
  }

  /** Before somebody hears of it: what one player has changed of others. */
  saveFound(): void {
    for (const account of this.found) this.save(account);
    this.found.clear();
  }

  saveAll(): void {
    for (const [account, state] of this.watched) {
      const isSaved = this.write(account, state);
      if (isSaved && Date.now() - state.used > WATCHED_FOR) this.watched.delete(account);
    }
  }

  private watch(account: Account) {
    const state = this.watched.get(account) ?? { saved: '', used: 0 };
    state.used = Date.now();
    this.watched.set(account, state);
    return state;
  }

  private write(account: Account, state: { saved: string }): boolean {
    const text = JSON.stringify(account, null, 2);
    if (state.saved === text) return true;
    try {
      replaceFile(join(this.folder, `${account.id}.json`), text);
      state.saved = text;
      return true;
    } catch (fault) {
      this.log(`account ${account.id} is not saved: ${fault}`);
      return false;
    }
  }

  private load(file: string): void {
    try {
      const account = JSON.parse(readFileSync(join(this.folder, file), 'utf8'));
      account.profile = { ...newcomer, ...account.profile };
      this.add(account);
    } catch (fault) {
      this.log(`account file ${file} is left out: ${fault}`);
    }
  }

  private add(account: Account): void {
    this.byId.set(account.id, account);
    this.byName.set(account.name, account);
  }
}
