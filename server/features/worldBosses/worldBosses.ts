/*
 * Serves the white tiger and the black tortoise with the same functions, each given the boss's row
 * from the balance tables. Chests depend on the day's greatest harm, the exchange on items in the
 * bag, and the past ranks on the hunts saved in all accounts. The tortoise's packs are sold here
 * too. The client's numbers for chests and wares start at 1, and unknown ones are refused like
 * those not yet reached.
 */
import type { AnswerOf } from '#proto/answers';
import type { Draft, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { BOTH_PACKS } from '#rules/worldBosses';
import { type Award, held, spend } from '../../accounts/award';
import type { Feature } from '../../Feature';
import { ahead, claimable, claimed, give, refuseOwned, tellDuration, tryClaim } from '../../give';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { type WorldBoss, worldBosses } from '../../room/balance/tables';
import { pastVisits } from '../../room/bosses/hours';
import { dayOfHunts, pastHunts, settle } from '../../room/bosses/hunts';
import { tortoisePacks } from '../../room/bosses/tortoisePacks';
import { lengthOf } from '../../room/bosses/Visits';
import { table } from '../../tables';
import { familyOf } from '../shop/families';
import { sellGoods } from '../shop/goods';

/**
 * Both bosses must be in the table. The cast hides the `undefined` that `find` would give for a
 * missing one, and each handler takes the row apart at once.
 */
const bossOf = (kind: GreatFish) => worldBosses.bosses.find(({ boss }) => boss === kind) as WorldBoss;
const [tiger, tortoise] = [bossOf(GreatFish.WhiteTiger), bossOf(GreatFish.BlackTortoise)];

/** For how many days hunts are listed, and how many on a page. */
const DAYS = 3;
const PAGE = 5;

/** The packs against the tortoise. The second one that a player buys on a day contains more gold. */
sellGoods((id, buyer) => {
  const pack = table('CfgPreferential').find((row) => row.type === OfferFamily.Tortoise && row.id === id);
  if (!pack) return undefined;
  const bought = tortoisePacks(buyer);
  // The extra needs an earlier purchase today of the other pack. After buying A, B gets it, but A
  // again doesn't, and once both were bought neither does.
  const extra = bought.length > 0 && !bought.includes(id) ? BOTH_PACKS : 0;
  const items = pack.prize.map(([item, count]) => [item, Number(count) + (item === ItemId.Gold ? extra : 0)] as const);
  return { ...familyOf(OfferFamily.Tortoise), items };
});

/** What players get for hunting the white tiger and the black tortoise, besides the prizes at the table. */
export default {
  messages: {
    WorldBossDailyInfoResp: (player) => chestsOf(player, tiger),
    XuanWuLoginDailyInfoResp: (player) => chestsOf(player, tortoise),
    WorldBossDailyAwardReq: (player, { ID }) => openChest(player, tiger, ID),
    XuanWuLoginDailyAwardReq: (player, { ID }) => openChest(player, tortoise, ID),
    CannonAndWingConvertInfoResp: (player) => waresOf(player, tiger),
    XuanWuLoginConvertInfoResp: (player) => waresOf(player, tortoise),
    CannonAndWingConvertReq: (player, { ID }) => exchange(player, tiger, ID),
    XuanWuLoginConvertReq: (player, { ID }) => exchange(player, tortoise, ID),
    WorldBossPastRankResp: (player, { PageNum }) => pastRanks(player, tiger, PageNum),
    XuanWuPastRankResp: (player, { PageNum }) => pastRanks(player, tortoise, PageNum),
  },
} satisfies Feature;

function chestsOf(player: Player, { boss, chests }: WorldBoss): Draft<ResponseOf<'WorldBossDailyInfoResp'>> {
  const { best, taken } = dayOfHunts(player);
  const MaxDamage = best[boss] ?? 0;
  // The first chest stands for all of them, which relies on it needing the least harm.
  const waits = MaxDamage >= (chests[0]?.[0] ?? 0) ? claimable : ahead;
  return {
    MaxDamage,
    Status: taken.includes(boss) ? claimed : waits,
    Info: chests.map(([Value, awards], i) => ({ ID: i + 1, Value, Award: tellDuration(awards) })),
  };
}

/** Opens one of the chests. A player can open only one a day. */
function openChest(player: Player, { boss, chests }: WorldBoss, id = 0): AnswerOf<'WorldBossDailyAwardReq'> {
  const day = dayOfHunts(player);
  // An unknown chest asks for infinite harm, so `tryClaim` refuses it without a separate check.
  const [harm, awards] = chests[id - 1] ?? [Number.POSITIVE_INFINITY, []];
  // What is marked as taken is the boss, not the chest. One opened chest therefore closes the
  // others of that boss for the day, but not those of the other boss.
  const refused = tryClaim(day.taken, boss, (day.best[boss] ?? 0) >= harm);
  if (refused) return { ResCode: refused };
  return { ResCode: 'done', Award: give(player, awards) };
}

function waresOf({ account }: Player, { exchange, material }: WorldBoss): Draft<ResponseOf<'CannonAndWingConvertInfoResp'>> {
  return {
    Info: exchange.map(([ExpendCnt, ware], i) => ({
      ID: i + 1,
      PropID: material,
      HaveCnt: held(account, material),
      ExpendCnt,
      Award: tellDuration([ware]).Info[0],
    })),
  };
}

/**
 * Inside, `exchange` means the boss's list of wares and not this function.
 */
function exchange(player: Player, { exchange, material }: WorldBoss, id = 0): AnswerOf<'CannonAndWingConvertReq'> {
  const [Counts, ware] = exchange[id - 1] ?? [];
  // This has to stop the exchange before `spend`, or the player would pay for a ware that is then
  // refused.
  if (ware) refuseOwned(player, ware);
  if (!Counts || !ware || !spend(player.account, { ID: material, Counts })) return { ResCode: 'tooFew' };
  // `AddAward` is what the player now holds, with its end time, while `ShowAward` gives the
  // duration.
  return { ResCode: 'done', AddAward: give(player, [ware]).Info[0], ShowAward: tellDuration([ware]).Info[0] as Award };
}

/**
 * Each account yields one entry or none, so those who missed the hunt drop out of the joined list.
 */
const huntersOfAll = ofAll(({ account }, boss: GreatFish, at: number) => {
  const hunt = pastHunts(account, boss).find((past) => past.at === at);
  return hunt ? [{ account, hunt }] : [];
});

/** The results of past hunts, page by page. The latest are on the first page. */
function pastRanks({ account, world, clock }: Player, boss: WorldBoss, page = 1): AnswerOf<'WorldBossPastRankResp'> {
  // A visit that began later than this may still be going on, so its results aren't listed yet.
  const over = clock.now() - lengthOf(boss, 0);
  const own = pastHunts(account, boss.boss).map(({ at }) => at);
  const since = clock.now() - DAYS * 86_400_000;
  // The player's own hunts are added to the scheduled visits, and the set removes hours found in
  // both. Sorting must come before the pages are cut, since it puts the latest first.
  const hours = [...new Set([...pastVisits(boss, over, DAYS, clock), ...own])].filter((at) => at > since).sort((a, b) => b - a);
  const PageCount = Math.max(1, Math.ceil(hours.length / PAGE));
  // Pages outside the range are moved to the nearest one: of 4 pages, 0 becomes 1 and 9 becomes 4.
  // Without any hunts there is still one empty page.
  const PageNum = Math.max(1, Math.min(PageCount, page));
  const RankInfo = hours.slice((PageNum - 1) * PAGE, PageNum * PAGE).map((at) => {
    // Page 2 covers indexes 5 to 9. Cutting the page first means that the accounts are searched
    // for at most five hunts in a request.
    const { List, last } = settle(boss, at, huntersOfAll(world, boss.boss, at));
    return { Date: at / 1000, List, Last: last };
  });
  return { Rescode: 'done', RankInfo, PageNum, PageCount };
}
