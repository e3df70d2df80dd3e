/*
 * Registers a source that finds the `CfgShopInfo` row behind a number. Each row can have two
 * numbers from `getPayId`, one for good and one for a week, and the one that matches decides
 * whether the item gets an expiry.
 */
import { ItemId } from '#rules/ItemId';
import { getPayId } from '#rules/shop/payId';
import { isOwned } from '../../accounts/bag';
import { table } from '../../tables';
import { often } from './families';
import { sellGoods } from './goods';

const prop = 3;
const week = 7 * 86_400;

/** Sells the shop's cannons and wings, for good or for a week, and its items. */
sellGoods((id, buyer) => {
  for (const { ID, Type, FirstGet, Price2 = -1, add_prize_qh = 0 } of table('CfgShopInfo')) {
    if (Type < prop) continue;
    const isForGood = getPayId(ID, false) === id;
    // A missing `Price2` counts as -1, so the row has no weekly offer.
    if (!isForGood && (Price2 < 0 || getPayId(ID, true) !== id)) continue;
    const [item, count] = FirstGet;
    return {
      items: [[item, count, isForGood ? undefined : week], ...(add_prize_qh > 0 ? [[ItemId.Stone, add_prize_qh] as const] : [])],
      kind: prop,
      limit: often,
      isClosed: isOwned(buyer.account, item),
    };
  }
  return undefined;
});
