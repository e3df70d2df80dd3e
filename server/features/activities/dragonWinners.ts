import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { lastPrize } from '../../room/prizes/dragonBox';

const longest = 50;

/** Who has lately found what in a dragon's treasure box. */
export default {
  messages: {
    LogonDivineDragonRankGameResp: (player) => ({ RankInfo: winners(player) }),
  },
} satisfies Feature;

function winners({ world }: Player) {
  return world.accounts.all
    .map((account) => ({ profile: account.profile, ...lastPrize(account) }))
    .filter(({ time }) => time > 0)
    .sort((a, b) => b.time - a.time)
    .slice(0, longest)
    .map(({ profile: { FaceID, VipLevel, NickName }, slot, time }) => ({ FaceID, VipLevel, NickName, RecordTime: time, Score: slot }));
}
