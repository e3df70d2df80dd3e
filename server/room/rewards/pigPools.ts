import type { Draft, ResponseOf } from '../../../proto/messages';
import type { Account } from '../../accounts/Account';
import type { Clock } from '../../Clock';
import { midnight, monday } from '../../days';
import type { Dice } from '../Dice';
import { happenings } from '../robots/rivals';
import type { Seat } from '../seats/Seat';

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
/** Robots win, too: one in so many milliseconds. */
const APART = 4 * 3600_000;

type Winner = Draft<ResponseOf<'SearchJinzhuScore'>['RankInfo'][number]>;

/** The golden pigs' pools of one server. Whoever catches a pig may win a share of its room's pool on top. */
export class PigPools {
  /** Midnight since when so much was won, and the Monday since when there are these winners, the greatest first. */
  private today = 0;
  private taken: Partial<Record<number, number>> = {};
  private week = 0;
  private best: Winner[] = [];
  /** Up to when robots have won. */
  private followed = 0;

  constructor(private readonly clock: Clock) {}

  /** Of this week. */
  get winners(): readonly Winner[] {
    this.follow();
    return this.best;
  }

  /** Undefined for a room without golden pigs. */
  coins(level: number): number | undefined {
    this.follow();
    return this.coinsAt(level, this.clock.now());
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
    this.take(level, share, prize, profile, this.clock.now());
    return { prize, share };
  }

  private follow(): void {
    const now = this.clock.now();
    if (this.week !== monday(now)) {
      this.week = monday(now);
      this.best = [];
      this.followed = this.week;
    }
    for (const { at, who, luck } of happenings('golden pigs', APART, this.followed, now)) {
      const level = who.league > 2 ? 4 : 3;
      const share = shares[Math.floor(luck ** 2 * shares.length)] ?? 0;
      this.take(level, share, Math.floor(((this.coinsAt(level, at) ?? 0) * share) / 100), who.account.profile, at);
    }
    this.followed = now + 1;
  }

  private coinsAt(level: number, time: number): number | undefined {
    const start = begins[level];
    const today = midnight(time);
    if (this.today !== today) [this.today, this.taken] = [today, {}];
    return start && start + grows * Math.floor((time - today) / 1000) - (this.taken[level] ?? 0);
  }

  private take(level: number, share: number, prize: number, { NickName, VipLevel }: Account['profile'], time: number): void {
    this.taken[level] = (this.taken[level] ?? 0) + prize;
    const winner = { NickName, VipLevel, TimeStamp: Math.floor(time / 1000), Scene: level, Proportion: share, Score: prize };
    this.best = [...this.best, winner].sort((a, b) => (b.Score ?? 0) - (a.Score ?? 0)).slice(0, mostWinners);
  }
}

const pools = new WeakMap<Clock, PigPools>();

/** A server is known by its clock. */
export function pigPoolsOf(clock: Clock): PigPools {
  const mine = pools.get(clock) ?? new PigPools(clock);
  pools.set(clock, mine);
  return mine;
}
