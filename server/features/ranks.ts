/*
 * Ranks all accounts by a figure of their profiles and shows the cards of single players. A list
 * request picks its counting function by the ranking's number and uses it to filter, sort and fill
 * the list, and for the asking player's own value. A card request looks up one account and splits
 * its cannons and wings into two lists.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import type { Account } from '../accounts/Account';
import { bag, holds } from '../accounts/bag';
import type { Feature } from '../Feature';
import { Refusal } from '../Refusal';
import { table } from '../tables';

const longest = 50;

/** What players are ranked by, for the rankings that accounts can tell. Nobody is listed in the others yet. */
const values: Readonly<Partial<Record<number, (profile: Account['profile']) => number>>> = {
  202: ({ Score }) => Score,
  46: ({ Lottery }) => Lottery,
  70: ({ TotalRecharge }) => TotalRecharge,
};

/**
 * Ids 10300 to 10399 are wings. Whatever else CfgCannonAndWing lists is sent among the cannons.
 */
const isWing = (item: number) => item >= 10300 && item < 10400;

/** Rankings, and the cards of those who stand there. */
export default {
  messages: {
    RankListInfoReq(player, { ID = 0 }) {
      // An unknown ranking counts 0 for everybody. The filter then drops all accounts, and the
      // client gets an empty list instead of an error.
      const count = values[ID] ?? (() => 0);
      const listed = player.world.accounts.all
        .filter(({ profile }) => count(profile) > 0)
        .sort((a, b) => count(b.profile) - count(a.profile))
        .slice(0, longest);
      const Info = listed.map((account) => {
        const { id: UserID, profile } = account;
        const { NickName, VipLevel: Vip, FaceID } = profile;
        return { UserID, NickName, Vip, FaceID, Value: count(profile), CannonID: bag(account).cannon };
      });
      // The player's own value is sent even if they are not among the 50 listed.
      player.send('RankListInfoReq', { ID, Info, UserValue: count(player.account.profile) });
    },
    RankUserInfoReq(player, { TargetUserID = 0 }) {
      const account = player.world.accounts.find(TargetUserID);
      if (!account) throw new Refusal(ErrorCodeType.Retry);
      const { NickName, Level, FaceID, VipLevel, Cannon } = account.profile;
      const now = player.clock.now();
      const { items, cannon, expires } = bag(account);
      const looks = table('CfgCannonAndWing')
        .filter(({ ItemId }) => items[ItemId] && holds(account, ItemId, now))
        .map(({ ItemId }) => ({ ID: ItemId, Counts: 1, Expire: expires[ItemId] }));
      player.send('RankUserInfoReq', {
        UserID: account.id,
        NickName,
        Level,
        FaceID,
        VipLevel,
        CannonTimes: Cannon,
        CurCannonID: cannon,
        WingProps: { Info: looks.filter(({ ID }) => isWing(ID)) },
        CannonProps: { Info: looks.filter(({ ID }) => !isWing(ID)) },
      });
    },
  },
} satisfies Feature;
