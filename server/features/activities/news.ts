/*
 * Builds one text in the player's language that lists the activities of the next seven days and
 * those that run now. The calendar gives the periods in seconds, so the clock's milliseconds are
 * divided first. Both lists are made from the same names and share `line` for their wording.
 */
import type { TextKey } from '#cache/names';
import { type ActivityName, activityNames, activityRow, pageRow } from '#rules/activities';
import { languageOf } from '../../accounts/language';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { textOf } from '../../texts';
import { titleOf } from './titles';

/** Activities are announced so many seconds before they begin. */
const soon = 7 * 86_400;

/** Tells which festivals and activities come next, and which run. */
export default {
  messages: {
    GetactivityNewsInfoReq: (player) => ({ Title: say(player, 'news_title'), content: news(player) }),
  },
} satisfies Feature;

const say = ({ account }: Player, key: TextKey) => textOf(key, languageOf(account));

function news(player: Player): string {
  const calendar = calendarOf(player.clock);
  const now = player.clock.now() / 1000;
  const hasPage = (name: ActivityName) => pageRow(activityRow(name).id ?? 0) !== undefined;
  // Activities without a page of their own come first, and the news leave themselves out. Running
  // activities stay in this order, while coming ones are sorted by their start.
  const all = [...activityNames.filter((name) => !hasPage(name)), ...activityNames.filter((name) => hasPage(name) && name !== 'news')];
  const line = (name: ActivityName, start: number, when: TextKey, moment = start) => {
    const date = new Date(moment * 1000);
    const day = `${date.getMonth() + 1}.${date.getDate()}`;
    return `· ${say(player, titleOf(name, start))} ${say(player, when).replace('{a}', day)}`;
  };
  const running = all.flatMap((name) => {
    const period = calendar.current(name);
    // `end` is the first second after the period. A period that ends at midnight before May 4
    // therefore shows 5.3, its last day.
    return period && now < period.end ? [line(name, period.start, 'news_until', period.end - 1)] : [];
  });
  // All periods are looked at, not just the next one, so an activity that begins twice within
  // seven days is listed twice.
  const coming = all
    .flatMap((name) => calendar.periods(name).map(({ start }) => ({ name, start })))
    .filter(({ start }) => start > now && start < now + soon)
    .sort((a, b) => a.start - b.start)
    .map(({ name, start }) => line(name, start, 'news_from'));
  // Coming activities are listed first, because players read about them nowhere else. Running ones have buttons.
  return [say(player, 'news_soon'), ...coming, '', say(player, 'news_now'), ...running].join('\n');
}
