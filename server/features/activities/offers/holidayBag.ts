import { HOLIDAY_BAG } from '#rules/activities/packs';
import { ChargeKind } from '#rules/ChargeKind';
import type { Someone } from '../../../accounts/Account';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { daysBetween } from '../../../days';
import type { Feature } from '../../../Feature';
import { claimState, type Gift, give, tryClaim } from '../../../give';
import { sellGoods } from '../../shop/goods';
import { stepsOf } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { waitsIn } from '../redDots';

const NAME = 'holidayBag';

/** When the player has bought the bag, or 0, and the days that were claimed, starting with 1. */
const bag = keptFor(NAME, () => ({ bought: 0, claimed: [] as number[] }));

sellGoods((id) =>
  id === HOLIDAY_BAG
    ? {
        items: [],
        kind: ChargeKind.HolidayBag,
        limit: { times: 1, each: NAME },
        paid(buyer) {
          bag(buyer).bought = buyer.clock.now();
        },
      }
    : undefined,
);

/** Which day of the bag it is: 1 on the day of the purchase. */
function dayOf(player: Someone): number {
  const { bought } = bag(player);
  return bought > 0 ? daysBetween(bought, player.clock.now()) + 1 : 0;
}

waitsIn(NAME, (player) => stepsOf(NAME).some(({ Value }) => Value <= dayOf(player) && !bag(player).claimed.includes(Value)));
// Players who have bought it late are mailed the remaining days when the activity ends.
mailsLeftovers(NAME, (player) => {
  const mine = bag(player);
  const left = mine.bought > 0 ? stepsOf(NAME).filter(({ Value }) => !mine.claimed.includes(Value)) : [];
  mine.claimed.push(...left.map(({ Value }) => Value));
  return left.flatMap(({ Award }): Gift[] => Award);
});

/** A bag that is bought once, and opened on each of seven days. */
export default {
  messages: {
    HolidayGiftBagInfoResp(player) {
      const mine = bag(player);
      const today = dayOf(player);
      return {
        BuyState: Number(mine.bought > 0),
        GotState: stepsOf(NAME).map(({ Value: ID }) => ({
          ID,
          State: claimState(mine.claimed.includes(ID), ID <= today),
        })),
      };
    },
    HolidayGiftBagAwardReq(player, { ID = 0 }) {
      const day = stepsOf(NAME).find(({ Value }) => Value === ID);
      if (!day || !calendarOf(player.clock).current(NAME)) return { ResCode: 'unknown' };
      const mine = bag(player);
      if (mine.bought === 0) return { ResCode: 'unpaid' };
      const refused = tryClaim(mine.claimed, ID, ID <= dayOf(player));
      if (refused) return { ResCode: refused };
      return { ResCode: 'done', CfgAward: give(player, day.Award) };
    },
  },
} satisfies Feature;
