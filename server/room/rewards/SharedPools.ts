import type { RoomPlace } from '#rules/rooms';
import { type Account, kept } from '../../accounts/Account';
import type { Clock } from '../../Clock';
import { midnight, monday } from '../../days';
import type { Regular } from '../robots/regulars';
import { happenings } from '../robots/rivals';

/** The pool of a room. The two families of rooms share the same pools. */
export type PoolId = `sea ${number}` | `temple ${number}`;
export const poolIn = ({ GameName, Level }: RoomPlace): PoolId => `${GameName === 'temple' ? 'temple' : 'sea'} ${Level}`;

/** A share of a pool that somebody has won, in per cent and in coins. */
interface Win {
  readonly pool: PoolId;
  /** Milliseconds on the server's clock. */
  readonly time: number;
  readonly share: number;
  readonly prize: number;
}
export interface PoolWinner extends Win {
  readonly account: Account;
}

interface Rules {
  readonly name: string;
  /** How many coins are in each pool at midnight, and how many are added each second. */
  readonly pools: Readonly<Partial<Record<PoolId, { begins: number; grows: number }>>>;
  /** Robots win, too: one every so many milliseconds. */
  readonly apart: number;
  readonly robotWins: (who: Regular, luck: number) => { pool: PoolId; share: number };
}

/** What players have won this week. It is saved with their accounts, so that it isn't forgotten when the server restarts. */
const saved = kept('poolWins', () => ({}) as Record<string, Win[]>);

/** Pools of one server that all players share. They grow all day, and some fish bring their catchers a share. */
export class SharedPools {
  private wins: PoolWinner[] = [];
  /** Up to which moment the wins of robots have been added. */
  private followed = 0;

  constructor(
    protected readonly clock: Clock,
    private readonly rules: Rules,
  ) {}

  /** The wins of this week, the greatest first. */
  winners(pool?: PoolId): PoolWinner[] {
    this.follow();
    const here = this.wins.filter((win) => pool === undefined || win.pool === pool);
    return here.sort((a, b) => b.prize - a.prize);
  }

  /** How many coins are in the pool. Undefined for rooms without one. */
  coins(pool: PoolId): number | undefined {
    this.follow();
    return this.coinsAt(pool, this.clock.now());
  }

  /** Adds the wins that were saved with these accounts. */
  remember(accounts: readonly Account[]): void {
    for (const account of accounts) {
      const wins = (account.features.poolWins as ReturnType<typeof saved> | undefined)?.[this.rules.name] ?? [];
      for (const win of wins) this.wins.push({ account, ...win });
    }
  }

  /** Takes a share out of a pool for its winner. */
  protected take(account: Account, pool: PoolId, share: number, prize: number, isRobot: boolean): void {
    const win = { pool, time: this.clock.now(), share, prize };
    this.wins.push({ account, ...win });
    if (isRobot) return;
    const { name } = this.rules;
    const mine = saved(account);
    mine[name] = [...(mine[name] ?? []).filter(({ time }) => time >= monday(win.time)), win];
  }

  /** Adds the wins of robots up to now, and forgets those of last week. */
  private follow(): void {
    const now = this.clock.now();
    const week = monday(now);
    if (this.followed < week) {
      this.followed = week;
      this.wins = this.wins.filter(({ time }) => time >= week);
    }
    const { name, apart, robotWins } = this.rules;
    for (const { at: time, who, luck } of happenings(name, apart, this.followed, now)) {
      const { pool, share } = robotWins(who, luck);
      const prize = Math.floor(((this.coinsAt(pool, time) ?? 0) * share) / 100);
      this.wins.push({ account: who.account, pool, time, share, prize });
    }
    this.followed = now + 1;
  }

  private coinsAt(pool: PoolId, moment: number): number | undefined {
    const { begins, grows } = this.rules.pools[pool] ?? {};
    if (begins === undefined || grows === undefined) return undefined;
    const today = midnight(moment);
    const taken = this.wins.filter((win) => win.pool === pool && win.time >= today && win.time <= moment);
    return taken.reduce((left, { prize }) => left - prize, begins + grows * Math.floor((moment - today) / 1000));
  }
}
