import type { ActivityName } from '#rules/activities';
import type { Someone } from '../../accounts/Account';
import { held, spendAll } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { addDays, midnight } from '../../days';
import type { Feature } from '../../Feature';
import { type Gift, tellDuration } from '../../give';
import type { World } from '../../World';
import { mailAwards } from '../mail/mails';
import { titleOf } from './titles';

/** Claims everything that a player could still claim, and returns it. The clock stands at the last moment at which that was possible. */
type Take = (who: Someone, world: World) => readonly Gift[];

const takes = new Map<ActivityName, { take: Take; each: 'event' | 'day' }[]>();

/**
 * To be called by a feature when its module loads. What players haven't claimed when the activity ends is mailed to them. With `day` that
 * happens at each midnight, for rewards that can be claimed on one day only.
 */
export function mailsLeftovers(name: ActivityName, take: Take, each: 'event' | 'day' = 'event'): void {
  takes.set(name, [...(takes.get(name) ?? []), { take, each }]);
}

/** For `mailsLeftovers`: takes away items that are worthless from then on. */
export function takeAway({ account }: Someone, { accounts }: World, items: readonly number[]): readonly Gift[] {
  const left = items.map((ID) => ({ ID, Counts: held(account, ID) })).filter(({ Counts }) => Counts > 0);
  if (left.length > 0 && spendAll(account, left)) accounts.save(account);
  return [];
}

/** Up to which moment each activity has been settled. */
const settled = new WeakMap<World, Map<ActivityName, number>>();
const looked = new WeakMap<World, number>();

export default {
  everySecond(world) {
    const { clock } = world;
    const now = clock.now();
    // If the machine was asleep, midnights were missed, and an activity may even have begun again.
    for (let day = addDays(looked.get(world) ?? now, 1); day < now; day = addDays(day, 1)) clock.relive(day, () => settleAll(world));
    looked.set(world, now);
    settleAll(world);
  },
} satisfies Feature;

function settleAll(world: World): void {
  const mine = settled.get(world) ?? new Map<ActivityName, number>();
  settled.set(world, mine);
  const now = world.clock.now();
  for (const name of takes.keys()) {
    const { start = 0, leaves = 0 } = calendarOf(world.clock).latest(name) ?? {};
    const over = leaves * 1000;
    let from = Math.max(start * 1000, mine.get(name) ?? midnight(now - 1));
    while (from < over) {
      const end = Math.min(addDays(from, 1), over);
      if (end > now) break;
      settle(world, name, end, end === over);
      from = end;
    }
    mine.set(name, from);
  }
}

/** Mails what can't be claimed any more from that moment on. */
function settle(world: World, name: ActivityName, end: number, isOver: boolean): void {
  const { accounts, clock } = world;
  const due = (takes.get(name) ?? []).filter(({ each }) => isOver || each === 'day');
  if (due.length === 0) return;
  clock.relive(end - 1, () => {
    const title = titleOf(name, calendarOf(clock).latest(name)?.start ?? 0);
    for (const account of accounts.all) {
      const gifts = due.flatMap(({ take }) => take({ account, clock }, world));
      if (gifts.length === 0) continue;
      mailAwards(
        world,
        account,
        tellDuration(gifts).Info,
        isOver ? ['mail_event', 'mail_event_text'] : ['mail_event_day', 'mail_event_day_text'],
        [title],
      );
      accounts.save(account);
    }
  });
}
