import type { TextKey } from '#cache/names';
import { activityRow } from '#rules/activities';
import { kept } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { type Points, pointsBetween, spanOf } from '../../keptForRooms/rankPoints';
import type { Player } from '../../Player';
import { sendMail } from '../mail/mails';
import { daysOver } from './daysOver';
import { type Paying, paying, prizeFor, prizes } from './rankings';
import { standings } from './standings';

/** The titles and texts of the mails with prizes. */
const titles = {
  pearls: 'mail_rank_pearls',
  boss: 'mail_rank_boss',
  coupons: 'mail_rank_coupons',
  honour: 'mail_rank_honour',
  bombs: 'mail_rank_bombs',
  beasts: 'mail_rank_beasts',
  beast: 'mail_rank_beast',
  bounty: 'mail_rank_bounty',
  hatching: 'mail_rank_hatching',
  tiger: 'mail_rank_tiger',
  heroes: 'mail_rank_heroes',
  tower: 'mail_rank_tower',
  hearts: 'mail_rank_hearts',
  wrath: 'mail_rank_wrath',
  treasure: 'mail_rank_treasure',
} as const satisfies Record<Exclude<Points, 'peak'>, TextKey>;
const texts = {
  day: 'mail_rank_day',
  week: 'mail_rank_week',
  month: 'mail_rank_month',
  season: 'mail_rank_season',
  hunt: 'mail_rank_hunt',
} as const satisfies Record<Paying, TextKey>;

/** After so many days, every ranking is over in which a player took part before leaving. */
const LONGEST = activityRow('season').days;

const saved = kept('rankPrizes', () => ({ settled: 0 }));

/** Mails what the player has won in rankings that are over. Each prize is paid only once. */
export function payPrizes(player: Player): void {
  const { account, world } = player;
  const times = Object.entries(prizes).flatMap(([points, each]) =>
    (Object.keys(each) as Paying[]).map((time) => ({ points: points as keyof typeof titles, time })),
  );
  for (const end of daysOver(player, saved(account), LONGEST)) {
    for (const { points, time } of times) {
      const [, over] = paying[time];
      const span = spanOf(over, end);
      // Computing a ranking takes time, so it is done only if the player has points there. After a long absence most days have none.
      if (span[1] !== end || pointsBetween(account, points, span) === 0) continue;
      const all = standings(world, points, over, end);
      const place = all.findIndex((one) => one.account === account) + 1;
      const awards = prizeFor(points, time, place, all[place - 1]?.value);
      if (awards.length > 0) sendMail(player, { title: titles[points], text: texts[time], textParams: [`${place}`], awards });
    }
  }
}

export default { cameToday: payPrizes } satisfies Feature;
