import type { Ranked } from '#common/forms/RankList';
import type { ResponseOf } from '#proto/messages';

/** Converts a player who has helped a camp into a row of a ranking. */
export const campRow = ({
  RankID: place = 0,
  FaceID: face = 1,
  NickName: name = '',
  VipLevel: vip = 0,
  InputCampScore: score = 0,
  Award: awards,
}: ResponseOf<'DDSnowmanRankInfoReq'>['RankData'][number]): Ranked => ({ place, face, name, vip, score, awards });
