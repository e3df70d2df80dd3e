import { seeded } from '../../../tools/seeded';
import { type Account, kept } from '../../accounts/Account';
import { dateOf, midnight } from '../../days';
import { ofAll } from '../../ofAll';
import { diceOf } from '../../Player';
import { type Contest, rivalsIn } from '../../room/robots/rivals';
import { table } from '../../tables';
import type { World } from '../../World';

/** Milliseconds from one draw to the next. */
export const LENGTH = 15 * 60_000;
/** Coupons in a period's prize at its beginning, and so many more until its end. Each full bar of a player's adds one. */
const COUPONS = { begins: 100, grows: 60 };
/** Codes that the robot with the most has in the end. */
const ROBOTS = 300;
const MOST_CODE = 99_999_999;
/** Periods that a player can look back on. */
const KEPT = 6;

/** What a player has had in a period. Codes have up to eight digits. */
export interface Entry {
  readonly start: number;
  readonly codes: number[];
  bars: number;
  /** Known to nobody: together those of all players decide the draw. */
  readonly salt?: number;
  isPaid: boolean;
}

/** The latest comes first. `fired`: what the next bar holds already. */
export const bagOf = kept('luckyBag', () => ({ fired: 0, periods: [] as Entry[] }));

export const periodAt = (now: number): number => Math.floor(now / LENGTH) * LENGTH;

/** As players know a period: its day, and which one of that it is. */
export function nameOf(start: number): { Date: string; Number: number } {
  return { Date: dateOf(start), Number: 1 + Math.round((start - midnight(start)) / LENGTH) };
}

export const entryOf = (account: Account, start: number): Entry | undefined => bagOf(account).periods.find((one) => one.start === start);

/** A full bar has brought so many codes. They are names only: which of them win is drawn when the period is over. */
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

/** Everybody with codes, the most first. */
export function holders(world: World, start: number, now: number): Holder[] {
  const contest: Contest = { name: 'lucky bag', start, end: start + LENGTH, most: ROBOTS };
  const players = entriesOfAll(world, start).map(({ account, codes }) => ({ account, count: codes.length }));
  const robots = rivalsIn(contest, Math.min(now, start + LENGTH)).map(({ account, value }) => ({ account, count: value }));
  return [...players, ...robots].filter(({ count }) => count > 0).sort((a, b) => b.count - a.count || a.account.id - b.account.id);
}

export interface Prize {
  readonly account: Account;
  /** Which of its holder's codes has won. */
  readonly place: number;
  /** From 0, the grand prize. */
  readonly grade: number;
  readonly coupons: number;
}

const drawn = new WeakMap<World, Map<number, Prize[]>>();

/** What a period that is over has brought, the grand prize first. It comes out the same whenever it is asked. */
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

/** Whose code that is, and which of theirs. */
function holderOf(all: readonly Holder[], ticket: number): Pick<Prize, 'account' | 'place'> {
  let before = 0;
  for (const { account, count } of all) {
    if (ticket < before + count) return { account, place: ticket - before };
    before += count;
  }
  throw new Error(`there is no code ${ticket}`);
}
