import { bandsIn } from '#common/forms/bandsIn';
import type { Ranked } from '#common/forms/RankList';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { RankPage } from '../../ranks/RankPage';

/** The lists of prizes of the day and of the week, and the last places that win each of them. */
const lists = [38, 91];
/** What counts there: the day's best points, or those of all days. */
const headings = ['game_1144', 'game_1170'];
const lasts = [1, 2, 3, 5, 10, 20, 35, 50, 60];
/** Points that stand at a place which nobody has taken yet. */
const least = 200;

/** What the best treasure points win, and who has them. */
export class TreasureRank extends RankPage {
  private prizes: ResponseOf<'RankAwardListInfo'>['Info'] = [];
  private standing: [Ranked[], Ranked?] = [[]];

  override onLoad(): void {
    this.asks(
      'RankAwardListInfo',
      ({ Info }) => {
        say(this.value, headings[this.period] ?? '');
        this.prizes = Info;
        this.show(...this.standing);
      },
      () => ({ ID: lists[this.period] }),
    );
    super.onLoad();
  }

  protected override show(players: Ranked[], own?: Ranked): void {
    this.standing = [players, own];
    this.ranks.fill(bandsIn(players, this.prizes, lasts, least), own);
  }
}
