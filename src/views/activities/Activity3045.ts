import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { showStarRules } from '../fishing/pools/Win1HumanSkeleon';
import type { StarWinner } from '../fishing/pools/Win1HumanSkeleonItem';

/** The Rock Star's week: shows how much is in the pool of the dragon king's fishery, and who has won most from it. */
export class Activity3045 extends PageBase {
  readonly pool!: NumericScrolling;
  readonly list!: Rows<StarWinner>;

  override onLoad(): void {
    this.asks('RankGhostKingWeekInfoResp', ({ PoolVal = 0, Infos }) => {
      this.pool.setData(PoolVal);
      this.list.fill(Infos);
    });
  }

  onRuleBtnClicked(): void {
    showStarRules(this.pool);
  }

  onGo(): void {
    Mgr.enterRoom('by', 4);
  }
}
