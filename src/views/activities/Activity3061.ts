import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { type BoxPrize, boxPrizes } from '#data/boxPrizes';
import type { ResponseOf } from '#proto/messages';

/** Who has won what from the dragon's chest. */
export interface ChestWinner extends Omit<ResponseOf<'LogonDivineDragonRankGameResp'>['RankInfo'][number], 'Score'> {
  readonly prize?: BoxPrize | undefined;
}

/** What they have won stands as a number: its place in the chest. */
export function chestWinners(
  { RankInfo }: Pick<ResponseOf<'LogonDivineDragonRankGameResp'>, 'RankInfo'>,
  rewards: readonly BoxPrize[],
): ChestWinner[] {
  return RankInfo.map(({ Score = 0, ...winner }) => ({ ...winner, prize: rewards[Score] }));
}

/** What the dragon's chest may hold, and who has found the most in one this week. */
export class Activity3061 extends PageBase {
  readonly prizes!: Rows<BoxPrize>;
  readonly list!: Rows<ChestWinner>;

  private readonly rewards = boxPrizes();

  override onLoad(): void {
    this.prizes.fill(this.rewards);
    this.asks('LogonDivineDragonRankGameResp', (reply) => this.list.fill(chestWinners(reply, this.rewards)));
  }
}
