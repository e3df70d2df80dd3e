import type { Ranked } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import type { ResponseOf } from '#proto/messages';

/** A ranking of the beast's hunters, as `RankList.fill` takes it. Their faces aren't told. */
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
