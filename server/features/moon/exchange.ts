/*
 * Lists the offers that players can trade moon points for, and carries out the trades. Both
 * messages number an offer by its place in `moonOffers`, counted from 1, and share the counts in
 * `today`: a trade raises them, and the list reports them. A trade checks the offer, takes the
 * points, counts the purchase, and only then draws for the second award.
 */
import { ItemId } from '#rules/ItemId';
import { moonOffers } from '#rules/moon';
import { held, spend } from '../../accounts/award';
import { keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { give } from '../../give';

/** How likely the second award comes, too. */
const CHANCE = 0.25;

const today = keptToday('moonOffers', () => ({ times: {} as Record<number, number> }));

/** Players exchange the points that golden mooncakes bring. */
export default {
  messages: {
    MoonCakeConvertInfoResp(player) {
      const { times } = today(player);
      return {
        CurrentScore: held(player.account, ItemId.MoonPoints),
        MoonCakeFishConvert: moonOffers.map(({ cost, daily, award, chance }, i) => ({
          ID: i + 1,
          Cost: cost,
          Award: { ID: award[0], Counts: award[1] },
          RandomAward: { ID: chance[0], Counts: chance[1] },
          DayLimit: daily,
          DayTimes: times[i + 1] ?? 0,
        })),
      };
    },
    MoonCakeConvertReq(player, { ID = 0 }) {
      const offer = moonOffers[ID - 1];
      const { times } = today(player);
      const had = times[ID] ?? 0;
      // ID 0, the default, looks up index -1, finds no offer and fails. A `daily` of 0 means no
      // limit. With a `daily` of 1, the second request finds `had` at 1 and fails before any
      // points are spent.
      if (!offer || !calendarOf(player.clock).current('moon') || (offer.daily > 0 && had >= offer.daily)) return { ResCode: 'failed' };
      if (!spend(player.account, { ID: ItemId.MoonPoints, Counts: offer.cost })) return { ResCode: 'failed' };
      times[ID] = had + 1;
      const isLucky = player.dice.random() < CHANCE;
      return { ResCode: 'done', Awards: give(player, isLucky ? [offer.award, offer.chance] : [offer.award]).Info };
    },
  },
} satisfies Feature;
