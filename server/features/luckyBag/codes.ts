import { seeded } from '../../../tools/seeded';
import { type Account, kept } from '../../accounts/Account';
import { dateOf, midnight } from '../../days';
import { ofAll } from '../../ofAll';
import { diceOf } from '../../Player';
import { type Contest, rivalsIn } from '../../room/robots/rivals';
import { table } from '../../tables';
import type { World } from '../../World';

/** The length of a period in milliseconds. At its end, codes are drawn. */
export const LENGTH = 15 * 60_000;
/**
 * How many coupons a period's prize has at its beginning, and how many are added until its end. Each bar that a player fills adds one more.
 */
const COUPONS = { begins: 100, grows: 60 };
/** How many codes the best robot has at the end of a period. */
const ROBOTS = 300;
const MOST_CODE = 99_999_999;
/** How many periods are remembered for each player. */
const KEPT = 6;

/** What a player has got in a period. Codes have up to eight digits. */
export interface Entry {
  readonly start: number;
  readonly codes: number[];
  bars: number;
  /** A random number that nobody knows. The salts of all players together decide the draw. */
  readonly salt?: number;
  isPaid: boolean;
}

/** The latest period comes first. `fired` is how far the next bar is filled. */
export const bagOf = kept('luckyBag', () => ({ fired: 0, periods: [] as Entry[] }));

export const periodAt = (now: number): number => Math.floor(now / LENGTH) * LENGTH;

/** How players are told of a period: its day, and its number on that day. */
export function nameOf(start: number): { Date: string; Number: number } {
  return { Date: dateOf(start), Number: 1 + Math.round((start - midnight(start)) / LENGTH) };
}

export const entryOf = (account: Account, start: number): Entry | undefined => bagOf(account).periods.find((one) => one.start === start);

/** Adds the codes that a full bar brings. Their digits don't matter: the winners are drawn when the period is over. */
export function addBar(account: Account, codes: number, now: number): void {
  const mine = bagOf(account);
  const start = periodAt(now);
  const salt = Math.floor(diceOf(account).random() * 2 ** 31);
  const entry = entryOf(account, start) ?? { start, codes: [], bars: 0, salt, isPaid: false };
  const chance = seeded(account.id * 1009 + start / LENGTH + entry.bars * 7919);
  entry.bars++;
  for (let i = 0; i < codes; i++) entry.codes.push(1 + Math.floor(chance() * MOST_CODE));
  if (mine.periods[0] !== entry) mine.periods = [entry, ...mine.periods].slice(0, KEPT);
}

const entriesOfAll = ofAll(({ account }, start: number) => {
  const entry = entryOf(account, start);
  return entry ? [{ account, ...entry }] : [];
});

export function couponsIn(world: World, start: number, now: number): number {
  const bars = entriesOfAll(world, start).reduce((sum, entry) => sum + entry.bars, 0);
  const passed = Math.min(1, (now - start) / LENGTH);
  return COUPONS.begins + Math.floor(COUPONS.grows * passed) + bars;
}

export interface Holder {
  readonly account: Account;
  readonly count: number;
}

/** Everybody who has codes, beginning with the greatest number. */
export function holders(world: World, start: number, now: number): Holder[] {
  const contest: Contest = { name: 'lucky bag', start, end: start + LENGTH, most: ROBOTS };
  const players = entriesOfAll(world, start).map(({ account, codes }) => ({ account, count: codes.length }));
  const robots = rivalsIn(contest, Math.min(now, start + LENGTH)).map(({ account, value }) => ({ account, count: value }));
  return [...players, ...robots].filter(({ count }) => count > 0).sort((a, b) => b.count - a.count || a.account.id - b.account.id);
}

export interface Prize {
  readonly account: Account;
  /** Which of the player's codes has won, counted from 0. */
  readonly place: number;
  /** The rank of the prize. 0 is the grand prize. */
  readonly grade: number;
  readonly coupons: number;
}

const drawn = new WeakMap<World, Map<number, Prize[]>>();

/** The prizes of a period that is over, the grand prize first. The result is the same whenever this is called. */
export function drawOf(world: World, start: number): readonly Prize[] {
  const known = drawn.get(world) ?? new Map<number, Prize[]>();
  drawn.set(world, known);
  const prizes = known.get(start) ?? draw(world, start);
  known.set(start, prizes);
  return prizes;
}

function draw(world: World, start: number): Prize[] {
  const end = start + LENGTH;
  const all = holders(world, start, end);
  const coupons = couponsIn(world, start, end);
  const total = all.reduce((sum, { count }) => sum + count, 0);
  const chance = seeded(entriesOfAll(world, start).reduce((sum, { salt = 0 }) => sum + salt, start / LENGTH));
  const taken = new Set<number>();
  const grades = (table('Cfgyqfd')[0]?.Award ?? []).flatMap(([count, part], grade) =>
    Array.from({ length: count }, () => ({ grade, part })),
  );
  return grades.slice(0, total).map(({ grade, part }) => {
    let ticket = Math.floor(chance() * total);
    while (taken.has(ticket)) ticket = (ticket + 1) % total;
    taken.add(ticket);
    return { ...holderOf(all, ticket), grade, coupons: Math.max(1, Math.floor(coupons * part)) };
  });
}

/** The owner of a code, and which of the owner's codes it is. */
function holderOf(all: readonly Holder[], ticket: number): Pick<Prize, 'account' | 'place'> {
  let before = 0;
  for (const { account, count } of all) {
    if (ticket < before + count) return { account, place: ticket - before };
    before += count;
  }
  throw new Error(`there is no code ${ticket}`);
}
