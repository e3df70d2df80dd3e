import { ErrorCodeType } from '../../../proto/ErrorCodeType';
import { bag, holds } from '../../accounts/bag';
import { addPoints, type Points, pointsIn, type RankPeriod } from '../../accounts/rankPoints';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { Refusal } from '../../Refusal';
import { regularOf } from '../../room/robots/regulars';
import { table } from '../../tables';
import { prizesOf } from './prizes';
import { standings } from './standings';

const longest = 50;

/** The rankings that are kept, by their ids. Nobody is listed in the others yet. */
const rankings: Readonly<Partial<Record<number, readonly [Points, RankPeriod]>>> = {
  202: ['peak', 'today'],
  201: ['peak', 'yesterday'],
  82: ['peak', 'month'],
  83: ['peak', 'lastMonth'],
  77: ['boss', 'today'],
  78: ['boss', 'yesterday'],
  79: ['boss', 'week'],
  43: ['hatching', 'today'],
  39: ['treasure', 'today'],
  90: ['treasure', 'week'],
};

/** Gold won, for one peak point. */
const GOLD_A_POINT = 100;
/** Peak points for a charge of one unit of money. */
const POINTS_A_CHARGE = 100;
/** Each VIP level brings so much more of them. */
const VIP_BONUS = 0.1;
/** A boss counts from this price of a shot on. */
const BOSS_PRICE = 5000;

followDeeds(({ account, clock }, deed) => {
  const now = clock.now();
  const bonus = 1 + account.profile.VipLevel * VIP_BONUS;
  if (deed.what === 'catch') {
    const { isBoss, price, worth } = deed;
    addPoints(account, 'peak', (price * worth * bonus) / GOLD_A_POINT, now);
    if (isBoss && price >= BOSS_PRICE) addPoints(account, 'boss', price * worth, now);
  }
  if (deed.what === 'buy') addPoints(account, 'peak', deed.price * POINTS_A_CHARGE * bonus, now);
});

const isWing = (item: number) => item >= 10300 && item < 10400;

/** Rankings, and the cards of those who stand there. */
export default {
  messages: {
    RankListInfoReq(player, { ID = 0 }) {
      const [points, period] = rankings[ID] ?? [];
      const now = player.clock.now();
      const listed = points && period ? standings(player.world, points, period, now).slice(0, longest) : [];
      const Info = listed.map(({ account, value: Value }, place) => {
        const { id: UserID, profile } = account;
        const { NickName, VipLevel: Vip, FaceID } = profile;
        const Award = { Info: prizesOf(ID, place + 1).map(([ID, Counts]) => ({ ID, Counts })) };
        return { UserID, NickName, Vip, FaceID, Value, CannonID: bag(account).cannon, Award };
      });
      const UserValue = points && period ? pointsIn(player.account, points, period, now) : 0;
      return { ID, Info, UserValue };
    },
    RankUserInfoReq(player, { TargetUserID = 0 }) {
      const account = player.world.accounts.find(TargetUserID) ?? regularOf(TargetUserID)?.account;
      if (!account) throw new Refusal(ErrorCodeType.Retry);
      const { NickName, Level, FaceID, VipLevel, Cannon } = account.profile;
      const now = player.clock.now();
      const { items, cannon, expires } = bag(account);
      const looks = table('CfgCannonAndWing')
        .filter(({ ItemId }) => items[ItemId] && holds(account, ItemId, now))
        .map(({ ItemId }) => ({ ID: ItemId, Counts: 1, Expire: expires[ItemId] }));
      return {
        UserID: account.id,
        NickName,
        Level,
        FaceID,
        VipLevel,
        CannonTimes: Cannon,
        CurCannonID: cannon,
        WingProps: { Info: looks.filter(({ ID }) => isWing(ID)) },
        CannonProps: { Info: looks.filter(({ ID }) => !isWing(ID)) },
      };
    },
  },
} satisfies Feature;
