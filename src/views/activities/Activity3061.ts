import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { type BoxPrize, boxPrizes } from '#data/boxPrizes';
import type { ResponseOf } from '#proto/messages';

/** A player who has won something from the dragon's chest, with the prize. */
export interface ChestWinner extends Omit<ResponseOf<'LogonDivineDragonRankGameResp'>['RankInfo'][number], 'Score'> {
  readonly prize?: BoxPrize | undefined;
}

/** Adds the prizes to the winners. The server sends a prize as its index in the chest, in the field `Score`. */
export function chestWinners(
  { RankInfo }: Pick<ResponseOf<'LogonDivineDragonRankGameResp'>, 'RankInfo'>,
  rewards: readonly BoxPrize[],
): ChestWinner[] {
  return RankInfo.map(({ Score = 0, ...winner }) => ({ ...winner, prize: rewards[Score] }));
}

/** Shows what the dragon's chest may contain, and the players with the best prizes of this week. */
export class Activity3061 extends PageBase {
  readonly prizes!: Rows<BoxPrize>;
  readonly list!: Rows<ChestWinner>;

  private readonly rewards = boxPrizes();

  override onLoad(): void {
    this.prizes.fill(this.rewards);
    this.asks('LogonDivineDragonRankGameResp', (reply) => this.list.fill(chestWinners(reply, this.rewards)));
  }
}
