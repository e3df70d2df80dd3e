import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { type BoxPrize, boxPrizes } from '#data/boxPrizes';
import { type ChestWinner, chestWinners } from '../../activities/Activity3061';

/** The window that shows what may be in the thunder dragon's chest, and who has won it. */
export class Win1BossDragonReward extends WinBase {
  readonly prizes!: Rows<BoxPrize>;
  readonly list!: Rows<ChestWinner>;

  private readonly rewards = boxPrizes();

  override onLoad(): void {
    this.prizes.fill(this.rewards);
    this.asks('LogonDivineDragonRankGameResp', (reply) => this.list.fill(chestWinners(reply, this.rewards)));
  }
}
