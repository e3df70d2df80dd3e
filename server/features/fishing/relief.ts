import { raised } from '../../accounts/artifacts';
import { keptToday } from '../../accounts/keptToday';
import { earn } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { players } from '../../room/balance/tables';

const { below, coins, daily } = players.relief;
const claims = keptToday('relief', () => ({ used: 0 }));

/** Coins for those who have run out of them, a few times a day. */
export default {
  messages: {
    queryCharityAwardResp(player) {
      const { used } = claims(player);
      return { UsedCounts: used, TotalCounts: daily };
    },
    CharityAwardResp(player) {
      const { account } = player;
      const today = claims(player);
      const CharityScore = account.profile.Score < below && today.used < daily ? raised(account, 'relief', coins) : 0;
      if (CharityScore > 0) today.used++;
      earn(account, 'Score', CharityScore);
      return { CharityScore, UsedCounts: today.used };
    },
  },
} satisfies Feature;
