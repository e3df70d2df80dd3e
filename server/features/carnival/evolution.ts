/*
 * Reports on and carries out the trade of `LOVE_CANNON` and the treasures for `EVOLVED_CANNON`,
 * and lights the carnival's red dot when the trade can be made. All of it turns on `isDone` in the
 * record. `treasuresOf` reads that flag too, so the spent treasures still count as owned
 * afterwards.
 */
import { EVOLVED_CANNON, treasures } from '#rules/carnival';
import { LOVE_CANNON } from '#rules/love';
import { spendAll } from '../../accounts/award';
import { holds } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { waitsIn } from '../activities/redDots';
import { evolutionOf, treasuresOf } from './record';

waitsIn('carnival', (player) => {
  const isComplete = treasuresOf(player).length === treasures.length;
  // Without the check of `isDone` the dot would stay on, because the list of treasures remains
  // complete after the evolution.
  return isComplete && !evolutionOf(player).isDone && holds(player.account, LOVE_CANNON, player.clock.now());
});

/** The lovers' cannon becomes a greater one, if the player gives four treasures for it. This is possible only once. */
export default {
  messages: {
    QiXiJinHuaInfoResp: (player) => ({
      JinHuaState: evolutionOf(player).isDone,
      OpenState: evolutionOf(player).isDone || holds(player.account, LOVE_CANNON, player.clock.now()),
      GotBaoZangAward: treasuresOf(player),
    }),
    QiXiJinHuaResp(player) {
      const { account, clock } = player;
      const mine = evolutionOf(player);
      if (mine.isDone) return { ResCode: 'again' };
      const costs = treasures.map((ID) => ({ ID, Counts: 1 }));
      if (!holds(account, LOVE_CANNON, clock.now()) || !spendAll(account, costs)) return { ResCode: 'tooFew' };
      mine.isDone = true;
      const [award] = give(player, [[EVOLVED_CANNON, 1]]).Info;
      return { ResCode: 'done', CfgAward: award, RealAward: award };
    },
  },
} satisfies Feature;
