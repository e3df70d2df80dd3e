import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { say } from '#i18n/say';

/** The title and the text about each extra that the wheel can bring, in the order of the tabs. */
const conditions = [
  ['game_1149', 'game_1165'],
  ['game_1151', 'game_1166'],
  ['game_1153', 'game_1167'],
  ['game_1155', 'game_1168'],
  ['game_1156', 'game_1169'],
] as const;

/** The page about what can happen when a player catches the dragon girl, and about the players who have caught her lately. */
export class FishIntroduceScript extends PageBase {
  readonly head!: Label;
  readonly desc!: Label;
  readonly log!: Rows<LogEntry>;

  override onLoad(): void {
    this.onTogleChecked(null, '0');
    this.asks('LongNvCatchLogResp', ({ Log }) => this.log.fill(Log.map(lineOf)));
  }

  onTogleChecked(_event: unknown, condition: string): void {
    const [head, desc] = conditions[Number(condition)] ?? ['', ''];
    say(this.head, head);
    say(this.desc, desc);
  }
}

/** Reads a line of the server's log: the player's name, the bet, the multiple and the gold. */
function lineOf(entry: string): LogEntry {
  const [name = '', ...numbers] = entry.split(',');
  return { text: 'server_306', params: [hideNickStr(name), ...numbers.map((number) => fullNumber(number))] };
}
