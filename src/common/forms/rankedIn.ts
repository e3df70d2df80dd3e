/*
 * Turns the answer to a ranking request into rows that are ready to draw.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { ResponseOf } from '#proto/messages';
import { awardItems } from '../items/awardItems';
import { prizeAsShown } from './prizeAsShown';
import type { Ranked } from './RankList';

/** The arguments for `RankList.fill`: the players of a ranking, and the row of the player who looks at it. */
export function rankedIn({ Info, UserValue = 0 }: ResponseOf<'RankListInfoReq'>): [players: Ranked[], own: Ranked] {
  // Nothing is sorted here: a place is the index in `Info` plus one, so the order of the answer
  // decides it.
  const players = Info.map(
    ({ UserID = 0, NickName = '', FaceID = 0, Vip = 0, Value = 0, Award }, i): Ranked => ({
      id: UserID,
      place: i + 1,
      name: NickName,
      face: FaceID,
      vip: Vip,
      score: Value,
      awards: awardItems(Award).map(prizeAsShown),
    }),
  );
  // A player who isn't listed gets place 0 and no awards, but still a score, because that comes
  // from `UserValue`.
  const listed = players.find(({ id }) => id === PlayerRecord.UserID());
  const own = {
    place: listed?.place ?? 0,
    name: PlayerRecord.NickName(),
    face: PlayerRecord.FaceID(),
    vip: PlayerRecord.VipLevel(),
    score: UserValue,
    awards: listed?.awards,
  };
  return [players, own];
}
