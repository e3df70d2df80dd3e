import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import type { ResponseOf } from '#proto/messages';
import { poolLevel } from '../lobby/pools';

export type PigWinner = ResponseOf<'SearchJinzhuScore'>['RankInfo'][number];

/** The levels of the rooms whose golden pigs have a pool, from left to right. */
const levels = [3, 4];

/** Shows how much is in the golden pigs' pools, and who has won most from them this week. */
export class Activity3022 extends PageBase {
  readonly pools!: NumericScrolling[];
  readonly list!: Rows<PigWinner>;

  override onLoad(): void {
    const ServerID = GameServiceOptionData.getSerConfByNoChange('by', poolLevel)?.ServerID;
    const show = ({ PoolInfo, RankInfo }: ResponseOf<'SearchJinzhuScore'>) => {
      for (const { Level = 0, Pool = 0 } of PoolInfo) this.pools[levels.indexOf(Level)]?.setData(Pool);
      this.list.fill(RankInfo);
    };
    // Type 2 also asks for the winners.
    this.asks('SearchJinzhuScore', show, { ServerID, Type: 2, Page: 0 });
  }

  onRules(): void {
    Mgr.showWin2('Win2glodPigRule');
  }

  onFirst(): void {
    Mgr.enterRoom('by', 3);
  }

  onSecond(): void {
    Mgr.enterRoom('by', 4);
  }
}
