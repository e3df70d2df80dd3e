import { ItemId } from '../../proto/ItemId';

/** For whoever comes to the full moon's festival for the first time. */
export const moonGift = [
  [ItemId.Gold, 100_000],
  [ItemId.GoldenMooncake, 3],
  [ItemId.TourTicket, 3],
] as const;
