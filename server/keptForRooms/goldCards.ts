import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { type Account, kept, type Someone } from '../accounts/Account';
import { keptToday } from '../accounts/keptToday';
import { addDays } from '../days';

/** What the first week brings can still be claimed on so many days after it. */
const MORE_DAYS = 3;

export const firstWeekEnds = ({ created }: Account): number => addDays(created, newcomersDays + MORE_DAYS);

/** A draw of gold cards takes so many bullets, and each further one of a day twice as many, of a cannon with at least that multiple. */
const BULLETS = 200;
export const leastCannon = 50;

/** So many gold cards are changed for that prize. */
export const cardPrize = { cards: 100, item: ItemId.Tickets, count: 5000 };

/** Bullets since the last draw, and the cards that were drawn. */
export const goldCards = kept('goldCards', () => ({ fired: 0, cards: 0 }));
export const drawsToday = keptToday('goldCardDraws', () => ({ draws: 0 }));

/** Bullets that a draw takes now. */
export const bulletsOfDraw = (player: Someone): number => BULLETS * 2 ** drawsToday(player).draws;
export const bulletsLeft = (player: Someone): number => Math.max(0, bulletsOfDraw(player) - goldCards(player).fired);
