import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { QiRi } from '#common/redPoints/messages';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import { gamestate } from '#GameUtils/gamestate';
import { LS } from '#GameUtils/LS';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { hasLevel, hasMultiple, hasPaid, isSevenDayMet, sevenDayProgress } from '#rules/welfare/sevenDays';
import type { SevenDay } from './SevenDayCard';

/** The messages for conditions that the player doesn't meet yet. */
const unmet: Readonly<Record<number, string>> = { [hasMultiple]: 'tip_912', [hasLevel]: 'tip_913', [hasPaid]: 'tip_914' };
/** The tracking points of claims: for the first reward, and the number that is added to the index of the others. */
const points = { first: 170, others: 52 };

/** The seven rewards for a new player's first days. From the second day on there is one a day, each with a condition. */
export class Win2SevenDayReward extends WinBase {
  readonly list!: Rows<SevenDay>;
  /** The claim button. Rewards can't be claimed in a room, and there is none on the first day. */
  readonly button!: Faces;
  readonly tipNode!: Node;

  private readonly rows = ConfigTables.find('CfgSvnDayReward');
  private state: ResponseOf<'WeekSignInfo'> | null = null;
  /** How far the player has moved the list, in days. */
  private place = 0;

  override onLoad(): void {
    this.tipNode.active = gamestate.chkCanSendInFishing();
    this.asks('WeekSignInfo', (state) => this.show(state));
    this.earns('WeekSignAwardX');
    this.hears('WeekSignAwardX', ({ Counts = 0, Award }) => {
      if (Award) this.show({ Counts, IsSigned: true });
    });
  }

  onGetBtnClicked(): void {
    const { Counts = 0, IsSigned } = this.state ?? {};
    const row = this.rows[Counts];
    if (!this.state) return;
    if (IsSigned || !row) Mgr.alertTxt('tip_911');
    else if (!isSevenDayMet(row, own())) Mgr.alertTxt(i18nMgr._getLabel(unmet[row.type] ?? '', [row.count]));
    else {
      RecodeData.sendRecodeById(Counts === 0 ? points.first : points.others + Counts);
      this.sends('WeekSignAwardX');
    }
  }

  onLeftBtnClicked(): void {
    this.move(-1);
  }

  onRightBtnClicked(): void {
    this.move(1);
  }

  private move(days: number): void {
    const { length } = this.rows;
    this.place = Math.max(0, Math.min(length, this.place + days));
    this.list.scrollToPercent(this.place / length, 0, 0.3);
  }

  private show(state: ResponseOf<'WeekSignInfo'>): void {
    const { Counts = 0, IsSigned = false } = state;
    this.state = state;
    const isOver = Counts >= this.rows.length;
    if (isOver) LS.set(`${PlayerRecord.UserID()}sevenday`, '1');
    const isFirstDay = PlayerRecord.RegistDay() === 1;
    const isHidden = isFirstDay || gamestate.chkCanSendInFishing();
    this.button.shown = isHidden ? '' : IsSigned || isOver ? 'taken' : 'claim';
    const waits = !IsSigned && RedPointManager.chkWarnForSign() === QiRi.waiting;
    const stateOf = (place: number) => (place < Counts ? 'taken' : place === Counts && waits ? 'today' : 'ahead');
    this.list.fill(
      this.rows.map((row, place) => ({
        row,
        have: sevenDayProgress(row, own()),
        state: stateOf(place),
        isTomorrow: place === 0 && Counts === 0 && !waits,
      })),
    );
  }
}

const own = () => ({ Cannon: PlayerRecord.Cannon(), Level: PlayerRecord.Level(), TotalRecharge: PlayerRecord.TotalRecharge() });
