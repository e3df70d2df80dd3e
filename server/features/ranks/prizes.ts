/*
 * Mails ranking prizes to players when they are welcomed, and tells clients which place wins what.
 * On a welcome, settle goes through the days that ended since the account was last paid, finds the
 * player's place in each list's standings, and takes the awards from the band of that place. The
 * mark of what is paid is kept with the account and moved on by daysOver.
 */
import { ItemId } from '../../../proto/ItemId';
import { kept } from '../../accounts/Account';
import type { Points } from '../../accounts/rankPoints';
import { monday } from '../../days';
import type { Feature } from '../../Feature';
import type { Gift } from '../../give';
import type { Player } from '../../Player';
import { sendMail, tellMails } from '../mail/mails';
import { daysOver } from './daysOver';
import { standings } from './standings';

/** What the best of a ranking get when its day or week is over. */
interface Prizes {
  /** The ranking's number. */
  readonly ranking: number;
  readonly points: Points;
  /**
   * Weekly lists are paid only for a day whose end is the beginning of a Monday. Lists without
   * this are paid for each day that has ended.
   */
  readonly isWeekly?: boolean;
  /** Text key of the mail; its text has `_text` behind it. */
  readonly mail: string;
  /** Each up to a place. */
  readonly awards: readonly (readonly [to: number, ...Gift[]])[];
}

/** Days after which nobody is paid any more. */
const PAID_FOR = 15;

const gold = (count: number): Gift => [ItemId.Gold, count];

/** By the numbers with which clients ask for them. */
const lists: Readonly<Record<number, Prizes>> = {
  43: {
    ranking: 43,
    points: 'hatching',
    mail: 'mail_hatching',
    awards: [
      [1, gold(1_000_000), [ItemId.GoldBullet, 1]],
      [2, gold(600_000), [ItemId.SilverBullet, 1]],
      [3, gold(400_000), [ItemId.SilverBullet, 1]],
      [5, gold(250_000), [ItemId.BronzeBullet, 1]],
      [10, gold(150_000), [ItemId.TimeHourglass, 1]],
      [20, gold(80_000)],
    ],
  },
  38: {
    ranking: 39,
    points: 'treasure',
    mail: 'mail_treasure',
    awards: [
      [1, gold(500_000), [ItemId.SilverBullet, 1]],
      [2, gold(300_000), [ItemId.BronzeBullet, 2]],
      [3, gold(200_000), [ItemId.BronzeBullet, 1]],
      [5, gold(120_000), [ItemId.Rage, 5]],
      [10, gold(80_000), [ItemId.Rage, 3]],
      [20, gold(50_000), [ItemId.Lock, 5]],
      [35, gold(30_000), [ItemId.Lock, 3]],
      [50, gold(20_000)],
    ],
  },
  91: {
    ranking: 90,
    points: 'treasure',
    isWeekly: true,
    mail: 'mail_treasure_week',
    awards: [
      [1, gold(3_000_000), [ItemId.GoldBullet, 1]],
      [2, gold(2_000_000), [ItemId.SilverBullet, 2]],
      [3, gold(1_200_000), [ItemId.SilverBullet, 1]],
      [5, gold(800_000), [ItemId.BronzeBullet, 3]],
      [10, gold(500_000), [ItemId.BronzeBullet, 2]],
      [20, gold(300_000), [ItemId.BronzeBullet, 1]],
      [35, gold(180_000), [ItemId.Rage, 10]],
      [50, gold(100_000)],
    ],
  },
};

/** What waits for whoever keeps that place. */
export function prizesOf(ranking: number, place: number): readonly Gift[] {
  // Searches by the ranking's own number, not by the key of the list. Ranking 39, for example, is
  // found under key 38.
  return wonBy(
    Object.values(lists).find((one) => one.ranking === ranking),
    place,
  );
}

function wonBy(prizes: Prizes | undefined, place: number): Gift[] {
  // Bands rise by place, so the first one that reaches the place is the right one: place 4 of list
  // 43 gets the band up to 5. Place 0, a missing list and a place behind the last band fall back
  // to [0], which leaves no awards.
  const [, ...won] = (place > 0 && prizes?.awards.find(([to]) => place <= to)) || [0];
  return won;
}

const paid = kept('rankPrizes', () => ({ settled: 0 }));

/** Prizes of the rankings, which come by mail. */
export default {
  welcomed: settle,
  messages: {
    RankAwardListInfo(_player, { ID = 0 }) {
      const bands = lists[ID]?.awards ?? [];
      const Info = bands.flatMap(([to, ...awards], i) => {
        // A band begins right behind the one before it. In list 43 the band up to 10 begins at 6,
        // so its two awards become ten rows for places 6 to 10.
        const from = (bands[i - 1]?.[0] ?? 0) + 1;
        const places = Array.from({ length: to - from + 1 }, (_, place) => from + place);
        return places.flatMap((Rank) => awards.map(([PropID, PropCount]) => ({ Rank, PropID, PropCount })));
      });
      return { ID, Info };
    },
  },
} satisfies Feature;

function settle(player: Player): void {
  const { account, world } = player;
  // daysOver moves the mark to today before the loop begins, so another welcome on the same day
  // finds nothing to pay.
  for (const end of daysOver(player, paid(account), PAID_FOR)) {
    for (const prizes of Object.values(lists)) {
      const { points, isWeekly = false, mail } = prizes;
      if (isWeekly && monday(end) !== end) continue;
      // As it stood in the last moment.
      const place = 1 + standings(world, points, isWeekly ? 'week' : 'today', end - 1).findIndex((one) => one.account === account);
      // A player missing from the standings has index -1 and so place 0, which wins nothing.
      const won = wonBy(prizes, place);
      if (won.length === 0) continue;
      sendMail(player, { title: mail, text: `${mail}_text`, textParams: [`${place}`], awards: won });
      tellMails(player);
    }
  }
}
