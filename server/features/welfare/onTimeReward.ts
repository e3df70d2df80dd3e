/*
 * Answers whether today's gold was taken and pays it out, with both messages reading the same
 * daily record.
 */
import { isOnTime, onTimeGold, onTimeRows } from '#rules/welfare/onTimeReward';
import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';
import { give, tryClaim } from '../../give';
import { table } from '../../tables';

/**
 * There is one reward a day, so the list is either empty or holds a single 0.
 */
const today = keptToday('onTimeReward', () => ({ claimed: [] as 0[] }));

/** Gold for players who come at noon or in the evening, once a day. */
export default {
  messages: {
    getOntimeInfo: (player) => ({ IsReceive: today(player).claimed.length > 0 }),
    getOntimeAward(player) {
      const { Cannon, VipLevel } = player.account.profile;
      const { own } = onTimeRows(table('CfgOntimeReward'), Cannon);
      // `tryClaim` comes last because it records the claim: a player without a row of their own
      // must not use up the day.
      if (!own || tryClaim(today(player).claimed, 0, isOnTime(player.clock.now()))) return { IsExpire: false };
      return { IsExpire: true, Award: give(player, [[own.ItemId, onTimeGold(own, VipLevel)]]) };
    },
  },
} satisfies Feature;
