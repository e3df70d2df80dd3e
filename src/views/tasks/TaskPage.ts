import type { BoxTrack } from '#common/forms/BoxTrack';
import { byState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import type { DayTask, TaskBox, Tasks } from '#data/TaskData';
import { UserData } from '#data/UserData';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';

/** Called when a task has been claimed, in addition to the window that shows its rewards. */
export const congratulate = () => Mgr.alertTxt('tip_333');

/** A page with tasks and their rewards. Tasks bring points, which open boxes. */
export abstract class TaskPage<Task extends Omit<DayTask, 'type'>> extends PageBase {
  readonly numLabel!: Label;
  readonly boxes!: BoxTrack;
  readonly list!: Rows<Task>;
  /** Says what the next VIP level would bring. */
  readonly tips2!: Label;

  protected shown: Tasks<Task> = { points: 0, boxes: [], tasks: [] };

  override start(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showHint);
    this.showHint();
  }

  protected abstract readonly hint: 'taskTips' | 'WeekTask';

  protected show(tasks: Tasks<Task>): void {
    this.shown = tasks;
    this.numLabel.string = `${tasks.points}`;
    this.boxes.fill(tasks.points, tasks.boxes);
    this.list.fill([...tasks.tasks].sort(byState));
  }

  protected place(box: TaskBox): number {
    return this.shown.boxes.indexOf(box);
  }

  private showHint(): void {
    const next = UserData.isMaxVIp() ? null : FuncCfg.getVipData(UserData.VipLevel() + 1);
    this.tips2.node.active = next !== null;
    if (next) say(this.tips2, next[this.hint]);
  }
}
