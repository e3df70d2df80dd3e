/*
 * Asks for the weekly tasks, drops those whose target fails the jump check, and leaves sorting and
 * drawing to the shared page.
 */
import { checkGameJumpState, jump } from '#common/navigation/jump';
import { type TaskBox, TaskData, type WeekTask } from '#data/TaskData';
import { congratulate, TaskPage } from './TaskPage';

/** The page of weekly tasks. Only the lobby has it. */
export class TaskWeek extends TaskPage<WeekTask> {
  protected readonly hint = 'WeekTask';

  override onLoad(): void {
    this.asks('WeekTaskInfoResp', (reply) => {
      const week = TaskData.week(reply);
      this.show({ ...week, tasks: week.tasks.filter(leadsSomewhere) });
    });
    this.earns('WeekTaskAwardReq');
    this.hears('WeekTaskAwardReq', congratulate);
    this.earns('WeekTaskGiftBoxAwardReq');
  }

  onClaim({ id }: WeekTask): void {
    this.sends('WeekTaskAwardReq', { TaskID: id });
  }

  onOpen({ id }: TaskBox): void {
    this.sends('WeekTaskGiftBoxAwardReq', { GiftBoxID: id });
  }

  onGo({ target }: WeekTask): void {
    jump(target);
  }
}

/**
 * Missing entries of a target count as 0, so `[5]` is checked as GoType 5 with GoTarget 0. This
 * constant may stand below the class because it is read only when an answer arrives.
 */
const leadsSomewhere = ({ target: [GoType = 0, GoTarget = 0] }: WeekTask) => checkGameJumpState({ GoType, GoTarget });
