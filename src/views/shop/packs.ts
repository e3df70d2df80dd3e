import { ItemId } from '../../../proto/ItemId';
import { ShopManager, ShopType } from '../../common/charges/ShopManager';
import { FuncCfg } from '../../data/FuncCfg';
import { mallPrize } from '../../data/mall';
import { prizeOf } from '../../data/offerPrize';
import type { OfferRow } from '../../data/rows/offers';
import { VOUCHERS } from '../../data/vouchers';

/** What a card of the shop shows. */
export interface Pack {
  /** Finds its price, and orders it. */
  goods: number;
  /** Text key. */
  title?: string;
  /** A picture in `res/ui/goods`. */
  picture: string;
  amount: number;
  /** What that is, as gold (0) or diamonds (1). */
  item: number;
  /** How much it would be without the bonus, and that in per cent. */
  base: number;
  percent: number;
  /** Text key of its ribbon. */
  mark?: 'ui_shop_first' | 'ui_shop_best' | undefined;
  /** What else is in it. */
  more: (readonly [id: number, count: number])[];
  /** Text key of what else it does. */
  note?: string;
  isFree?: boolean;
  isBought: boolean;
  /** Another one must be bought before. */
  isLocked?: boolean;
}

/** A type of `CfgShopInfo`. */
const prop = 3;
/** Families of `CfgPreferential` by the shop's pages. */
const families: Readonly<Record<number, number>> = {
  [ShopType.daily]: 6,
  [ShopType.weekly]: 16,
  [ShopType.monthly]: 84,
  [ShopType.cannon]: 1,
};

/** Gold or diamonds for sale. What is praised stands first, unless all gold is: then the cheapest does. */
export function mallPacks(type: number, isDoubled: boolean): Pack[] {
  const isPraised = isDoubled && type === ShopType.gold;
  const rows = FuncCfg.findCfg('CfgShopInfo').filter((row) => row.Type === type && row.Show);
  return (isPraised ? rows : rows.toSorted((a, b) => b.Tag - a.Tag)).map((row) => {
    const { item, base, percent, count } = mallPrize(row, isDoubled);
    const mark = isPraised ? 'ui_shop_first' : row.Tag ? 'ui_shop_best' : undefined;
    return { goods: row.ID, picture: row.PriceIcon ?? '', amount: count, item, base, percent, mark, more: [], isBought: false };
  });
}

/** Items that are sold for money. */
export const propsForSale = () => FuncCfg.findCfg('CfgShopInfo').filter(({ Type, Show }) => Type === prop && Show === 1);

export const voucherPacks = (): Pack[] => FuncCfg.getPaymentCfg(VOUCHERS).map((row) => ({ ...packOf(row), picture: 'spot_1' }));

/** Packs that can be bought once: first those that still can, and among them the free one. */
export function giftPacks(type: number): Pack[] {
  const isBought = ({ id }: OfferRow) => ShopManager.instance.isBought(type, id);
  const isOpen = ({ topping }: OfferRow) => topping.length === 0 || topping.some((id) => ShopManager.instance.isBought(type, id));
  const place = (row: OfferRow) => (isBought(row) ? 3 : 0) + (row.pay_money === 0 ? 0 : row.Tag ? 1 : 2);
  return FuncCfg.getPaymentCfg(families[type] ?? 0)
    .sort((a, b) => place(a) - place(b))
    .map((row) => ({ ...packOf(row), isBought: isBought(row), isLocked: !isOpen(row) }));
}

function packOf(row: OfferRow): Pack {
  const [[item, amount] = [0, 0], ...more] = prizeOf(row);
  return {
    goods: row.id,
    title: row.gift_title_res,
    picture: row.Picture ?? '',
    amount,
    item,
    base: 0,
    percent: row.Add ?? 0,
    mark: row.Tag ? 'ui_shop_best' : undefined,
    more: row.add_prize_qh > 0 ? [...more, [ItemId.Stone, row.add_prize_qh]] : more,
    note: row.gift_desc2,
    isFree: row.pay_money === 0,
    isBought: false,
  };
}
