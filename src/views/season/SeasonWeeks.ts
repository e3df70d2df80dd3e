/*
 * Feeds the weekly challenges into the base class: one answer brings the weeks together, and each
 * is handed to take under its number, counted from 1. The same numbers choose the red point of a
 * tab and go to the server with a claim.
 */
import type { PageTab } from '#common/forms/Pages';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { weekNames } from '#rules/dayNames';
import { refusals, SJChallengeInfo } from './SJChallengeInfo';

/** The challenges of the season's six weeks. Future weeks are closed. */
export class SeasonWeeks extends SJChallengeInfo {
  protected readonly first = 1;

  override onLoad(): void {
    super.onLoad();
    this.asks('ZhanLingWeekTaskInfoResp', ({ WeekInfo }) => {
      WeekInfo.forEach(({ WeekRate, WeekState, TaskInfo }, i) => {
        this.take(i + 1, { rate: WeekRate, state: WeekState, tasks: TaskInfo });
      });
    });
    this.earns('ZhanLingWeekTaskAwardReq', undefined, { refusals, show: SaiJiInfoDate.showAwards });
  }

  protected groupTabs(week: number): PageTab[] {
    // In week 3, the tabs with i from 0 to 2 are open and the later ones get game_1095.
    return weekNames.map((text, i) => ({
      text,
      red: ['sjZL', i + 1],
      locked: i < week ? undefined : 'game_1095',
    }));
  }

  protected claim(WhatWeek: number, TaskID: number): void {
    this.sends('ZhanLingWeekTaskAwardReq', { WhatWeek, TaskID });
  }
}
