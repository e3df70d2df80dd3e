import type { PageTab } from '#common/forms/Pages';
import type { Ranked, RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { RecodeData } from '#data/RecodeData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** A tab of the rankings. It compares players by one value, in one period or several. */
export interface RankTab extends PageTab {
  /** The ids of the rankings, one for each period. */
  readonly rankings: readonly number[];
  /** The text keys for the names of the periods. Without them, the names in the prefab are used. */
  readonly periods?: readonly string[];
  /** The text key for the heading of the values. */
  readonly value: string;
  /** The text key that replaces "Not listed" in the player's own row. */
  readonly missed?: string;
  /** The text key of the rules. */
  readonly rules: string;
  /** Whether a button leads to past periods. */
  readonly hasHistory?: boolean;
}

/** The tracking point of the button that leads to past periods. */
const history = 69;

/** Lists the best players of a period. */
export class RankPage extends PageBase {
  readonly periods!: Toggle[];
  /** The button that leads to past periods. Some themes don't have it. */
  older: Node | null = null;
  readonly value!: Label;
  readonly ranks!: RankList;

  private rankings: readonly number[] = [];
  private missed = '';
  protected period = 0;

  setTab({ rankings, periods = [], value, missed = '', hasHistory = false }: RankTab): void {
    this.rankings = rankings;
    this.missed = missed;
    this.period = 0;
    this.periods.forEach((toggle, i) => {
      toggle.node.active = rankings.length > 1 && i < rankings.length;
      toggle.isChecked = i === 0;
      const text = periods[i];
      if (text) for (const label of toggle.node.getComponentsInChildren(Label)) say(label, text);
    });
    if (this.older) this.older.active = hasHistory;
    say(this.value, value);
    this.refresh();
  }

  override onLoad(): void {
    this.asks(
      'RankListInfoReq',
      (ranking) => {
        // On a slow connection this may be the answer to an earlier request.
        if (ranking.ID && ranking.ID !== this.rankings[this.period]) {
          this.refresh();
          return;
        }
        const [players, own] = rankedIn(ranking);
        const isMissed = own.place === 0 && this.missed;
        this.show(players, isMissed ? { ...own, band: i18nMgr._getLabel(this.missed) } : own);
      },
      () => ({ ID: this.rankings[this.period] }),
    );
  }

  protected show(players: Ranked[], own: Ranked): void {
    this.ranks.fill(players, own);
  }

  onPeriod(_event: unknown, period: string): void {
    this.period = Number(period);
    this.refresh();
  }

  /** Opens the past rankings of pearls. */
  onHistory(): void {
    RecodeData.sendRecodeById(history);
    Mgr.showWin2('Win2HistoryRank', (_window, ranks) => ranks.setType(1));
  }
}
