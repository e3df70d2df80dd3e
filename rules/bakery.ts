import { ItemId } from './ItemId';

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
