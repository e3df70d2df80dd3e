import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { fullNumber } from '#GameUtils/numbers';

/** Lists the players who have shared the pool of a mooncake pack in past rounds. */
export class Win2HHYYJiXiangYueBingRecode extends WinBase {
  readonly list!: Rows<LogEntry>;
  /** The id of the pack. */
  recodeId = 0;

  override onLoad(): void {
    this.asks(
      'CSGetYueBingRecord',
      ({ Record }) =>
        this.list.fill(
          Record.map(({ Rounds = 0, UserId = 0, Reward = 0 }) =>
            Rounds === UserId
              ? { text: 'game_1261', params: [Rounds], head: true }
              : { text: 'game_1262', params: [UserId, fullNumber(Reward)] },
          ),
        ),
      { Id: this.recodeId, Round: 0 },
    );
  }
}
