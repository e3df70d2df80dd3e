/*
 * Shows one star post, from its closed state to the gold found in it. On load it picks the first
 * kind in starPosts, draws that guard and asks for the log of finds. Opening sends the same kind
 * to the server, and the answer either closes the window, shows that the player is late, or fills
 * in the gold and a new log. The window only displays the gold; StarPosts adds it to the purse
 * when it observes the same answer.
 */
import type { LogEntry } from '#common/forms/LogLine';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import { starPosts } from '#data/room/starPosts';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { guards } from './worldBossKinds';

type Log = ResponseOf<'XuanWuXingTieGotLogResp'>['LogInfo'];

const refusals: Refusals<'XuanWuOpenXingTieReq'> = { tooWeak: 'game_1430', again: 'game_1429', elsewhere: 'game_284' };
/** The texts about the player's luck, and the lowest amount of gold for each. */
const lucks = [
  [5_000_001, 'game_1435'],
  [1_000_001, 'game_1433'],
  [0, 'game_1434'],
] as const;

/** The window of a star post, which a guard of the tortoise has left behind. Players who open it in time find gold. */
export class Win2StarPost extends WinBase {
  readonly iconImg!: Sprite;
  readonly nameLab!: Label;
  readonly leftNumLab!: Label;
  /** Shows "closed", "found" or "late". */
  readonly states!: Faces;
  readonly gold!: Label;
  readonly list!: Rows<LogEntry>;

  /**
   * Chosen once on load, since StarPosts takes an opened post off the list and the first entry may
   * then be another one.
   */
  private kind = 0;
  private found = 0;

  override onLoad(): void {
    this.kind = starPosts.kinds[0] ?? 0;
    // A kind that isn't in guards gets the first guard's picture and name, but the requests still
    // carry the kind itself.
    const guard = guards.get(this.kind) ?? [...guards.values()][0];
    if (guard) {
      setSpriteFrame(this.iconImg, `res/img/xuanWu/${guard.picture}`);
      say(this.nameLab, i18nMgr._getLabel('game_1431', [i18nMgr._getLabel(guard.name)]));
    }
    this.asks('XuanWuXingTieGotLogResp', ({ LogInfo }) => this.showLog(LogInfo), { FishID: this.kind });
  }

  async onOpen(): Promise<void> {
    const answer = await this.ask('XuanWuOpenXingTieReq', { FishID: this.kind });
    if (tellRefusal('XuanWuOpenXingTieReq', answer, refusals)) {
      this.close();
      return;
    }
    const isLate = outcomeOf('XuanWuOpenXingTieReq', answer) === 'late';
    this.states.shown = isLate ? 'late' : 'found';
    if (isLate) return;
    const { LeftCnt = 0, LogInfo, AwardScore = 0 } = answer;
    this.found = AwardScore;
    this.gold.string = fullNumber(AwardScore);
    say(this.leftNumLab, 'game_1432', LeftCnt);
    this.showLog(LogInfo);
  }

  /** Closes the window and shows the gold. The player has already got it. */
  onTake(): void {
    this.close();
    Mgr.showWin3AlertDrop([{ ID: ItemId.Gold, Counts: this.found }], null, false);
  }

  private showLog(log: Log): void {
    this.list.fill(
      log.map(({ NickName = '', GotScore = 0 }) => {
        // The highest bound comes first, so the search stops at the best text that fits: 1,000,001
        // gives 'game_1433', while 1,000,000 gives 'game_1434'.
        const luck = lucks.find(([least]) => GotScore >= least)?.[1] ?? 'game_1434';
        // The nickname is escaped before the colour tag is put round it, so that markup in a name
        // is shown as text.
        const name = `<color=#ffd34d>${escapeRichText(hideNickStr(NickName))}</color>`;
        return { text: `${name}  ${fullNumber(GotScore)}\n${i18nMgr._getLabel(luck)}` };
      }),
    );
  }
}
