import type { Countdown } from '#common/counters/Countdown';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import type { Tables } from '#rules/Tables';
import type { Cell, LegendClaim, LegendTask } from './Win1seaLegendItem';

type State = ResponseOf<'seaLegendList'>;
type Row = Tables['CfgSeaKing'][number];

/** The state of tasks that aren't done yet. */
const running = 2;
/** Length in days of the first period, and of each later one. */
const [first, next] = [10, 5];
const day = 86_400;

/** The sea legend: a hundred tasks, shown as the stars of a chart. Two passes add more awards. */
export class Win1seaLegend extends WinBase {
  readonly timeLabel!: Countdown;
  /** For each pass, the mark that the player has it, and the button that leads to it. */
  readonly ownNodes!: readonly Node[];
  readonly getBtns!: readonly Node[];
  readonly list!: Rows<LegendTask>;

  /** For each pass, whether the player has it. */
  private owned: readonly boolean[] = [false, false];

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    this.timeLabel.count(periodsEnd());
    this.asks('seaLegendList', (state) => this.show(state));
    this.earns('seaLegendAward');
    LNotificationCenter.addObserver(this, NotifyKey.ON_PAYSEALEGEND_SUCCESS, () => {
      Mgr.closeWin2();
      this.refresh();
    });
  }

  onClaim({ task, column }: LegendClaim): void {
    this.sends('seaLegendAward', { TaskID: task, AwardIndex: column });
  }

  onTask(): void {
    Mgr.showWin2('Win1FishGroup');
  }

  onGetBtnClicked(): void {
    Mgr.showWin2('Win2seaLegendShop', (_window, shop) => shop?.initUI(this.owned));
  }

  private show({ AwardLock1, AwardLock2, TaskInfos }: State): void {
    this.owned = [AwardLock1 === 1, AwardLock2 === 1];
    for (const [i, isOwned] of this.owned.entries()) {
      const [own, get] = [this.ownNodes[i], this.getBtns[i]];
      if (own) own.active = isOwned;
      if (get) get.active = !isOwned;
    }
    const records = new Map(TaskInfos.map((record) => [record.TaskID, record]));
    const tasks = FuncCfg.findCfg('CfgSeaKing').map((row) => this.taskOf(row, records.get(row.Task_ID)));
    this.list.fill(tasks.sort((a, b) => a.rank - b.rank || a.row.Task_ID - b.row.Task_ID));
  }

  /** Converts a task. `rank` sorts the list: first tasks with awards to claim, then those under way, future ones, and finished ones. */
  private taskOf(row: Row, record: State['TaskInfos'][number] | undefined): LegendTask & { rank: number } {
    const columns = [true, ...this.owned];
    const progress = record ? Math.min(row.Value, record.TaskProgress ?? 0) : null;
    const cells = columns.map((isOpen, column): Cell => {
      if (!isOpen) return 'locked';
      if (progress === null || progress < row.Value) return 'ahead';
      return record?.AwardState[column] ? 'done' : 'claim';
    });
    const rank = !record ? 2 : record.TaskState === running ? 1 : cells.includes('claim') ? 0 : 3;
    return { row, progress, cells, rank };
  }
}

/** The end of the period, in seconds of the server's clock. It is stored on the device. When it has passed, a shorter period begins. */
function periodsEnd(): number {
  const key = `sealegendendD${PlayerRecord.UserID()}`;
  const now = GlobalTimer.getServerTimeM();
  const known = Number(LS.get(key, '0'));
  if (now <= known) return known;
  const days = known > 0 ? next : first;
  LS.set(`sealegend${PlayerRecord.UserID()}`, days);
  LS.set(key, now + days * day);
  return now + days * day;
}
