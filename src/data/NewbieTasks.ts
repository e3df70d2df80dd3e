import type { ResponseOf } from '#proto/messages';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';

type Row = Tables['CfgTaskNewbie'][number];

/** One of the newcomers' tasks, with how far the player is. */
export interface NewbieTask extends Readonly<Row> {
  Progress: number;
  /** 1: its reward waits, 0: goes on, -1: over. */
  IsGet: 1 | 0 | -1;
}

/** The newcomers' tasks in their order, of which one is to be done next. */
export class NewbieTasks {
  readonly all: NewbieTask[] = ConfigTables.find('CfgTaskNewbie')
    .map((row): NewbieTask => ({ ...row, Progress: 0, IsGet: 0 }))
    .sort((a, b) => a.ID - b.ID);
  /** The player has asked for a reward that hasn't come yet. */
  isClaiming = false;
  private index = 0;

  /** The first that still goes on. It never moves back; null when all are done. */
  get next(): NewbieTask | null {
    return this.all[this.index] ?? null;
  }

  get hasReward(): boolean {
    return this.all.some(({ IsGet }) => IsGet === 1);
  }

  /** Those that the server leaves out stay as they are. */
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
