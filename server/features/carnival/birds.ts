/*
 * Lets players feed birds with food items for a drawn prize, and ranks them by the food they gave
 * that day. Each feeding spends the bird's cost and adds the same amount to the day's points, from
 * which the ranking is built. The gold shown for each place is a share of a pool that grows from
 * midnight to midnight.
 */
import { birds, HEART_POOL, heartShares } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { addDays, midnight } from '../../days';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { addPoints, pointsIn } from '../../keptForRooms/rankPoints';
import { standings } from '../ranks/standings';

/** How often each of a bird's prizes is drawn. */
const often = [30, 20, 20, 15, 12, 3];
/** Which part of the pool is there at midnight. The rest is added during the day. */
const MORNING = 0.3;

/** Lovebirds that are fed with what recharges bring. Each day, the players who have given most share a pool. */
export default {
  messages: {
    QiXiMiXinInfoResp({ account, clock }) {
      const now = clock.now();
      return {
        Love: held(account, ItemId.LuckyFood),
        Pool: poolAt(now),
        LeftSeconds: Math.floor((addDays(midnight(now), 1) - now) / 1000),
      };
    },
    QiXiMiXinReq(player, { ID = 0 }) {
      const bird = birds[ID - 1];
      const isOpen = bird !== undefined && calendarOf(player.clock).isOpen('carnival');
      // The food is spent last in this check, so an unknown bird or a closed carnival costs
      // nothing.
      if (!isOpen || !spend(player.account, { ID: ItemId.LuckyFood, Counts: bird.cost })) return { ResCode: 'tooFew', ID };
      addPoints(player.account, 'hearts', bird.cost, player.clock.now());
      tellDeed(player, { what: 'draw', where: 'carnival', count: 1 });
      // Weights belong to prizes by their position in the bird's list, and a prize beyond the
      // sixth would have a weight of 0.
      const won = player.dice.weigh(bird.awards, (one) => often[bird.awards.indexOf(one)] ?? 0);
      return { ResCode: 'done', ID, CfgProp: give(player, won ? [won] : []) };
    },
    QiXiMiXinRankListResp({ account, clock, world }) {
      const now = clock.now();
      const all = standings(world, 'hearts', 'today', now);
      // Places count from 0 here. A player who isn't ranked has -1, which finds no share and gives
      // 0.
      const shareOf = (place: number) => Math.floor(poolAt(now) * (heartShares[place] ?? 0));
      const place = all.findIndex((one) => one.account === account);
      return {
        Info: all.slice(0, heartShares.length).map(({ account: { profile }, value: Value }, i) => ({
          FaceID: profile.FaceID,
          Nickname: profile.NickName,
          Value,
          Award: { Info: [{ ID: ItemId.Gold, Counts: shareOf(i) }] },
        })),
        UserRank: place + 1,
        UserValue: pointsIn(account, 'hearts', 'today', now),
        UserPool: shareOf(place),
      };
    },
  },
} satisfies Feature;

function poolAt(now: number): number {
  const start = midnight(now);
  // The part of the day that has passed. At noon it is 0.5, so the pool holds 0.3 + 0.7 * 0.5, or
  // 65 percent.
  const part = (now - start) / (addDays(start, 1) - start);
  return Math.floor(HEART_POOL * (MORNING + (1 - MORNING) * part));
}
