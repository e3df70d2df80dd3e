import { ItemId } from '#rules/ItemId';
import { type Account, kept } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { table } from '../tables';

const minute = 60;

/** A player's god of wealth. His experience is an item in the bag. */
export const wealth = kept('wealth', () => ({
  ActiveStatus: 0,
  Level: 1,
  Order: 1,
  /** For how many seconds he has gathered the gold that waits to be claimed, and how many he has gathered today. */
  Seconds: 0,
  TotalSeconds: 0,
  /** The moment up to which these seconds have been counted, in milliseconds. */
  counted: 0,
  /** The highest level that each fund has paid, by its goods. */
  paid: {} as Record<number, number>,
}));

export const isAwake = (account: Account) => wealth(account).ActiveStatus === 1;

export const wisdom = (account: Account) => bag(account).items[ItemId.WealthExperience] ?? 0;

export const levelOf = (level: number) => table('CfgCs').find(({ Level }) => Level === level);

/** Counts what he has gathered since the last time. He gathers only for so long a day, and only until his purse is full. */
export function gather(account: Account, now: number) {
  const god = wealth(account);
  const level = levelOf(god.Level);
  if (!level || !isAwake(account)) return god;
  const full = (level.GoldLimit / level.GoldPermin) * minute;
  for (let from = god.counted || now; from < now; ) {
    const midnight = new Date(from).setHours(24, 0, 0, 0);
    const until = Math.min(now, midnight);
    const time = Math.max(0, Math.min((until - from) / 1000, level.TotalTime * minute - god.TotalSeconds, full - god.Seconds));
    god.Seconds += time;
    god.TotalSeconds = until === midnight ? 0 : god.TotalSeconds + time;
    from = until;
  }
  god.counted = now;
  return god;
}
