import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { type BoxPrize, boxPrizes } from '#data/boxPrizes';
import { type ChestWinner, chestWinners } from '../../activities/Activity3061';

/** What the thunder dragon drops, what may be in its chest, and who has found it there. */
export class Win1BossDragonReward extends WinBase {
  readonly prizes!: Rows<BoxPrize>;
  readonly list!: Rows<ChestWinner>;

  private readonly rewards = boxPrizes();

  override onLoad(): void {
    this.prizes.fill(this.rewards);
    this.asks('LogonDivineDragonRankGameResp', (reply) => this.list.fill(chestWinners(reply, this.rewards)));
  }
}
