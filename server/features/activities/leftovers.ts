import type { ActivityName } from '#rules/activities';
import type { Someone } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { type Gift, tellDuration, together } from '../../give';
import type { World } from '../../World';
import { mailAwards } from '../contests/standings';
import { calendarOf } from './calendar';
import { titleOf } from './titles';

/** Takes what waits for somebody, so that nobody gets it again. */
type Take = (who: Someone, world: World) => readonly Gift[];

const takes: [ActivityName, Take][] = [];

/** For a feature, when its module loads: what players haven't claimed when the activity has ended comes by mail. */
export function mailsLeftovers(name: ActivityName, take: Take): void {
  takes.push([name, take]);
}

/** By the activity, the beginning of the time that is settled. */
const settled = new WeakMap<World, Map<ActivityName, number>>();

export default {
  everySecond(world) {
    const mine = settled.get(world) ?? new Map();
    settled.set(world, mine);
    const calendar = calendarOf(world.clock);
    for (const [name, take] of takes) {
      const { start } = calendar.latest(name) ?? {};
      if (!start || mine.get(name) === start || calendar.current(name)) continue;
      mine.set(name, start);
      for (const account of world.accounts.all) {
        const gifts = together(take({ account, clock: world.clock }, world));
        if (gifts.length === 0) continue;
        mailAwards(world, account, tellDuration(gifts).Info, 'mail_event', [titleOf(name, start)]);
        world.accounts.save(account);
      }
    }
  },
} satisfies Feature;
