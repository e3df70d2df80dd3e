import type { ActivityAwards, AwardStep } from '../../../src/data/ActivityData';
import { type ActivityName, activityRow } from '../../../src/data/activities';
import { table } from '../../tables';

/** What an activity pays, as its page shows it. */
export function awardsOf(name: ActivityName): ActivityAwards {
  const row = table('CfgActivity').find(({ ID }) => ID === activityRow(name).id);
  return row ? JSON.parse(row.Award) : {};
}

export const stepsOf = (name: ActivityName): AwardStep[] => awardsOf(name).Awards ?? [];
