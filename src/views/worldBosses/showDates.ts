import { ActivityData } from '#data/ActivityData';
import type { Label } from '#engine/text/Label';
import { sayPeriod } from '../activities/ActivityTab';
import { bosses, type WorldBossName } from './bosses';

/** Shows the dates of a boss's activity in `period`. If the activity isn't running, hides that label, or the node around it. */
export function showDates(boss: WorldBossName, period: Label, around = period.node): void {
  const running = ActivityData.getActivityListById(bosses[boss].activity);
  around.active = running !== undefined;
  if (running) sayPeriod(period, running);
}
