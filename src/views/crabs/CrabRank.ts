import type { TextKey } from '#cache/names';
import { bandsIn } from '#common/forms/bandsIn';
import type { Ranked, RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/** For each prize, the last place that gets it. */
const lasts = [1, 2, 3, 5, 10, 20];

/** Ranks players by the most bounty points that they got at once today, and shows the prizes. */
export class CrabRank extends PageBase {
  readonly ranks!: RankList;
  readonly best!: Label;
  /** The id of the ranking, and the text before the player's own best result. */
  protected readonly ranking: number = 35;
  protected readonly bestText: TextKey = 'game_434';

  private prizes: ResponseOf<'RankAwardListInfo'>['Info'] = [];
  private standing: [Ranked[], Ranked?] = [[]];

  override onLoad(): void {
    const { ranking } = this;
    this.asks('RankAwardListInfo', ({ ID, Info }) => ID === ranking && this.show(Info), { ID: ranking });
    this.asks(
      'RankListInfoReq',
      (reply) => {
        if (reply.ID !== ranking) return;
        this.best.string = `${i18nMgr._getLabel(this.bestText)} ${fullNumber(reply.UserValue ?? 0)}`;
        this.standing = rankedIn(reply);
        this.show();
      },
      { ID: ranking },
    );
  }

  private show(prizes = this.prizes): void {
    const [players, own] = this.standing;
    this.prizes = prizes;
    this.ranks.fill(bandsIn(players, prizes, lasts), own);
  }
}
