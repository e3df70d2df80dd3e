import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { dataFormat } from '#GameUtils/dates';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';

/** Lists the players who have opened a pool of the doll machine. */
export class Win2JNHXianWaJiLu extends WinBase {
  readonly list!: Rows<LogEntry>;
  /** The id of the pack that belongs to the pool's level. */
  goods = 0;

  override onLoad(): void {
    this.asks(
      'XianWaAwardHistoryReq',
      ({ AwardHistory }) =>
        this.list.fill(
          AwardHistory.map(({ Date: seconds = 0, Nickname = '', Ratio = 0, Score = 0 }) => ({
            text: 'dolls_won',
            params: [dataFormat(seconds * 1000, 'Y-m-d H:i'), hideNickStr(Nickname), (100 * Ratio).toFixed(2), fullNumber(Score)],
          })),
        ),
      () => ({ ID: this.goods }),
    );
  }
}
