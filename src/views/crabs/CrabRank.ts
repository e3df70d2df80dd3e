import { bandsIn } from '#common/forms/bandsIn';
import type { Ranked, RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/** The ranking's number, and the last places that win each of its prizes. */
const bounty = 35;
const lasts = [1, 2, 3, 5, 10, 20];

/** What the most bounty points at a time win today, and who has them. */
export class CrabRank extends PageBase {
  readonly ranks!: RankList;
  readonly best!: Label;

  private prizes: ResponseOf<'RankAwardListInfo'>['Info'] = [];
  private standing: [Ranked[], Ranked?] = [[]];

  override onLoad(): void {
    this.asks('RankAwardListInfo', ({ ID, Info }) => ID === bounty && this.show(Info), { ID: bounty });
    this.asks(
      'RankListInfoReq',
      (ranking) => {
        if (ranking.ID !== bounty) return;
        this.best.string = `${i18nMgr._getLabel('game_434')} ${fullNumber(ranking.UserValue ?? 0)}`;
        this.standing = rankedIn(ranking);
        this.show();
      },
      { ID: bounty },
    );
  }

  private show(prizes = this.prizes): void {
    const [players, own] = this.standing;
    this.prizes = prizes;
    this.ranks.fill(bandsIn(players, prizes, lasts), own);
  }
}
