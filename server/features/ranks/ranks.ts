/*
 * Turns what players do into ranking points, and answers clients who ask for rankings, prize lists
 * and player cards. The listener for deeds writes points to the account, while the message
 * handlers read them back through `standings`, which mixes players with robots, and `pointsIn`,
 * which gives the asking player's own value. Both sides take the time from the player's clock, so
 * points and periods agree. A ranking is a pair of points and period, looked up by the ID that the
 * client sends.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { bag, holds, wornBy } from '../../accounts/bag';
import { calendarOf } from '../../calendar';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { tellDuration } from '../../give';
import { addPoints, type Points, pointsIn } from '../../keptForRooms/rankPoints';
import { goldOf } from '../../measures';
import { Refusal } from '../../Refusal';
import { regularOf } from '../../room/robots/regulars';
import { table } from '../../tables';
import { prizeLists, prizesOf, rankings } from './rankings';
import { payPrizes } from './rankPrizes';
import { standings } from './standings';

/** How many places of a ranking are shown: as many as win prizes. */
const lengthOf = (points: Points): number => (points === 'treasure' ? 60 : 50);

/** How much won gold brings a peak point. */
const GOLD_A_POINT = 100;
/** How many peak points each yuan brings. */
const POINTS_A_CHARGE = 100;
/** How much each VIP level adds to the peak points, as a part of them. */
const VIP_BONUS = 0.1;
/** Bosses count for their ranking only if the shot has cost at least this. */
const BOSS_PRICE = 5000;
/**
 * The lower price limit for `heroes`. A boss shot at a price of 1000 to 4999 can count there, but
 * not for `boss`.
 */
const HERO_PRICE = 1000;
/** Honour points for a daily task or a season's challenge. Only VIP players get them. */
const HONOUR = 10;

followDeeds(({ account, clock }, deed) => {
  const now = clock.now();
  // Level 0 gives a factor of 1, level 5 a factor of 1.5. It applies to peak points only.
  const bonus = 1 + account.profile.VipLevel * VIP_BONUS;
  if (deed.what === 'catch') {
    const { isBoss, price } = deed;
    const gold = goldOf(deed);
    // Nothing is rounded here: 5050 gold at VIP level 0 adds 50.5 points.
    addPoints(account, 'peak', (gold * bonus) / GOLD_A_POINT, now);
    if (isBoss && price >= BOSS_PRICE) addPoints(account, 'boss', gold, now);
    // One catch can count for `peak`, `boss` and `heroes` together. For `heroes` 10,000 gold make
    // a point, so 25,000 gold add 2.5.
    if (isBoss && price >= HERO_PRICE && calendarOf(clock).isOpen('tigerRank')) addPoints(account, 'heroes', gold / 10_000, now);
  }
  if (deed.what === 'find') {
    for (const { ID, Counts } of deed.items) if (ID === ItemId.Tickets) addPoints(account, 'coupons', Counts, now);
  }
  // A daily task counts once, but a single deed can report several challenges. Any other deed
  // gives 0 and is stopped by the next check.
  const quests = deed.what === 'finishTask' ? 1 : deed.what === 'finishChallenges' ? deed.count : 0;
  if (quests > 0 && account.profile.VipLevel > 0) addPoints(account, 'honour', quests * HONOUR, now);
  if (deed.what === 'useItem' && deed.gold) addPoints(account, 'bombs', deed.gold, now);
  // A purchase for 6 yuan at VIP level 2 adds 6 × 100 × 1.2 = 720 points.
  if (deed.what === 'buy') addPoints(account, 'peak', deed.price * POINTS_A_CHARGE * bonus, now);
});

/**
 * What falls outside this range is shown as a cannon on the card, so an ID from `CfgCannonAndWing`
 * lands in exactly one of the two lists.
 */
const isWing = (item: number) => item >= 10300 && item < 10400;

/** Rankings, and the cards of the players who appear there. */
export default {
  messages: {
    RankListInfoReq(player, { ID = 0 }) {
      const ranking = rankings[ID];
      if (!ranking) return { ID, Info: [], UserValue: 0 };
      payPrizes(player);
      const now = player.clock.now();
      const prizeOf = prizesOf(ranking);
      const listed = standings(player.world, ...ranking, now).slice(0, lengthOf(ranking[0]));
      const Info = listed.map(({ account, value: Value }, i) => {
        const { id: UserID, profile } = account;
        const { NickName, VipLevel: Vip, FaceID } = profile;
        return { UserID, NickName, Vip, FaceID, Value, CannonID: wornBy(account, now), Award: tellDuration(prizeOf(i + 1)) };
      });
      // `UserValue` doesn't depend on the list, so players below the last shown place still learn
      // their points.
      return { ID, Info, UserValue: pointsIn(player.account, ...ranking, now) };
    },
    RankAwardListInfo(_player, { ID = 0 }) {
      // Some IDs stand for another ranking's prizes and are translated first. An unknown ID falls
      // back to today's peak ranking, unlike the other two requests for rankings, which answer
      // without a list.
      const ranking = rankings[prizeLists[ID] ?? ID] ?? ['peak', 'today'];
      const prizeOf = prizesOf(ranking);
      const places = Array.from({ length: lengthOf(ranking[0]) }, (_, i) => i + 1);
      // A place with two prizes makes two rows of the same `Rank`; a place without prizes makes
      // none.
      return { ID, Info: places.flatMap((Rank) => prizeOf(Rank).map(([PropID, PropCount]) => ({ Rank, PropID, PropCount }))) };
    },
    RoomGetRankListReq(player, { RankID = 0 }) {
      const ranking = rankings[RankID];
      if (!ranking) return {};
      const now = player.clock.now();
      const all = standings(player.world, ...ranking, now);
      const Info = all.slice(0, lengthOf(ranking[0])).map(({ account: { id: UserID, profile }, value: Value }) => {
        const { NickName, VipLevel: Vip, FaceID } = profile;
        return { UserID, NickName, Vip, FaceID, Value };
      });
      // The search covers all standings, not just the shown places, so a rank of 73 is possible.
      // Players without points aren't in there: `findIndex` gives -1, and their rank is 0.
      const UserRank = 1 + all.findIndex(({ account }) => account === player.account);
      return { Info, UserRank, UserValue: pointsIn(player.account, ...ranking, now) };
    },
    RankUserInfoReq(player, { TargetUserID = 0 }) {
      // Robots have no entry among the world's accounts, so their IDs are looked up among the
      // regulars. Without this second step the cards of listed robots couldn't open.
      const account = player.world.accounts.find(TargetUserID) ?? regularOf(TargetUserID)?.account;
      if (!account) throw new Refusal(ErrorCodeType.Retry);
      const { NickName, Level, FaceID, VipLevel, Cannon } = account.profile;
      const now = player.clock.now();
      const { items, expires } = bag(account);
      // An item must be in the bag and still be held at this moment, so expired ones vanish from
      // the card even while the bag lists them.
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
        CurCannonID: wornBy(account, now),
        WingProps: { Info: looks.filter(({ ID }) => isWing(ID)) },
        CannonProps: { Info: looks.filter(({ ID }) => !isWing(ID)) },
      };
    },
  },
} satisfies Feature;
