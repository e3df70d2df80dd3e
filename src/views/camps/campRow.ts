import type { Ranked } from '#common/forms/RankList';
import type { ResponseOf } from '#proto/messages';

/** Who has helped a camp, as rankings show them. */
export const campRow = ({
  RankID: place = 0,
  FaceID: face = 1,
  NickName: name = '',
  VipLevel: vip,
  InputCampScore: score = 0,
  Award: awards,
}: ResponseOf<'DDSnowmanRankInfoReq'>['RankData'][number]): Ranked => ({ place, face, name, vip, score, awards });
