import type { OfferItem, OfferRow } from './Tables';

/** The awards of an offer or a level, with their numbers. */
export const prizeOf = ({ prize }: Pick<OfferRow, 'prize'>) => prize.map((item) => [item[0], countOf(item)] as const);

/** How many of an item an offer contains. */
export const prizeCount = (offer: Pick<OfferRow, 'prize'> | null, item: number): number =>
  (offer && prizeOf(offer).find(([id]) => id === item)?.[1]) ?? 0;

/** The number of an item. Some are texts, such as "2000K". */
function countOf([, count, amount]: OfferItem): number {
  if (typeof count === 'number') return count;
  return amount ?? Number.parseInt(count, 10) * (count.endsWith('K') ? 1000 : 1);
}
