import type { RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/** The ranking's number. */
const bounty = 35;

/** Who has won most bounty points at a time today. */
export class CrabRank extends PageBase {
  readonly ranks!: RankList;
  readonly best!: Label;

  override onLoad(): void {
    this.asks('RankListInfoReq', (ranks) => ranks.ID === bounty && this.show(ranks), { ID: bounty });
  }

  private show(ranks: ResponseOf<'RankListInfoReq'>): void {
    this.ranks.fill(...rankedIn(ranks));
    this.best.string = `${i18nMgr._getLabel('game_434')} ${fullNumber(ranks.UserValue ?? 0)}`;
  }
}
