import { type ActivityName, activityRow } from '#rules/activities';
import type { ActivityAwards, AwardStep } from '#rules/activities/awards';
import { type Gift, tryClaim } from '../../give';
import { table } from '../../tables';

const read = new Map<ActivityName, unknown>();

/** What an activity pays, as its page shows it. Red points ask for it every second. */
export function awardsOf<Awards = ActivityAwards>(name: ActivityName): Awards {
  const known = read.get(name);
  if (known) return known as Awards;
  const row = table('CfgActivity').find(({ ID }) => ID === activityRow(name).id);
  const awards = row ? JSON.parse(row.Award) : {};
  read.set(name, awards);
  return awards;
}

export const stepsOf = (name: ActivityName): AwardStep[] => awardsOf(name).Awards ?? [];

/** Takes what all steps up to that value bring, as far as they haven't paid. `first` is the number of the first one. */
export const takeSteps = (steps: readonly AwardStep[], claimed: number[], value: number, first = 0): Gift[] =>
  steps.flatMap(({ Value, Award }, i): Gift[] => (tryClaim(claimed, first + i, value >= Value) ? [] : Award));
