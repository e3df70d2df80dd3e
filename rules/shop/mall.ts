import type { Tables } from '../Tables';

type Goods = Tables['CfgShopInfo'][number];

/** The gold packs. Buying one of them ends the double gold. */
const [firstPack, lastPack] = [1000, 1008];
const GOLD = 1;

/** Whether gold packs contain twice as much. That ends with the first one that a player buys. `bought`: all goods they have ever bought. */
export const isGoldDoubled = (bought: readonly number[]): boolean => !bought.some((id) => id >= firstPack && id <= lastPack);

/** What a pack of the mall contains, and by how many percent that is more than its base. */
export function mallPrize({ Type, Add, FirstGet: [item, base] }: Readonly<Goods>, isDoubled: boolean) {
  const percent = isDoubled && Type === GOLD ? 2 * Add + 100 : Add;
  return { item, base, percent, count: Math.floor((base * (percent + 100)) / 100) };
}
