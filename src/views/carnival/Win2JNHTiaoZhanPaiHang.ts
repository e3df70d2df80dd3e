/*
 * Fills the carnival ranking from the server's general rank list and takes the prizes from the
 * local table `towerPrizes`, by place.
 */
import type { Awards } from '#common/items/awardItems';
import { towerPrizes } from '#rules/carnival';
import { CarnivalRanks } from './CarnivalRanks';

const RANKING = 88;

/** Ranks the players who have fought most in the tower today. */
export class Win2JNHTiaoZhanPaiHang extends CarnivalRanks {
  override onLoad(): void {
    super.onLoad();
    const body = { RankID: RANKING };
    this.asks(
      'RoomGetRankListReq',
      ({ Info, UserRank = 0, UserValue }) =>
        this.fill(
          Info.map(({ NickName: name = '', FaceID: face = 0, Value: value = 0 }, i) => ({ name, face, value, awards: towerPrizes[i] })),
          UserRank,
          UserValue,
          this.awardsOf(UserRank),
        ),
      body,
    );
  }

  /**
   * Places count from 1, so place 1 reads index 0. Rank 0 reads index -1, which gives undefined,
   * and `fill` then uses null.
   */
  protected awardsOf(place: number): Awards {
    return towerPrizes[place - 1];
  }
}
