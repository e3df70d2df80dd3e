import type { PriceRow } from '#rules/Tables';
import type { TextKey } from '../../../.cache/names';
import type { Someone } from '../../accounts/Account';
import { type Gift, insteadOfOwned } from '../../give';
import { table } from '../../tables';
import type { Limit } from './limits';

/** Something that is sold for money. */
interface Ware {
  /** Without one it is the row of `CfgQuickRecharge` with its number. */
  readonly price?: PriceRow;
  readonly items: readonly Gift[];
  /** By this clients know what was paid for. */
  readonly kind: number;
  readonly limit: Limit;
  /** The price has one, too. */
  readonly name?: TextKey;
  /** The multiple that comes with it. */
  readonly cannon?: number;
  /** It is on show, but the player can't buy it now. */
  readonly isClosed?: boolean;
  /** Clients hear of it as in a room, wherever they are. */
  readonly isOfRooms?: boolean;
  /** What else a payment does. */
  paid?(buyer: Someone): void;
}

export interface Goods extends Ware {
  readonly id: number;
  readonly name: TextKey;
  readonly price: PriceRow;
}

/** What a player can buy under that number, if it is the source's. */
type Source = (id: number, buyer: Someone) => Ware | undefined;

const sources: Source[] = [];

/** For a feature, when its module loads: sells what its page shows. */
export function sellGoods(source: Source): void {
  sources.push(source);
}

/** What is sold to a player under that number, and how it is called. */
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
