import { keptToday } from '../../accounts/keptToday';
import { earn } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { players } from '../../room/balance/tables';
import { tablesOf } from '../../room/Tables';
import { raised } from '../artifacts/bonus';

const { below, coins, daily } = players.relief;
const claims = keptToday('relief', () => ({ used: 0 }));

/** Gives coins to players who have run out of them, a few times a day. */
export default {
  messages: {
    queryCharityAwardResp(player) {
      const { used } = claims(player);
      return { UsedCounts: used, TotalCounts: daily };
    },
    CharityAwardResp(player) {
      const { account } = player;
      const today = claims(player);
      const CharityScore = isPoor(player) && today.used < daily ? raised(account, 'relief', coins) : 0;
      if (CharityScore > 0) today.used++;
      earn(account, 'Score', CharityScore);
      return { CharityScore, UsedCounts: today.used };
    },
  },
} satisfies Feature;

/** Whether the player can't pay for a shot. In rooms with dear shots that is so with more coins than elsewhere. */
function isPoor(player: Player): boolean {
  const room = tablesOf(player.world).placeOf(player)?.table.room;
  return player.account.profile.Score < Math.max(below, room?.MinCannon ?? 0);
}
