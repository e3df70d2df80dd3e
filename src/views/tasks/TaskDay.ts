import { ShopFunControler } from '#common/charges/ShopFunControler';
import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { type DayTask, type TaskBox, TaskData } from '#data/TaskData';
import { i18nMgr } from '#i18n/i18nMgr';
import { congratulate, TaskPage } from './TaskPage';

/** What the button of a task opens, by the task's type. Tasks of other types aren't shown. */
const ways: Partial<Record<number, () => void>> = {
  1: () => Mgr.quickGame(),
  2: () => Mgr.showWin1('Win1Shop'),
  6: () => gameJump({ GoType: 3, GoTarget: 30003 }),
  7: () => Mgr.enterRoom('by', 2),
  8: () => Mgr.enterRoom('by', 3),
  9: () => Mgr.enterRoom('by', 4),
  17: () => Mgr.showWin1('Win1GiftShop'),
  23: () => Mgr.showWin('Win1/Win1Rank'),
};

/** The index of the box that contains a pack, and the points by which the server identifies it. */
const packPlace = 3;
const packPoints = 80;

/** The page of daily tasks. */
export class TaskDay extends TaskPage<DayTask> {
  protected readonly hint = 'taskTips';

  override onLoad(): void {
    this.asks('TaskInfo', (reply) => {
      const day = TaskData.day(reply);
      const isShown = ({ type, text }: DayTask) => ways[type] && !ShopFunControler.checkIsHasShopDes(i18nMgr._getLabel(text));
      this.show({ ...day, tasks: day.tasks.filter(isShown) });
    });
    this.earns('TaskRewardInfo');
    this.hears('TaskRewardInfo', congratulate);
    this.earns('TaskActiveInfo', ({ ActiveID }) => this.shown.boxes.find(({ id }) => id === ActiveID)?.awards);
    this.earns('ActiveGiftPackReq');
  }

  onClaim({ id }: DayTask): void {
    this.sends('TaskRewardInfo', { TaskID: id });
  }

  onOpen(box: TaskBox): void {
    if (this.place(box) === packPlace) this.sends('ActiveGiftPackReq', { ActiveValue: packPoints });
    else this.sends('TaskActiveInfo', { ActiveID: box.id });
  }

  onGo({ type }: DayTask): void {
    Mgr.closeWin1();
    ways[type]?.();
  }
}
