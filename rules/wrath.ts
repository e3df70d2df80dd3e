import type { Tables } from './Tables';

export type WrathRank = Tables['Cfgzyrand'][number];

/** The first and the last place of a row. */
export function placesOf({ Rank }: Pick<WrathRank, 'Rank'>): readonly [first: number, last: number] {
  const [first = 0, last = first] = Rank.split('-').map(Number);
  return [first, last];
}
