import { ItemId } from '#rules/ItemId';
import { CarnivalRanks } from './CarnivalRanks';

/** Ranks the players who have fed the lovebirds most today, and shows their shares of the pool. */
export class Win2JNHAiXinPaiHang extends CarnivalRanks {
  override onLoad(): void {
    super.onLoad();
    this.asks('QiXiMiXinRankListResp', ({ Info, UserRank, UserValue, UserPool = 0 }) =>
      this.fill(
        Info.map(({ Nickname: name = '', FaceID: face = 0, Value: value = 0, Award: awards }) => ({ name, face, value, awards })),
        UserRank,
        UserValue,
        UserPool > 0 ? [ItemId.Gold, UserPool] : null,
      ),
    );
  }

  protected awardsOf(): null {
    return null;
  }
}
