import { type Claim, claimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { jump } from '#common/navigation/jump';
import { PaoWinAni } from '#common/res/cannons';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { groupState, type NewPlayerTask, NewPlayerTaskData, type NewPlayerTaskGroup } from '#data/NewPlayerTaskData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { dataFormat2 } from '#GameUtils/dates';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { taskStates } from '#rules/states';

interface ShownTask extends Claim {
  task: NewPlayerTask;
}

const day = 86_400;

/** The tasks of a player's first weeks, with a tab for each group of tasks. Each group brings a cannon or wings. */
export class Win1NewPlayerTask extends WinBase {
  readonly tabs!: Toggle[];
  readonly reds!: Node[];
  readonly list!: Rows<ShownTask>;
  /** Says what to do, or when the tasks open. */
  readonly hint!: Label;
  readonly prize!: Node;
  readonly prizeName!: Label;
  readonly lasts!: Label;
  /** The state of the task that brings the prize. */
  readonly note!: Label;

  private readonly tasks = NewPlayerTaskData.getInstance();
  /** The index of the chosen tab, or -1 until the server has answered. */
  private chosen = -1;

  override onLoad(): void {
    this.asks('Task30DayInfosResp', () => this.showTabs());
    this.earns('Task30DayAwardReq');
    LNotificationCenter.addObserver(this, NotifyKey.ON_NEWPLAYERTASK_CHANGE, this.showTasks);
  }

  onTab(_event: unknown, tab: string): void {
    this.choose(Number(tab));
  }

  onClaim({ task }: ShownTask): void {
    this.sends('Task30DayAwardReq', { TaskID: task.TaskId });
  }

  onGo({ task }: ShownTask): void {
    jump(task.GoId);
  }

  private showTabs(): void {
    const today = PlayerRecord.RegistDay();
    const groups = this.tasks.getAllData();
    const count = this.tasks.getTabCnt(today);
    this.tabs.forEach(({ node }, i) => {
      const group = groups[i];
      node.active = group !== undefined && i < count;
      if (group) for (const label of node.getComponentsInChildren(Label)) label.string = this.tasks.getBtnTxt(group, today);
    });
    if (this.chosen < 0) this.choose(this.firstTab(count));
    else this.showTasks();
  }

  /** Chooses the first tab with a reward that can be claimed, or else the first one with open tasks. */
  private firstTab(count: number): number {
    const waiting = this.tabs.findIndex((_tab, i) => this.tasks.getIsWarn(i));
    return waiting >= 0 ? waiting : (this.tasks.chkFirstState() || count) - 1;
  }

  private choose(tab: number): void {
    const toggle = this.tabs[tab];
    const group = this.tasks.getAllData()[tab];
    if (!toggle || !group) return;
    toggle.isChecked = true;
    if (tab === this.chosen) return;
    this.chosen = tab;
    this.showPrize(group);
    this.showTasks();
  }

  private showPrize({ BigReward, data }: NewPlayerTaskGroup): void {
    const row = ConfigTables.find('CfgCannonAndWing').find(({ ItemId }) => ItemId === BigReward);
    this.prize.destroyAllChildren();
    this.prize.addChild(PaoWinAni(row));
    this.prize.setScale(row?.CannonType === 1 ? 0.72 : 1);
    say(this.prizeName, (row?.Name ?? '') as string);
    const [, , seconds = 0] = data.flatMap(({ TaskReward }) => TaskReward).find(([id]) => id === BigReward) ?? [];
    say(this.lasts, 'ui_yours_for_days', seconds / day);
  }

  private showTasks(): void {
    const group = this.tasks.getAllData()[this.chosen];
    if (!group) return;
    const [state, time] = this.tasks.getLastTime(group, PlayerRecord.RegistDay());
    this.reds.forEach((red, i) => {
      red.active = this.tasks.getIsWarn(i);
    });
    this.list.fill(group.data.map((task) => shownAs(task, state)));
    if (state === groupState.closed) this.hint.string = `${i18nMgr._getLabel('tip_691')} ${fmtSecToLnDHM(Number(time))}`;
    else this.hint.string = i18nMgr._getLabel('tip_10');
    const big = group.data.find(({ IsBig }) => IsBig === 1);
    this.note.string = big && state !== groupState.closed ? noteOf(big) : '';
  }
}

function shownAs(task: NewPlayerTask, group: number): ShownTask {
  const { TaskDesc, TaskProgress, TaskValue, TaskReward, TaskState, IsBig } = task;
  return {
    task,
    text: TaskDesc,
    have: TaskProgress,
    need: TaskValue,
    awards: TaskReward,
    // Before the group's first day, none of its tasks can be done.
    state: group === groupState.closed ? 'wait' : claimState(TaskState, taskStates),
    ...(group === groupState.over && { lead: IsBig ? 'tip_694' : 'tip_403' }),
  };
}

/** Says until when the main task must be done, or that its reward can be claimed. */
function noteOf({ TaskState, ExpireTime }: NewPlayerTask): string {
  const state = claimState(TaskState, taskStates);
  if (state === 'claim') return i18nMgr._getLabel('tip_696');
  return state === 'go' && ExpireTime > 0 ? i18nMgr._getLabel('tip_695', [dataFormat2(ExpireTime, 'm-d H:i')]) : '';
}
