import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { sellGoods } from '../../shop/goods';
import { ownActivity } from '../owners';

const NAME = 'moreCoupons';

/** The goods, how many vouchers they contain, and how many more come on top. Ten vouchers cost one yuan. */
const offers = [
  [7411, 60, 3],
  [7412, 300, 25],
  [7413, 680, 80],
  [7414, 1280, 200],
  [7415, 3280, 650],
  [7416, 6480, 1944],
] as const;

sellGoods((id) => {
  const [, coupons = 0, more = 0] = offers.find(([goods]) => goods === id) ?? [];
  return coupons > 0
    ? { items: [[ItemId.Vouchers, coupons + more]], kind: OfferFamily.Vouchers, limit: { times: 20, each: NAME } }
    : undefined;
});

/** Packs of vouchers that contain some more than usual. */
ownActivity(NAME, {
  info: () => offers.map(([Value, coupons, AwardName]) => ({ Value, Award: [[ItemId.Vouchers, coupons]], AwardName })),
  bonus: Math.max(...offers.map(([, coupons, more]) => Math.round((100 * more) / coupons))),
});
