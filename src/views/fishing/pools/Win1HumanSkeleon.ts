import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { StarWinner } from './Win1HumanSkeleonItem';

/** The Rock Star's pool, and who has won most of it this week. */
export class Win1HumanSkeleon extends WinBase {
  readonly pool!: NumericScrolling;
  readonly list!: Rows<StarWinner>;

  override onLoad(): void {
    this.asks('GhostKingBossRankGameResp', ({ NowPoolScore = 0, RankInfo }) => {
      this.pool.setData(NowPoolScore);
      this.list.fill(RankInfo);
    });
  }

  onRuleBtnClicked(): void {
    showStarRules(this.pool);
  }
}

/** What shares of it are worth now. */
export function showStarRules({ value }: NumericScrolling): void {
  Mgr.showWin2('Win2HumanSkeleon', (_window, script) => script?.setBaseScore(value));
}
