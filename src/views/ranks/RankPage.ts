import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import type { PageTab } from '../../common/forms/Pages';
import type { Ranked, RankList } from '../../common/forms/RankList';
import { PlayerRecord } from '../../data/PlayerRecord';
import { say } from '../../i18n/say';
import { PlayersPage } from './PlayersPage';

/** What players are compared by, today, yesterday and perhaps this week. */
export interface RankTab extends PageTab {
  /** The ranking of each period. */
  readonly rankings: readonly number[];
  /** Text key of what the numbers are. */
  readonly value: string;
  /** Text key. */
  readonly rules: string;
}

/** The best players of a period. A tap on one shows their card. */
export class RankPage extends PlayersPage {
  readonly periods!: Toggle[];
  readonly value!: Label;
  readonly ranks!: RankList;

  private rankings: readonly number[] = [];
  private period = 0;

  setTab({ rankings, value }: RankTab): void {
    this.rankings = rankings;
    this.period = 0;
    this.periods.forEach((toggle, i) => {
      toggle.node.active = rankings.length > 1 && i < rankings.length;
      toggle.isChecked = i === 0;
    });
    say(this.value, value);
    this.refresh();
  }

  override onLoad(): void {
    this.asks(
      'RankListInfoReq',
      ({ Info, UserValue = 0 }) => {
        const players = Info.map(
          ({ UserID = 0, NickName = '', FaceID = 0, Vip = 0, Value = 0, Award }, i): Ranked => ({
            id: UserID,
            place: i + 1,
            name: NickName,
            face: FaceID,
            vip: Vip,
            score: Value,
            awards: Award,
          }),
        );
        const listed = players.find(({ id }) => id === PlayerRecord.UserID());
        this.ranks.fill(players, {
          place: listed?.place ?? 0,
          name: PlayerRecord.NickName(),
          face: PlayerRecord.FaceID(),
          vip: PlayerRecord.VipLevel(),
          score: UserValue,
          awards: listed?.awards,
        });
      },
      () => ({ ID: this.rankings[this.period] }),
    );
  }

  onPeriod(_event: unknown, period: string): void {
    this.period = Number(period);
    this.refresh();
  }
}
