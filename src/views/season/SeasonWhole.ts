/*
 * Handles two season-long groups that arrive in separate answers and are claimed by separate
 * requests. Their numbers tie these together: take files an answer under one, the tab's red point
 * uses it, and claim picks the request by it.
 */
import type { PageTab } from '#common/forms/Pages';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { refusals, SJChallengeInfo } from './SJChallengeInfo';

/**
 * These continue after the six weeks, which SeasonWeeks numbers from 1, because both classes use
 * the numbers as parts of the red point 'sjZL'.
 */
const [entry, active] = [7, 8];

/** The challenges that last the whole season: those for new participants, and those for active ones. */
export class SeasonWhole extends SJChallengeInfo {
  protected readonly first = entry;

  override onLoad(): void {
    super.onLoad();
    const telling = { refusals, show: SaiJiInfoDate.showAwards };
    this.asks('ZhanLingSeasonCsTaskInfoResp', ({ SeasonRate, SeasonState, TaskInfo }) =>
      this.take(entry, { rate: SeasonRate, state: SeasonState, tasks: TaskInfo }),
    );
    this.asks('ZhanLingSeasonHyTaskInfoResp', ({ SeasonRate, SeasonState, TaskInfo }) =>
      this.take(active, { rate: SeasonRate, state: SeasonState, tasks: TaskInfo }),
    );
    this.earns('ZhanLingSeasonCsTaskAwardReq', undefined, telling);
    this.earns('ZhanLingSeasonHyTaskAwardReq', undefined, telling);
  }

  protected groupTabs(): PageTab[] {
    return [
      { text: 'season_entry', red: ['sjZL', entry] },
      { text: 'season_active', red: ['sjZL', active] },
    ];
  }

  protected claim(group: number, TaskID: number): void {
    this.sends(group === entry ? 'ZhanLingSeasonCsTaskAwardReq' : 'ZhanLingSeasonHyTaskAwardReq', { TaskID });
  }
}
