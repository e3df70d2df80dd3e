/*
 * Trades diamonds for items at the price in their `CfgItem` row. Both messages lead to `sell`,
 * which checks the item, the number and the VIP level before it takes payment, and awards the
 * items only once `pay` has succeeded.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, RequestOf, ResponseOf } from '#proto/messages';
import { award } from '../../accounts/award';
import { pay } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';

const MOST = 9999;

/** Sells items for diamonds, in rooms and in the lobby. */
export default {
  messages: {
    BuyProp: (player, wish) => sell(player, wish),
    BuyPropReq: (player, wish) => sell(player, wish),
  },
} satisfies Feature;

function sell({ account }: Player, { ID = 0, Counts = 1 }: RequestOf<'BuyProp'>): Draft<ResponseOf<'BuyProp'>> {
  const item = table('CfgItem').find((row) => row.ID === ID);
  // An item without a price, or with a price of 0, isn't for sale. The range is tested in the
  // negative so that NaN is refused too.
  if (!item?.BuyPrice || !(Counts >= 1 && Counts <= MOST)) throw new Refusal(ErrorCodeType.Prop_No_Prop);
  if (account.profile.VipLevel < item.VipLevel) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
  if (!pay(account, 'Diamond', item.BuyPrice * Counts)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
  const Info = [{ ID, Counts }];
  award(account, Info);
  return { Diamond: account.profile.Diamond, Info: { Info } };
}
