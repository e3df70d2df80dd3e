import type { Draft, ResponseOf } from '../../../proto/messages';
import type { Clock } from '../../Clock';
import { midnight } from '../../days';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';

export const GOLDEN_PIG = 313;

/** By the levels of the rooms that have golden pigs: coins at midnight. */
const begins: Readonly<Partial<Record<number, number>>> = { 3: 12_000_000, 4: 48_000_000 };
/** Coins in a second. The lobby lets its numbers grow as fast between two reports. */
const grows = 240;

/** Per cent of a pool that a pig may bring. Twice as much comes half as often. */
const shares = [5, 10, 20, 30, 60];
/** This part of what pigs are worth pays for the pools. */
const stake = 0.1;
const mostWinners = 20;
const nothing = { prize: 0, share: 0 };

type Winner = Draft<ResponseOf<'SearchJinzhuScore'>['RankInfo'][number]>;

/** The golden pigs' pools of one server. Whoever catches a pig may win a share of its room's pool on top. */
export class PigPools {
  /** The greatest first. */
  winners: Winner[] = [];
  /** What pigs have won since midnight. */
  private taken: { since: number; coins: Partial<Record<number, number>> } = { since: 0, coins: {} };

  constructor(private readonly clock: Clock) {}

  /** Undefined for a room without golden pigs. */
  coins(level: number): number | undefined {
    const now = this.clock.now();
    const today = midnight(now);
    if (this.taken.since !== today) this.taken = { since: today, coins: {} };
    const start = begins[level];
    return start && start + grows * Math.floor((now - today) / 1000) - (this.taken.coins[level] ?? 0);
  }

  /**
   * How much the pool adds to a pig that is worth so much, and how many per cent of it that is: mostly nothing. The sea takes a stake for it from each catch, so
   * pigs pay no more than other fish in the long run.
   */
  draw({ account: { profile }, luck }: Seat, level: number, worth: number, dice: Dice): { prize: number; share: number } {
    const coins = this.coins(level);
    const share = dice.weigh(shares, (one) => 1 / one) ?? 0;
    const prize = Math.floor(((coins ?? 0) * share) / 100);
    if (prize === 0) return nothing;
    const staked = Math.min(prize, worth * stake);
    luck.owed -= staked;
    if (dice.random() * prize >= staked) return nothing;
    this.taken.coins[level] = (this.taken.coins[level] ?? 0) + prize;
    const { NickName, VipLevel } = profile;
    const winner = { NickName, VipLevel, TimeStamp: Math.floor(this.clock.now() / 1000), Scene: level, Proportion: share, Score: prize };
    this.winners = [...this.winners, winner].sort((a, b) => (b.Score ?? 0) - (a.Score ?? 0)).slice(0, mostWinners);
    return { prize, share };
  }
}

const pools = new WeakMap<Clock, PigPools>();

/** A server is known by its clock. */
export function pigPoolsOf(clock: Clock): PigPools {
  const mine = pools.get(clock) ?? new PigPools(clock);
  pools.set(clock, mine);
  return mine;
}
