import { ItemId } from './ItemId';

/** What the lamps of the dragon girl's wheel bring: the values of `EventID` in its result. */
export enum WheelEvent {
  Points = 1,
  Wealth = 2,
  Double = 3,
  /** This event and the next one light the same lamp, but the next one brings more. */
  Beast = 4,
  GreatBeast = 5,
  Chest = 6,
}

// The walk around the dragon girl's board, for client and server.

/** The item that a walk on each path costs. Messages number the paths from 1. */
export const pathItems = [ItemId.BeastHorn, ItemId.Ingot, ItemId.Necklace] as const;
/** The numbers of steps on each path's wheel. */
export const sectors: readonly (readonly number[])[] = [
  [1, 2, 3, 4, 5, 6],
  [2, 2, 3, 3, 4, 7],
  [1, 1, 1, 5, 6, 7],
];
/**
 * The number of ordinary places on the board, which are numbered from 1. After the last one comes the place with the great prizes, and then
 * the first one again.
 */
export const cells = 22;
export const great = cells + 1;

/** The places to which `steps` steps lead, one after another. */
export function wayFrom(place: number, steps: number): number[] {
  return Array.from({ length: steps }, (_, i) => (((place % great) + i) % great) + 1);
}
