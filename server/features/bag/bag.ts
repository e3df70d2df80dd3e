/*
 * Shows, sells and gives away what is in the bag, and stores which cannon is worn. Requests are
 * checked against the item table and the player's VIP level before `spend` takes anything, so a
 * refused one changes nothing. Gains are added only after that.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { Account } from '../../accounts/Account';
import { award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import { type Player, playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { mayUse } from '../../room/seats/cannons';
import { table } from '../../tables';
import { sendMail } from '../mail/mails';

/** The players' bags: what is in them, what is sold or given away, and which cannon and wing are worn. */
export default {
  messages: {
    BackPackResp: tell,
    SellProp(player, { ID = 0, SellCounts = 0 }) {
      const { account } = player;
      const row = table('CfgItem').find((item) => item.ID === ID);
      // An item missing from the table is refused like one that can't be sold. Counts below 1 stop
      // here, so `spend` never sees a negative one.
      if (!row?.Sell || SellCounts < 1) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      if (account.profile.VipLevel < row.VipLevel) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
      if (!spend(account, { ID, Counts: SellCounts })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      const SellScore = SellCounts * row.SellPrice;
      award(account, [{ ID: ItemId.Gold, Counts: SellScore }]);
      return { ID, Counts: bag(account).items[ID], SellScore };
    },
    GiveProp(player, { DestUserID = 0, Info }) {
      const { account, world, clock } = player;
      const { ID = 0, Counts = 0 } = Info ?? {};
      const row = table('CfgItem').find((item) => item.ID === ID);
      // The friend is looked up among the accounts, not the connected players, so an absent one
      // can receive gifts too.
      const friend = world.accounts.find(DestUserID);
      if (!friend || friend === account) throw new Refusal(ErrorCodeType.Prop_Give_None);
      // A negative `GiveVip` marks an item that can't be given at all; otherwise it is the lowest
      // VIP level that may give it.
      if (!row || row.GiveVip < 0 || Counts < 1) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      if (account.profile.VipLevel < row.GiveVip) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
      if (!spend(account, { ID, Counts })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      award(friend, [{ ID, Counts }]);
      const textParams = [account.profile.NickName ?? '', `${Counts}`, row.Name];
      sendMail({ account: friend, clock }, { title: 'mail_gift', text: 'mail_gift_text', textParams });
      player.send('GiveProp', { Info: { ID, Counts: bag(account).items[ID] } });
      // Only a friend who is playing now has a `Player` to send the new bag to. Others see it at
      // their next login.
      const receiver = playerOf(friend);
      if (receiver) tell(receiver);
    },
    ChangeCannonReq(player, { CannonID = 0 }) {
      const { account, clock } = player;
      // `CannonID` may hold a cannon and wings in one number. It is checked and stored whole.
      if (!mayUse(account, CannonID, clock.now())) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      bag(account).cannon = CannonID;
      return { CannonID };
    },
  },
  // The answer to a login makes clients forget the bag, so it is sent again.
  welcomed: tell,
} satisfies Feature;

function tell(player: Player): void {
  player.send('BackPackResp', contentsOf(player.account));
}

/**
 * Keys of an object are strings, so the IDs are turned back into numbers. Items without an entry
 * in `expires` get no `Expire`.
 */
function contentsOf(account: Account): Draft<ResponseOf<'BackPackResp'>> {
  const { items, expires, cannon } = bag(account);
  const Info = Object.entries(items).map(([id, Counts]) => ({ ID: Number(id), Counts, Expire: expires[Number(id)] }));
  return { Info: { Info }, CannonID: cannon };
}
