import { ItemId } from './ItemId';

// The walk round the dragon girl's board, as client and server know it.

/** What a walk on each path takes. Messages number the paths from 1. */
export const pathItems = [ItemId.BeastHorn, ItemId.Ingot, ItemId.Necklace] as const;
/** How far the wheel of each path may lead. */
export const sectors: readonly (readonly number[])[] = [
  [1, 2, 3, 4, 5, 6],
  [2, 2, 3, 3, 4, 7],
  [1, 1, 1, 5, 6, 7],
];
/** Places are numbered from 1; after the last one lie the great prizes, from which the way begins anew. */
export const cells = 22;
export const great = cells + 1;

/** The places that so many steps lead over. */
export function wayFrom(place: number, steps: number): number[] {
  return Array.from({ length: steps }, (_, i) => (((place % great) + i) % great) + 1);
}
