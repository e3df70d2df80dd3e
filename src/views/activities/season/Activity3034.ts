import { byState, type ClaimState, type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import type { PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { awardsGiven } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { seasonText } from '#data/seasonEvent';
import { moneyText, paidOf } from '#data/sums';
import { UserConfigData } from '#data/UserConfigData';
import { i18nMgr } from '#i18n/i18nMgr';
import { taskStates } from '#rules/states';
import { type ActivityTab, sayPeriod } from '../ActivityTab';
import type { SeasonHead } from './SeasonHead';

type Task = ReturnType<typeof tasks>[number];

const tasks = () => FuncCfg.findCfg('SummerDay');
/** Tabs with special rules. A tab is known by the key of its text. */
const [recharge, luck] = ['game_245', 'game_247'];

/** Without the state `running`, a task that is not done yet has no button. There is no place to which it could lead. */
const { claimable, claimed } = taskStates;
/** Converts a payment, which is counted in tenths of a yuan. */
const yuan = (sum: number) => sum / 10;

/** The tasks of the season's event, in five lists. */
export class Activity3034 extends PageBase {
  readonly head!: SeasonHead;
  readonly list!: Rows<ClaimWithId>;

  private tab = 'game_243';
  /** What the server has told about each task, by the task's number. Later answers may list only some of them. */
  private readonly told = new Map<number, { have: number; state: ClaimState }>();

  setTab({ activity }: ActivityTab): void {
    sayPeriod(this.head.timeLabel, activity);
  }

  override onLoad(): void {
    this.asks('SummerTaskInfoResp', ({ TaskInfos }) => {
      for (const { TaskID = 0, TaskProgress = 0, TaskState = 0 } of TaskInfos) {
        this.told.set(TaskID, { have: TaskProgress, state: claimState(TaskState, { claimable, claimed }) });
      }
      this.show();
    });
    this.earns('SummerTaskAwardReq', awardsGiven);
  }

  onTab({ text }: PageTab): void {
    this.tab = text;
    this.show();
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('SummerTaskAwardReq', { TaskID: id });
  }

  onTipBtnClicked(): void {
    Mgr.showWin2RankHuanlezhaRule(seasonText('CfgConfig1179'), '', 'festival');
  }

  private show(): void {
    this.list.fill(this.claimsOf(this.tab).sort(byState));
  }

  private claimsOf(tab: string): ClaimWithId[] {
    const chosen = UserConfigData.getControllerList<number>('CurrencyActivityTask');
    const isShown = ({ ID, TabName }: Task) => (tab === luck && chosen.length > 0 ? chosen.includes(ID) : TabName === tab);
    return tasks().flatMap((task): ClaimWithId[] => {
      const told = this.told.get(task.ID);
      return told && isShown(task)
        ? [{ id: task.ID, ...wordsOf(task), ...progressOf(task, told.have), awards: task.AwardShow, state: told.state }]
        : [];
    });
  }
}

function progressOf({ TabName, Value }: Task, have: number) {
  return TabName === recharge ? paidOf(yuan(have), yuan(Value)) : { have, need: Value };
}

function wordsOf({ Desc, counts, Value, SubType, TabName }: Task): { text: string; params: (string | number)[] } {
  const goods = () => FuncCfg.findCfg('CfgQuickRecharge').find(({ Pay }) => Pay === SubType)?.ID ?? 0;
  const name = () => i18nMgr._getLabel(FuncCfg.getItemDataByID(SubType)?.Name ?? '');
  const params =
    counts === 'pack'
      ? [FuncCfg.getMePay(goods())]
      : [TabName === recharge ? moneyText(yuan(Value)) : Value, counts === 'item' ? name() : SubType];
  return { text: seasonText(Desc), params };
}
