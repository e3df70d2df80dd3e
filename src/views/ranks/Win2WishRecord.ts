/*
 * Turns one reply into two lists. Each winner card takes the record at its own index, while the
 * lucky records become numbered rows through rowOf, followed by a row for the player.
 */
import type { Ranked, RankList } from '#common/forms/RankList';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { WishRecord, WishWinner } from './WishWinner';

/** Lists the winners of the wish pool: yesterday's best players above, lucky wishes below. */
export class Win2WishRecord extends WinBase {
  readonly best!: WishWinner[];
  readonly lucky!: RankList;

  override onLoad(): void {
    this.asks('WishHitRecordResp', ({ RankUserHitRecords, LuckUserHitRecords }) => {
      this.best.forEach((winner, i) => {
        // Cards without a record get undefined and hide themselves.
        winner.show(RankUserHitRecords[i]);
      });
      // Has no Score, so rowOf falls back to 0.
      const own = { UserName: PlayerRecord.NickName(), FaceID: PlayerRecord.FaceID(), VipLevel: PlayerRecord.VipLevel() };
      this.lucky.fill(
        LuckUserHitRecords.map((record, i) => rowOf(record, i + 1)),
        { ...rowOf(own, 0), band: i18nMgr._getLabel('tip_308') },
      );
    });
  }
}

/**
 * May stand below the class, because it is first called when a reply arrives.
 */
const rowOf = ({ UserName = '', FaceID = 0, VipLevel = 0, Score = 0 }: WishRecord, place: number): Ranked => ({
  place,
  name: UserName,
  face: FaceID,
  vip: VipLevel,
  score: `${shortNumber(Score)}`,
});
