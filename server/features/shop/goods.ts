import type { TextKey } from '#cache/names';
import type { PriceRow } from '#rules/Tables';
import type { Someone } from '../../accounts/Account';
import { type Gift, insteadOfOwned } from '../../give';
import { table } from '../../tables';
import type { Limit } from './limits';

/** Something that is sold for money. */
interface Ware {
  /** If left out, it is the row of `CfgQuickRecharge` with the number of the goods. */
  readonly price?: PriceRow;
  readonly items: readonly Gift[];
  /** The kind of purchase that clients are told. */
  readonly kind: number;
  readonly limit: Limit;
  /** If left out, the name of the price is used. */
  readonly name?: TextKey;
  /** The multiple that is unlocked with it. */
  readonly cannon?: number;
  /** If true, it is shown, but the player can't buy it now. */
  readonly isClosed?: boolean;
  /** For windows that log the player in to the festivals' room: clients are always told of the purchase as in a room. */
  readonly isOfRooms?: boolean;
  /** Called when it was paid, for everything else that the purchase does. */
  paid?(buyer: Someone): void;
}

export interface Goods extends Ware {
  readonly id: number;
  readonly name: TextKey;
  readonly price: PriceRow;
}

/** Returns what a player can buy under that number, if this source sells it. */
type Source = (id: number, buyer: Someone) => Ware | undefined;

const sources: Source[] = [];

/** To be called by a feature when its module loads, to sell goods of its own. */
export function sellGoods(source: Source): void {
  sources.push(source);
}

/** Finds what is sold to a player under that number. */
export function goodsOf(id: number, buyer: Someone): Goods | undefined {
  for (const source of sources) {
    const ware = source(id, buyer);
    const price = ware?.price ?? table('CfgQuickRecharge').find((row) => row.ID === id);
    if (!ware || !price) continue;
    const items = ware.items.map((item) => insteadOfOwned(buyer.account, item));
    return { ...ware, name: ware.name ?? price.Desc, items, id, price };
  }
  return undefined;
}
