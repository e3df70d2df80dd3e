import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { type Account, kept, type Someone } from '../accounts/Account';
import { keptToday } from '../accounts/keptToday';
import { addDays } from '../days';

/** For so many days after the first week its rewards can still be claimed. */
const MORE_DAYS = 3;

/** The midnight from which on nothing of the first week can be claimed any more. */
export const firstWeekEnds = ({ created }: Account): number => addDays(created, newcomersDays + MORE_DAYS);

/** A draw of gold cards takes so many bullets, and each further draw of the same day twice as many. */
const BULLETS = 200;
/** Only bullets with at least this multiple count for a draw. */
export const leastCannon = 50;

/** How many gold cards must be exchanged for the prize, and what it is. */
export const cardPrize = { cards: 100, item: ItemId.Tickets, count: 5000 };

/** The bullets that were fired since the last draw, and the cards that were drawn. */
export const goldCards = kept('goldCards', () => ({ fired: 0, cards: 0 }));
export const drawsToday = keptToday('goldCardDraws', () => ({ draws: 0 }));

/** How many bullets the next draw takes. */
export const bulletsOfDraw = (player: Someone): number => BULLETS * 2 ** drawsToday(player).draws;
export const bulletsLeft = (player: Someone): number => Math.max(0, bulletsOfDraw(player) - goldCards(player).fired);
