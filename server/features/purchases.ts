/*
 * Sells items of the CfgItem table. It checks price, amount and VIP level, then takes the
 * diamonds, and only after that hands out the items and reports the new balance.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import { award } from '../accounts/award';
import { pay } from '../accounts/purse';
import type { Feature } from '../Feature';
import { Refusal } from '../Refusal';
import { table } from '../tables';

const MOST = 9999;

/** Items for diamonds. */
export default {
  messages: {
    BuyProp(player, { ID = 0, Counts = 1 }) {
      const { account } = player;
      const item = table('CfgItem').find((row) => row.ID === ID);
      // An item without a price, or with price 0, is not for sale. Negating the range refuses NaN
      // too.
      if (!item?.BuyPrice || !(Counts >= 1 && Counts <= MOST)) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      if (account.profile.VipLevel < item.VipLevel) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
      if (!pay(account, 'Diamond', item.BuyPrice * Counts)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      const Info = [{ ID, Counts }];
      award(account, Info);
      player.send('BuyProp', { Diamond: account.profile.Diamond, Info: { Info } });
    },
  },
} satisfies Feature;
