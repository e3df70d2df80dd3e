import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '../../../proto/messages';
import type { RankList } from '../../common/forms/RankList';
import { PageBase } from '../../common/page/PageBase';
import { PlayerRecord } from '../../data/PlayerRecord';
import { fullNumber } from '../../GameUtils/func/numbers';
import { i18nMgr } from '../../i18n/i18nMgr';

/** The ranking's number. */
const bounty = 35;

/** Who has won most bounty points at a time today. */
export class CrabRank extends PageBase {
  readonly ranks!: RankList;
  readonly best!: Label;

  override onLoad(): void {
    this.asks('RankListInfoReq', (ranks) => ranks.ID === bounty && this.show(ranks), { ID: bounty });
  }

  private show({ Info, UserValue = 0 }: ResponseOf<'RankListInfoReq'>): void {
    const ranked = Info.map(({ UserID, NickName = '', FaceID = 1, Vip, Value = 0, Award }, i) => ({
      id: UserID,
      place: i + 1,
      name: NickName,
      face: FaceID,
      vip: Vip || undefined,
      score: Value,
      awards: Award,
    }));
    const mine = ranked.find(({ id }) => id === PlayerRecord.UserID());
    const own = { place: 0, name: PlayerRecord.NickName(), face: PlayerRecord.FaceID(), score: UserValue };
    this.ranks.fill(ranked, mine ?? own);
    this.best.string = `${i18nMgr._getLabel('game_434')} ${fullNumber(UserValue)}`;
  }
}
