import type { Draft, ResponseOf } from '#proto/messages';
import { pick } from '#rules/pick';
import { type Account, kept } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { midnight, timeOf } from '../../days';
import { ofAll } from '../../ofAll';
import { happenings } from '../../room/robots/rivals';
import type { World } from '../../World';
import { atOnce, byPost, type Gift, giftOf, gifts } from './catalogue';

const minute = 60_000;

/** A gift that a player has taken. */
interface Order {
  readonly gift: number;
  readonly at: number;
  /** The number by which a parcel or a card is found, and the PIN of a card. */
  readonly number: string;
  readonly pin: string;
}

/** How many orders are remembered for each player, and how many of these the player sees. */
const [remembered, shown] = [500, 50];
const orders = kept('gifts', () => ({ orders: [] as Order[] }));

/** How many coupons the player has spent on goods today, and how many tokens. */
export const spentToday = keptToday('giftsSpent', () => ({ coupons: 0, tokens: 0 }));

/** Robots take gifts, too: one every so many milliseconds. */
const APART = 20 * minute;

/** The hours at which the shelves are filled. */
const hours = [9, 13, 20];
/** After so many milliseconds goods have been sent. */
const PACKING = 10 * minute;

interface Redeemed {
  readonly who: number;
  readonly gift: Gift;
  readonly at: number;
}

export function remember(account: Account, gift: Gift, now: number, random: () => number): void {
  const digits = (count: number) => Array.from({ length: count }, () => Math.floor(random() * 10)).join('');
  const mine = orders(account);
  mine.orders = [{ gift: gift.id, at: now, number: digits(12), pin: digits(6) }, ...mine.orders].slice(0, remembered);
}

/** The player's own orders, the latest first. */
export function recordsOf(account: Account, now: number): Draft<ResponseOf<'GiftExchangeRecord'>> {
  const Info = orders(account)
    .orders.slice(0, shown)
    .flatMap(({ gift: id, at, number, pin }) => {
      const gift = giftOf(id);
      if (!gift) return [];
      const isSent = gift.delivery === atOnce || now >= at + PACKING;
      const record = { ...told({ who: account.id, gift, at }), OrderID: number, Status: Number(isSent) };
      // Items need no number, because the player already has them.
      const tracked = isSent && gift.delivery !== atOnce;
      return tracked ? { ...record, CardID: number, CardPsd: gift.delivery === byPost ? '' : pin } : record;
    });
  return { Info };
}

/** The latest orders of all players. */
export function newsOf(world: World, now: number): Draft<ResponseOf<'AllGiftExchangeRecord'>> {
  const latest = redeemed(world, now - 24 * 60 * minute, now)
    .sort((a, b) => b.at - a.at)
    .slice(0, 10);
  return { Info: latest.map(told) };
}

/** How many of each gift were taken since the shelves were filled. */
export function soldOf(world: World, now: number): Map<number, number> {
  const sold = new Map<number, number>();
  for (const { gift } of redeemed(world, filledAt(now), now, ordersOfAll.afresh)) sold.set(gift.id, (sold.get(gift.id) ?? 0) + 1);
  return sold;
}

function filledAt(now: number): number {
  const at = (day: number, hour: number) => new Date(day).setHours(hour, 0, 0, 0);
  const yesterday = midnight(now) - 1;
  return hours.map((hour) => at(now, hour)).findLast((time) => time <= now) ?? at(yesterday, hours.at(-1) ?? 0);
}

const ordersOfAll = ofAll(({ account }) => orders(account).orders.map(({ gift, at }) => ({ who: account.id, gift, at })));

function redeemed(world: World, from: number, now: number, all: typeof ordersOfAll.afresh = ordersOfAll): Redeemed[] {
  const ours = all(world).flatMap(({ who, gift: id, at }) => {
    const gift = at >= from ? giftOf(id) : undefined;
    return gift ? [{ who, gift, at }] : [];
  });
  const theirs = happenings('gifts', APART, from, now).flatMap(({ at, who, luck }) => {
    const gift = pick(gifts, luck);
    return gift ? [{ who: who.account.id, gift, at }] : [];
  });
  return [...ours, ...theirs];
}

const told = ({ who, gift, at }: Redeemed) => ({ UserID: who, Time: timeOf(at), Titile: gift.name, Icon: gift.picture });
