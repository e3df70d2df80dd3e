/*
 * Answers clients' requests about the running season, and greets a player on each day. Handlers
 * fetch the record with seasonOf, which closes a finished season first and then moves experience
 * and points from the bag into the record. Claims of levels and pool steps, and exchanges in the
 * store, mark the record before they call pay; challenges get there through payFor. In pay the
 * goods are handed out and the red points are worked out anew from the record, so a mark set later
 * would leave them out of date.
 */
import type { AnswerOf, OutcomeOf } from '#proto/answers';
import type { Draft, ResponseOf } from '#proto/messages';
import { STEP } from '#rules/season';
import { dateOf } from '../../days';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, payOut, refuseOwned, together } from '../../give';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { groupOf, metIn, ofBeginners, ofSeason, payFor, toClaim } from './challenges';
import { tellPoints } from './points';
import { type Season, seasonNow } from './record';
import {
  ahead,
  beyondLevel,
  claimable,
  claimed,
  dueLevels,
  hasPass,
  levelOf,
  pools,
  seasonOf,
  statesOf,
  stepOf,
  storePoints,
  takeOwed,
} from './season';

/** The season: levels with two rows of rewards, challenges that bring experience, a store, and goods that are sold for it. */
export default {
  cameToday: (player) => greet(player),
  messages: {
    ZhanLingSeasonLevelInfoResp: (player) => infoOf(player),
    // The rewards are collected before the marks move, because dueLevels compares levels with
    // gotFree and gotPaid. Without a pass gotPaid stays behind: after a claim at level 2 it is
    // still 0, so a pass bought later brings the paid rewards of levels 1 and 2 as well.
    ZhanLingGetLevelAwardResp(player) {
      const season = seasonOf(player);
      const due = dueLevels(season);
      if (due.length === 0) return { ResCode: 'nothing', ...passOf(season) };
      season.gotFree = levelOf(season);
      if (hasPass(season)) season.gotPaid = season.gotFree;
      return { ResCode: 'done', ...passOf(season), ...pay(player, due) };
    },

    ZhanLingWeekTaskInfoResp: (player) => ({
      WeekInfo: [1, 2, 3, 4, 5, 6].map((week) => {
        const { rate, state, TaskInfo } = groupOf(seasonOf(player), week);
        return { WeekRate: rate, WeekState: state, TaskInfo };
      }),
    }),
    ZhanLingSeasonCsTaskInfoResp: (player) => tellGroup(player, ofBeginners),
    ZhanLingSeasonHyTaskInfoResp: (player) => tellGroup(player, ofSeason),
    ZhanLingWeekTaskAwardReq: (player, { WhatWeek, TaskID }) => claimChallenge(player, WhatWeek, TaskID),
    ZhanLingSeasonCsTaskAwardReq: (player, { TaskID }) => claimChallenge(player, ofBeginners, TaskID),
    ZhanLingSeasonHyTaskAwardReq: (player, { TaskID }) => claimChallenge(player, ofSeason, TaskID),
    ZhanLingGetAllTaskAwardResp(player) {
      const { CfgAward } = payChallenges(player, metIn(seasonOf(player)));
      return { ResCode: CfgAward.Info.length > 0 ? 'done' : 'nothing', CfgAward };
    },

    ZhanLingShopInfoResp(player) {
      const season = seasonOf(player);
      const Info = Object.entries(season.had).map(([ID, ConvertTimes]) => ({ ID: Number(ID), ConvertTimes }));
      return { ShopIntegral: storePoints(season), Info };
    },
    ZhanLingShopConvertReq: (player, { ID }) => exchange(player, ID),

    ZhanLingExpGiftBagInfo(player) {
      const season = seasonOf(player);
      // Points are shown rounded down to a full step, so a part of a step isn't visible here.
      return {
        IntegralRate: pools.points.reached(season) * STEP,
        BuyCount: season.packs,
        IntegralAwardState: statesOf(pools.points, season),
        CntAwardState: statesOf(pools.packs, season),
      };
    },
    ZhanLingExpGiftBagAwardReq(player, { GetType, GetID = 0 }) {
      const season = seasonOf(player);
      // Any type other than 1 means the pool of points. Steps count from 1, so a missing GetID
      // looks at index -1, finds no state and is answered with 'unknown'.
      const pool = GetType === 1 ? pools.packs : pools.points;
      const state = statesOf(pool, season)[GetID - 1];
      if (state !== claimable) return { ResCode: state === ahead ? 'early' : state === claimed ? 'taken' : 'unknown' };
      season[pool.got].push(GetID);
      return { ResCode: 'done', ...pay(player, stepOf(pool, GetID)) };
    },
  },
} satisfies Feature;

