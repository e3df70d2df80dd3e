import { keptToday } from '../../accounts/keptToday';
import { earn } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { onlineTime } from '../../room/seats/onlineTime';
import { table } from '../../tables';

/** The places of the rewards that were claimed. */
const today = keptToday('onlineRewards', () => ({ claimed: [] as number[] }));

const [tooEarly, claimed] = [1, 2];

/** Gold for the time spent at tables, a few times a day. */
export default {
  messages: {
    UprewardState: (player) => ({ AwardID: today(player.account, player.clock.now()).claimed }),
    Getreward(player, { AwardID = 0 }) {
      const { account, clock } = player;
      const mine = today(account, clock.now());
      const reward = table('CfgOnlinereward')[AwardID];
      const isDue = reward && onlineTime(player) >= reward.time;
      if (!isDue || mine.claimed.includes(AwardID)) {
        player.send('Getreward', { ResCode: isDue ? claimed : tooEarly });
        return;
      }
      mine.claimed.push(AwardID);
      const bonus = table('CfgOnlinereward1').findLast(({ multiple }) => multiple <= account.profile.Cannon)?.rewardadd ?? 0;
      const AwardScore = Math.floor((reward.num * (100 + bonus)) / 100);
      earn(account, 'Score', AwardScore);
      return { ResCode: 0, AwardScore };
    },
  },
} satisfies Feature;
