import { isAmong } from '#rules/rooms';
import type { Account } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { endOf } from '../../accounts/bag';
import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import { drops, type Kind } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Room } from '../rooms';

const COUPONS = 2;
/** In seconds. */
const DAY = 86_400;

interface Catcher {
  readonly account: Account;
  readonly highest: number;
}

interface Place {
  readonly room: Room;
  readonly clock: Clock;
}

/** Draws the items that fall from a catch. Players who shoot with a tenth of their highest multiple get a tenth. */
export function dropsOf(
  kind: Kind,
  worth: number,
  price: number,
  { account, highest }: Catcher,
  { room, clock }: Place,
  dice: Dice,
): Award[] {
  const fallen = drops.flatMap(({ items, each, coins, heap = 1, least = 0, days, kinds, rooms, during }) => {
    if (worth < least) return [];
    if (kinds && !kinds.includes(kind.kind)) return [];
    if (rooms && !isAmong(rooms, room)) return [];
    if (during && !calendarOf(clock).isOpen(during)) return [];
    const count = coins ? (worth * price) / coins : ((worth / (each ?? Number.POSITIVE_INFINITY)) * price) / highest;
    const Counts = Math.floor(count / heap + dice.random()) * heap;
    const ID = dice.pick(items);
    if (ID === undefined || Counts === 0) return [];
    if (!days) return [{ ID, Counts }];
    const Expire = endOf(account, ID, days * DAY, clock.now());
    return Expire > 0 ? [{ ID, Counts: 1, Expire }] : [];
  });
  if (!kind.cargo) return fallen;
  const { item: ID, worth: held, coins = highest } = kind.cargo;
  const Counts = Math.floor((held * price) / coins + dice.random());
  return Counts > 0 ? [...fallen, { ID, Counts }] : fallen;
}

/**
 * The number of coupons that clients show on fish that bring some: as many fall at least if the player shoots with the highest multiple.
 */
export function leastCoupons({ kind, worth, cargo }: Kind): number {
  const drop = drops.find(({ items, kinds }) => items.includes(COUPONS) && kinds?.includes(kind));
  const more = cargo?.item === COUPONS ? cargo.worth : 0;
  return drop?.each ? Math.floor(worth[0] / drop.each) + more : more;
}
