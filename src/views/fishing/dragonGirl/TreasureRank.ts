import { bandsIn } from '#common/forms/bandsIn';
import type { Ranked } from '#common/forms/RankList';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { RankPage } from '../../ranks/RankPage';

/** The ids of the prize lists for the day and for the week, and the last rank in each group of equal prizes. */
const lists = [38, 91];
/** The headings of the points: the day's best, or the sum of all days. */
const headings = ['game_1144', 'game_1170'];
const lasts = [1, 2, 3, 5, 10, 20, 35, 50, 60];
/** The points that are shown at ranks that nobody has taken yet. */
const least = 200;

/** The page with the prizes for the best treasure points, and the players who have them. */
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
