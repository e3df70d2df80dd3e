import { ShopManager, ShopType } from '#common/charges/ShopManager';
import type { Pack } from '#common/forms/PackCard';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { fullNumber } from '#GameUtils/numbers';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { nameOfReached } from '#rules/shop/ladderSteps';
import { mallPrize } from '#rules/shop/mall';
import type { OfferRow } from '#rules/Tables';

/** A pack that can be bought once. */
export interface GiftPack extends Pack {
  readonly isFree: boolean;
  readonly isLeft: boolean;
}

/** The type of items in the table `CfgShopInfo`. */
const prop = 3;
/** For each page of the shop, the family of its packs in the table `CfgPreferential`. */
const families: Readonly<Record<number, number>> = {
  [ShopType.daily]: OfferFamily.Daily,
  [ShopType.weekly]: OfferFamily.Weekly,
  [ShopType.monthly]: OfferFamily.Monthly,
  [ShopType.cannon]: OfferFamily.Ladder,
};

/** The gold or diamonds for sale. Recommended ones come first, unless the first purchase of gold is doubled. */
export function mallPacks(type: number, isDoubled: boolean): Pack[] {
  const isPraised = isDoubled && type === ShopType.gold;
  const rows = FuncCfg.findCfg('CfgShopInfo').filter((row) => row.Type === type && row.Show);
  return (isPraised ? rows : rows.toSorted((a, b) => b.Tag - a.Tag)).map((row) => {
    const { item, base, percent, count } = mallPrize(row, isDoubled);
    return {
      goods: row.ID,
      heap: [`res/ui/goods/${row.PriceIcon ?? ''}`, item, count],
      awards: [],
      was: percent > 0 && base > 0 ? fullNumber(base) : undefined,
      seal: more(percent),
      tag: isPraised ? 'ui_shop_first' : row.Tag ? 'ui_shop_best' : undefined,
    };
  });
}

/** The items that are sold for money. */
export const propsForSale = () => FuncCfg.findCfg('CfgShopInfo').filter(({ Type, Show }) => Type === prop && Show === 1);

export const voucherPacks = (): Pack[] => FuncCfg.getPaymentCfg(OfferFamily.Vouchers).map((row) => packOf(row, 'spot_1'));

/** The packs that can be bought once. Those that are still for sale come first, beginning with the free one. */
export function giftPacks(type: number): GiftPack[] {
  const isBought = ({ id }: OfferRow) => ShopManager.instance.isBought(type, id);
  const isOpen = ({ topping }: OfferRow) => topping.length === 0 || topping.some((id) => ShopManager.instance.isBought(type, id));
  const place = (row: OfferRow) => (isBought(row) ? 3 : 0) + (row.pay_money === 0 ? 0 : row.Tag ? 1 : 2);
  return FuncCfg.getPaymentCfg(families[type] ?? 0)
    .sort((a, b) => place(a) - place(b))
    .map((row) => ({
      ...packOf(row),
      ...(isBought(row) ? {} : afterReaching(row)),
      isFree: row.pay_money === 0,
      isLeft: !isBought(row),
      limit: [isBought(row) ? 1 : 0, 1],
      locked: isOpen(row) ? undefined : 'ui_shop_locked',
    }));
}

function packOf(row: OfferRow, picture = row.Picture ?? ''): Pack {
  const [[item, amount] = [ItemId.Gold, 0], ...awards] = prizeOf(row);
  return {
    goods: row.id,
    title: row.gift_title_res,
    heap: [`res/ui/goods/${picture}`, item, amount],
    awards: row.add_prize_qh > 0 ? [...awards, [ItemId.Stone, row.add_prize_qh]] : awards,
    note: row.gift_desc2,
    seal: more(row.Add ?? 0),
    tag: row.Tag ? 'ui_shop_best' : undefined,
  };
}

/** A pack that raises the cannon to a multiple that the player already has gets the title of its other contents. */
function afterReaching(row: OfferRow): Partial<Pack> {
  const title = nameOfReached(row, PlayerRecord.Cannon());
  return title ? { title, note: undefined } : {};
}

const more = (percent: number) => (percent > 0 ? `+${percent}%` : undefined);
