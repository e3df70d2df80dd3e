import { byState, type Claim, type ClaimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { fishPicture } from '#common/res/fishPicture';
import { WinBase } from '#common/windows/WinBase';
import type { NewbieTask, NewbieTasks } from '#data/NewbieTasks';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Node } from '#engine/Node';
import { newcomersUntil } from '#rules/newcomers';

interface Shown extends Claim {
  task: NewbieTask;
}

const states: Readonly<Record<NewbieTask['IsGet'], ClaimState>> = { 1: 'claim', 0: 'wait', [-1]: 'done' };

/** What new players should catch in their first rooms. The room's button for these tasks holds the data and pays the awards. */
export class Win1TaskNewbie extends WinBase {
  readonly list!: Rows<Shown>;
  /** The red points of the tabs. They say on which page a reward can be claimed. */
  readonly reds!: Node[];

  private tasks: NewbieTasks | null = null;
  private page = 1;

  /** Must be called before the window opens. */
  setTaskInfo(tasks: NewbieTasks): void {
    this.tasks = tasks;
  }

  override onLoad(): void {
    this.hears('BYTaskInfoReq', () => this.draw());
    this.draw();
  }

  onToggleChecked(_event: unknown, page: string): void {
    this.page = Number(page);
    this.draw();
  }

  onClaim({ task }: Shown): Promise<void> {
    return this.claim(task);
  }

  /** Claims all tasks, because a cannon's multiple of 100 completes them. With a lower one, offers the first charge, which brings it. */
  async onDoAllBtnClicked(): Promise<void> {
    const open = this.tasks?.all.filter(({ IsGet }) => IsGet !== -1) ?? [];
    if (PlayerRecord.Cannon() >= newcomersUntil) for (const task of open) await this.claim(task);
    else Mgr.showWin2('Win2FirstCharge', (_window, offer) => offer.setTaskIds(open.map(({ ID }) => ID)));
  }

  private async claim(task: NewbieTask): Promise<void> {
    if (this.tasks) this.tasks.isClaiming = true;
    await this.ask('BYTaskRewardReq', { ID: task.ID });
    task.IsGet = -1;
    this.draw();
  }

  private draw(): void {
    const onPage = (page: number) => this.tasks?.all.filter(({ Page }) => Page === page) ?? [];
    this.list.fill(onPage(this.page).map(shownAs).sort(byState));
    this.reds.forEach((red, i) => {
      red.active = onPage(i + 1).some(({ IsGet }) => IsGet === 1);
    });
  }
}

const shownAs = (task: NewbieTask): Shown => ({
  task,
  text: task.Notice,
  have: task.Progress,
  need: task.Total,
  awards: [task.Award],
  state: states[task.IsGet],
  picture: fishPicture(task.KindID),
});
