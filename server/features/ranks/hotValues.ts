/*
 * Gives items for the peak points that a player makes in a day. One request tells the points, the
 * steps and which of them are taken; the other claims a single step. Both work out the points
 * afresh and share the list of taken steps.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';
import { claimOnce, give } from '../../give';
import { pointsIn } from '../../keptForRooms/rankPoints';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';

/** Rewards for so many peak points in a day. */
const steps = [
  { id: 1, points: 25_000, item: ItemId.Gold, count: 20_000 },
  { id: 2, points: 50_000, item: ItemId.Lock, count: 10 },
  { id: 3, points: 75_000, item: ItemId.Diamonds, count: 30 },
  { id: 4, points: 100_000, item: ItemId.Gold, count: 300_000 },
] as const;

/**
 * Holds the ids of steps, so changing an id would make a box that was taken today look untaken.
 */
const today = keptToday('hotValues', () => ({ taken: [] as number[] }));
const pointsOf = ({ account, clock }: Player) => pointsIn(account, 'peak', 'today', clock.now());

/** Boxes that open for the day's peak points. */
export default {
  messages: {
    HotValueAwardInfoResp(player) {
      const { taken } = today(player);
      return {
        NowHotValue: pointsOf(player),
        Cfg: steps.map(({ id, points, item, count }) => ({ ID: id, NeedValue: points, AwardCfg: { Info: [{ ID: item, Counts: count }] } })),
        State: steps.map(({ id }) => ({ AwardID: id, State: Number(taken.includes(id)) })),
      };
    },
    HotValueGainAwardReq(player, { AwardID }) {
      const { taken } = today(player);
      const step = steps.find(({ id }) => id === AwardID);
      if (!step) throw new Refusal(ErrorCodeType.Retry);
      // This is the only check of points and earlier claims, so it must come before the gift. With
      // 60,000 points, steps 1 and 2 can be claimed, but not 3.
      claimOnce(taken, step.id, pointsOf(player) >= step.points, ErrorCodeType.Retry);
      return { AwardID, RealAward: give(player, [[step.item, step.count]]) };
    },
  },
} satisfies Feature;
