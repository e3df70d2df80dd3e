import { ItemId } from '../ItemId';
import type { ActivityAwards, AwardStep } from './awards';

const day = 86_400;

/** The six cookies in the order of their tray, and below the ingredients for them. */
export const cookies: readonly number[] = [
  ItemId.BootsCookie,
  ItemId.PineCookie,
  ItemId.ManCookie,
  ItemId.SnowmanCookie,
  ItemId.GloveCookie,
  ItemId.HatCookie,
];
export const ingredients: readonly number[] = [ItemId.Flour, ItemId.Butter, ItemId.Milk, ItemId.Honey];

/** The awards for one day's activeness: ingredients, and at the end raffle tickets, more of them each day. Times are in seconds. */
export function stepsOn(now: number, begins: number, { Awards = [], ActiveAward = [] }: ActivityAwards): AwardStep[] {
  // Days are counted from the begin of the activity, not from midnight, because players may live in another time zone than the server.
  const today = ActiveAward[Math.floor((now - begins) / day)] ?? ActiveAward.at(-1);
  return today ? [...Awards, today] : Awards;
}
