import { type ActivityName, type ActivityRow, activityNames, activityRow } from '#rules/activities';
import type { Someone } from '../../accounts/Account';
import { keptFor, keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { type Deed, followDeeds } from '../../deeds';
import { goldOf } from '../../measures';

type Counts = NonNullable<ActivityRow['counts']>;

/** How much gold from a boss brings a point. */
const GOLD_A_POINT = 100;

/** What a deed adds to each of the things that activities count. */
const measures: Readonly<Record<Counts[0], (deed: Deed) => number>> = {
  visits: ({ what }) => Number(what === 'login'),
  fish: ({ what }) => Number(what === 'catch'),
  paid: (deed) => (deed.what === 'buy' ? deed.price : 0),
  activeness: (deed) => (deed.what === 'finishTask' ? deed.active : 0),
  allActiveness: (deed) => (deed.what === 'finishTask' || deed.what === 'finishWeekTask' ? deed.active : 0),
  bosses: (deed) => (deed.what === 'catch' && deed.isBoss ? goldOf(deed) / GOLD_A_POINT : 0),
};

/** What was counted, and the numbers of the steps that were claimed. */
const nothing = () => ({ value: 0, claimed: [] as number[] });

/** The first week's sign-in already uses the name of its activity. */
const savedAs = (name: ActivityName) => (name === 'sevenDays' ? 'sevenDaysCount' : name);

const counters = activityNames.flatMap((name) => {
  const { counts } = activityRow(name);
  if (!counts) return [];
  const [what, since] = counts;
  const of = since === 'day' ? keptToday(savedAs(name), nothing) : keptFor(name, nothing, savedAs(name));
  return [{ name, measure: measures[what], of }];
});

followDeeds((player, deed) => {
  for (const { name, measure, of } of counters) {
    const more = measure(deed);
    if (more > 0 && calendarOf(player.clock).isOpen(name)) of(player).value += more;
  }
});

/** What was counted for a player in an activity. Between two runs, it is the count of the last one. */
export function progressIn(name: ActivityName, player: Someone): ReturnType<typeof nothing> {
  return counters.find((one) => one.name === name)?.of(player) ?? nothing();
}
