import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { StarWinner } from './Win1HumanSkeleonItem';

/** The window with the Rock Star's pool, and the players who have won most of it this week. */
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

/** Opens the rules, with the current worth of the shares. */
export function showStarRules({ value }: NumericScrolling): void {
  Mgr.showWin2('Win2HumanSkeleon', (_window, script) => script?.setBaseScore(value));
}
