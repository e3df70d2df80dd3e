import { keptToday } from '../../accounts/keptToday';
import { earn } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { tryClaim } from '../../give';
import { onlineTime } from '../../room/seats/onlineTime';
import { table } from '../../tables';

/** The numbers of the rewards that the player has claimed today. */
const today = keptToday('onlineRewards', () => ({ claimed: [] as number[] }));

/** Gold for the time spent at tables, a few times a day. */
export default {
  // The day's time counts from the first call on, so this is the latest moment for it.
  cameToday: (player) => void onlineTime(player),
  messages: {
    UprewardState: (player) => ({ AwardID: today(player).claimed }),
    Getreward(player, { AwardID = 0 }) {
      const { account } = player;
      const mine = today(player);
      const reward = table('CfgOnlinereward')[AwardID];
      if (!reward) return { ResCode: 'early' };
      const refused = tryClaim(mine.claimed, AwardID, onlineTime(player) >= reward.time);
      if (refused) return { ResCode: refused };
      const bonus = table('CfgOnlinereward1').findLast(({ multiple }) => multiple <= account.profile.Cannon)?.rewardadd ?? 0;
      const AwardScore = Math.floor((reward.num * (100 + bonus)) / 100);
      earn(account, 'Score', AwardScore);
      return { ResCode: 'done', AwardScore };
    },
  },
} satisfies Feature;
