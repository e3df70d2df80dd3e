import { type ActivityName, activityRow } from '#rules/activities';
import type { ActivityAwards, AwardStep } from '#rules/activities/awards';
import { type Gift, tryClaim } from '../../give';
import { table } from '../../tables';

const read = new Map<ActivityName, unknown>();

/** The rewards of an activity, as its page shows them. They are remembered, because red points need them every second. */
export function awardsOf<Awards = ActivityAwards>(name: ActivityName): Awards {
  const known = read.get(name);
  if (known) return known as Awards;
  const row = table('CfgActivity').find(({ ID }) => ID === activityRow(name).id);
  const awards = row ? JSON.parse(row.Award) : {};
  read.set(name, awards);
  return awards;
}

export const stepsOf = (name: ActivityName): AwardStep[] => awardsOf(name).Awards ?? [];

/** Claims all steps up to that value that haven't been claimed, and returns their rewards. `first` is the number of the first step. */
export const takeSteps = (steps: readonly AwardStep[], claimed: number[], value: number, first = 0): Gift[] =>
  steps.flatMap(({ Value, Award }, i): Gift[] => (tryClaim(claimed, first + i, value >= Value) ? [] : Award));
