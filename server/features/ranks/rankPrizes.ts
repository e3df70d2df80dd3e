import { kept } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { type Points, pointsBetween, spanOf } from '../../keptForRooms/rankPoints';
import type { Player } from '../../Player';
import { sendMail, tellMails } from '../mail/mails';
import { daysOver } from './daysOver';
import { type Paying, paying, prizeFor, prizes } from './rankings';
import { standings } from './standings';

/** Days for which prizes are still paid, as long as a mail lies. */
const PAID_FOR = 15;

const saved = kept('rankPrizes', () => ({ settled: 0 }));

/** Pays by mail, once, what the player has won in rankings whose time is over. */
export function payPrizes(player: Player): void {
  const { account, world } = player;
  const times = Object.entries(prizes).flatMap(([points, each]) =>
    (Object.keys(each) as Paying[]).map((time) => ({ points: points as Points, time })),
  );
  for (const end of daysOver(player, saved(account), PAID_FOR)) {
    for (const { points, time } of times) {
      const [, over] = paying[time];
      const span = spanOf(over, end);
      // Who was away for long has no points on most days, and a ranking takes its time.
      if (span[1] !== end || pointsBetween(account, points, span) === 0) continue;
      const all = standings(world, points, over, end);
      const place = all.findIndex((one) => one.account === account) + 1;
      const awards = prizeFor(points, time, place, all[place - 1]?.value);
      if (awards.length === 0) continue;
      sendMail(player, { title: `mail_rank_${points}`, text: `mail_rank_${time}`, textParams: [`${place}`], awards });
      tellMails(player);
    }
  }
}

export default { cameToday: payPrizes } satisfies Feature;
