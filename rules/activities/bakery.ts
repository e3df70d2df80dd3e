import { ItemId } from '../ItemId';
import type { ActivityAwards, AwardStep } from './awards';

const day = 86_400;

/** The six cookies, in the places of their tray, and what they are made of. */
export const cookies: readonly number[] = [
  ItemId.BootsCookie,
  ItemId.PineCookie,
  ItemId.ManCookie,
  ItemId.SnowmanCookie,
  ItemId.GloveCookie,
  ItemId.HatCookie,
];
export const ingredients: readonly number[] = [ItemId.Flour, ItemId.Butter, ItemId.Milk, ItemId.Honey];

/** What a day's activeness brings: ingredients, and at last raffle tickets, of which later days bring more. Times are in seconds. */
export function stepsOn(now: number, begins: number, { Awards = [], ActiveAward = [] }: ActivityAwards): AwardStep[] {
  // Midnights would not do: players may live in another time zone than the server.
  const today = ActiveAward[Math.floor((now - begins) / day)] ?? ActiveAward.at(-1);
  return today ? [...Awards, today] : Awards;
}
