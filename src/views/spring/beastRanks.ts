import type { Ranked } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import type { ResponseOf } from '#proto/messages';

/** Converts a ranking of the beast's hunters for `RankList.fill`. The server sends no pictures of the players. */
export function beastRanks({
  RankData,
  SelfScore,
}: Pick<ResponseOf<'YearMonsterRankReq'>, 'RankData' | 'SelfScore'>): [players: Ranked[], own: Ranked] {
  const [players, own] = rankedIn({
    Info: RankData.map(({ UserID, NickName, VipLevel: Vip, Score: Value, Award }) => ({ UserID, NickName, Vip, Value, Award })),
    UserValue: SelfScore,
  });
  return [players.map((player) => ({ ...player, face: null })), own];
}
