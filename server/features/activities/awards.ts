import type { ActivityAwards, AwardStep } from '../../../src/data/ActivityData';
import { type ActivityName, activityRow } from '../../../src/data/activities';
import { type Gift, tryClaim } from '../../give';
import { table } from '../../tables';

/** What an activity pays, as its page shows it. */
export function awardsOf(name: ActivityName): ActivityAwards {
  const row = table('CfgActivity').find(({ ID }) => ID === activityRow(name).id);
  return row ? JSON.parse(row.Award) : {};
}

export const stepsOf = (name: ActivityName): AwardStep[] => awardsOf(name).Awards ?? [];

/** Takes what all steps up to that value bring, as far as they haven't paid. `first` is the number of the first one. */
export const takeSteps = (steps: readonly AwardStep[], claimed: number[], value: number, first = 0): Gift[] =>
  steps.flatMap(({ Value, Award }, i): Gift[] => (tryClaim(claimed, first + i, value >= Value) ? [] : Award));