/**
 * Called on each day. Tells the player what was left unclaimed last season, which season is running, and where something can be claimed.
 */
function greet(player: Player): void {
  // On most days nothing is owed. takeOwed also forgets the rewards, so they have to be paid right
  // here.
  const owed = takeOwed(player);
  if (owed) {
    player.send('ZhanLingUnclaimedResp', { SeasonID: owed.number, ...payOut(player, owed.awards) });
  }
  player.send('ZhanLingNewSeasonResp', { SeasonID: seasonOf(player).number });
  tellPoints(player);
}

function infoOf(player: Player): Draft<ResponseOf<'ZhanLingSeasonLevelInfoResp'>> {
  const { clock } = player;
  const season = seasonOf(player);
  // Start and end are in seconds, dateOf gets milliseconds. One second is taken off the end, so an
  // end at midnight falls on the day before, the last one of the season.
  const { start, end, week, day } = seasonNow(clock);
  return {
    CurSeason: season.number,
    CurLevel: levelOf(season),
    CurExp: beyondLevel(season),
    ...passOf(season),
    SeasonStartTime: dateOf(1000 * start),
    SeasonEndTime: dateOf(1000 * (end - 1)),
    CurWeek: week,
    CurDay: day,
  };
}

const passOf = ({ supreme, deluxe, gotFree, gotPaid }: Season) => ({
  GotSuper: supreme,
  GotGls: deluxe,
  GotCommonLevel: gotFree,
  GotSuperLevel: gotPaid,
});

/**
 * Call this only after the record is up to date. Experience among the gifts lands in the bag, and
 * tellPoints picks it up from there through seasonOf, so it must run after payOut.
 */
function pay(player: Player, gifts: readonly Gift[]) {
  const paid = payOut(player, together(gifts));
  tellPoints(player);
  return paid;
}

function tellGroup(player: Player, group: number) {
  const { rate, state, TaskInfo } = groupOf(seasonOf(player), group);
  return { SeasonRate: rate, SeasonState: state, TaskInfo };
}

function claimChallenge(player: Player, group = 0, id = 0): AnswerOf<'ZhanLingWeekTaskAwardReq'> {
  const season = seasonOf(player);
  const row = toClaim(season, group, id);
  // Instead of a row, toClaim may return the reason for a refusal; undefined becomes 'unknown'.
  if (typeof row !== 'object') return { ResCode: row ?? 'unknown' };
  return { ResCode: 'done', ...payChallenges(player, [row]) };
}

function payChallenges(player: Player, met: Parameters<typeof payFor>[1]) {
  const awards = payFor(seasonOf(player), met);
  // The deed is told only if a challenge was met, since claiming everything may find none. The
  // empty list still goes through pay, and its empty award makes that claim answer 'nothing'.
  if (met.length > 0) tellDeed(player, { what: 'finishChallenges', count: met.length });
  return pay(player, awards);
}

function exchange(player: Player, ID = 0): AnswerOf<'ZhanLingShopConvertReq'> {
  const season = seasonOf(player);
  const row = table('CfgWarExchange').find((one) => one.ID === ID);
  const had = season.had[ID] ?? 0;
  const refuse = (ResCode: OutcomeOf<'ZhanLingShopConvertReq'>) => ({ ResCode, ID, ConvertTimes: had, ShopIntegral: storePoints(season) });
  // The first pass alone doesn't open the store; it takes the deluxe one and the level of the
  // goods.
  if (!row || !season.deluxe || levelOf(season) < row.Grade) return refuse('refused');
  if (had >= row.Times) return refuse('tooOften');
  if (storePoints(season) < row.Price) return refuse('tooFew');
  // This check stands before the price is booked, so a refusal thrown here leaves the record as it
  // was.
  refuseOwned(player, row.Goods);
  // The price is added to spent and not taken from experience, so levels stay untouched. With 300
  // points beyond the last level and a price of 50, storePoints returns 250 afterwards.
  season.spent += row.Price;
  season.had[ID] = had + 1;
  const paid = pay(player, [row.Goods]);
  return { ResCode: 'done', ID, ConvertTimes: had + 1, ShopIntegral: storePoints(season), ...paid };
}
