import type { RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';

const types = {
  2: { ranking: 52, title: 'game_790', value: 'tip_297' },
  3: { ranking: 33, title: 'game_791', value: 'tip_298' },
} as const;
const listed = 3;

/** Shows the three players whose bomb heads have brought most, today or this week. */
export class Win2RankHuanlezhaWeek extends WinBase {
  readonly value!: Label;
  readonly ranks!: RankList;

  private ranking: number = types[2].ranking;

  /** Type 2 is for the day, type 3 for the week. */
  setRankType(type: number): void {
    const { ranking, title, value } = types[type === 3 ? 3 : 2];
    this.ranking = ranking;
    this.setTitle(title);
    say(this.value, value);
  }

  override onLoad(): void {
    this.asks(
      'RankListInfoReq',
      (ranking) => {
        const [players, own] = rankedIn(ranking);
        this.ranks.fill(players.slice(0, listed), own);
      },
      () => ({ ID: this.ranking }),
    );
  }

  onBtnClicked(): void {
    Mgr.quickGame();
  }
}
