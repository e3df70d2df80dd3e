import type { ResponseOf } from '../../../proto/messages';
import type { Rows } from '../../common/forms/Rows';
import { PageBase } from '../../common/page/PageBase';
import { type BoxPrize, boxPrizes } from '../../data/boxPrizes';

/** Who has won what from the dragon's chest. */
export interface ChestWinner extends Omit<ResponseOf<'LogonDivineDragonRankGameResp'>['RankInfo'][number], 'Score'> {
  readonly prize?: BoxPrize | undefined;
}

/** What the dragon's chest may hold, and who has lately opened one. */
export class Activity3061 extends PageBase {
  readonly prizes!: Rows<BoxPrize>;
  readonly list!: Rows<ChestWinner>;

  private readonly rewards = boxPrizes();

  override onLoad(): void {
    this.prizes.fill(this.rewards);
    this.asks('LogonDivineDragonRankGameResp', ({ RankInfo }) =>
      this.list.fill(RankInfo.map(({ Score = 0, ...winner }) => ({ ...winner, prize: this.rewards[Score] }))),
    );
  }
}
