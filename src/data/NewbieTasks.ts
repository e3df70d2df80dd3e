import type { ResponseOf } from '#proto/messages';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';

type Row = Tables['CfgTaskNewbie'][number];

/** One of the newcomers' tasks, with the player's progress. */
export interface NewbieTask extends Readonly<Row> {
  Progress: number;
  /** 1: the reward can be claimed. 0: the task isn't finished. -1: the reward was claimed. */
  IsGet: 1 | 0 | -1;
}

/** The newcomers' tasks in their order. Players do them one after another. */
export class NewbieTasks {
  readonly all: NewbieTask[] = ConfigTables.find('CfgTaskNewbie')
    .map((row): NewbieTask => ({ ...row, Progress: 0, IsGet: 0 }))
    .sort((a, b) => a.ID - b.ID);
  /** Whether the player has claimed a reward that hasn't arrived yet. */
  isClaiming = false;
  private index = 0;

  /** The first unfinished task, or null when all are done. It never moves back. */
  get next(): NewbieTask | null {
    return this.all[this.index] ?? null;
  }

  get hasReward(): boolean {
    return this.all.some(({ IsGet }) => IsGet === 1);
  }

  /** Reads the server's list. Tasks that are missing there stay as they are. */
  read({ Info }: ResponseOf<'BYTaskInfoReq'>): void {
    for (const { ID, Cnum = 0, IsGot } of Info) {
      const task = this.all.find((one) => one.ID === ID);
      if (!task) continue;
      task.Progress = Math.min(Cnum, task.Total);
      task.IsGet = IsGot === 1 ? -1 : task.Progress === task.Total ? 1 : 0;
    }
    while (this.next && this.next.IsGet !== 0) this.index++;
  }
}
