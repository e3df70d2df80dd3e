import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from '../replaceFile';
import { type Account, newcomer } from './Account';

/** Ids have eight digits, because the code with which a player invites friends has as many. */
const FIRST_ID = 10000001;

/** An account is checked for changes until so many milliseconds after its last use. */
const WATCHED_FOR = 600_000;

/**
 * All accounts. Each has a file of its own, which is replaced as a whole, so that even if the server is killed every file is complete:
 * either the old or the new one.
 */
export class Accounts {
  private readonly byId = new Map<number, Account>();
  private readonly byName = new Map<string, Account>();
  /**
   * The accounts that may have changed, because somebody has looked them up, with the text that was saved last and the time of the last
   * use.
   */
  private readonly watched = new Map<Account, { saved: string; used: number }>();
  /** The accounts that were looked up since anything was last sent to a client. */
  private readonly found = new Set<Account>();
  private nextId = FIRST_ID;

  constructor(
    private readonly folder: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder)) {
      // Broken files and deleted accounts keep their ids, too. Otherwise a new player would get an id that others still connect with the
      // old one.
      this.nextId = Math.max(this.nextId, Number.parseInt(file, 10) + 1 || 0);
      if (file.endsWith('.new')) rmSync(join(folder, file));
      else if (file.endsWith('.json')) this.load(file);
    }
  }

  /** Only for reading: changes are saved only to accounts that were looked up with `find`. */
  get all(): Account[] {
    return [...this.byId.values()];
  }

  /** Finds an account by its id or its name. */
  find(who: number | string): Account | undefined {
    const account = typeof who === 'number' ? this.byId.get(who) : this.byName.get(who);
    if (account) {
      this.watch(account);
      this.found.add(account);
    }
    return account;
  }

  /** Finds the account to which a phone number is bound. */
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

  /** Removes an account for good. Its id is never used again. */
  remove(account: Account): void {
    this.byId.delete(account.id);
    this.byName.delete(account.name);
    this.watched.delete(account);
    rmSync(join(this.folder, `${account.id}.json`), { force: true });
    // The next id is one more than the greatest that has a file, so the last account must leave one.
    if (account.id === this.nextId - 1) writeFileSync(join(this.folder, `${account.id}.deleted`), '');
  }

  /** Saves the account if it has changed. A removed account isn't saved again, even if its player is still online. */
  save(account: Account): void {
    if (this.byId.get(account.id) === account) this.write(account, this.watch(account));
  }

  /** Saves all accounts that a player's messages may have changed, before anything about it is sent. */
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
      this.log(`account ${account.id} could not be saved: ${fault}`);
      return false;
    }
  }

  private load(file: string): void {
    try {
      const account = JSON.parse(readFileSync(join(this.folder, file), 'utf8'));
      account.profile = { ...newcomer, ...account.profile };
      this.add(account);
    } catch (fault) {
      this.log(`account file ${file} is ignored, because it could not be read: ${fault}`);
    }
  }

  private add(account: Account): void {
    this.byId.set(account.id, account);
    this.byName.set(account.name, account);
  }
}
