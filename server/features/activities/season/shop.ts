import { ItemId } from '#rules/ItemId';
import { held, spend } from '../../../accounts/award';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { payOut, refuseOwned } from '../../../give';
import type { Player } from '../../../Player';
import { stepsOf } from '../awards';
import { mailsLeftovers, takeAway } from '../leftovers';
import { ownActivity } from '../owners';
import { seasonGoods } from './themes';

const NAME = 'seasonShop';

/** How often the player has taken each of the goods, by their numbers. */
const taken = keptFor(NAME, () => ({ goods: {} as Record<number, number> }));

ownActivity(NAME, {
  // On the day after the event nobody can earn tokens any more. Players who have none left don't need the page.
  isDone: ({ account, clock }) => !calendarOf(clock).isOpen(NAME) && held(account, ItemId.EventTokens) === 0,
});

// These tokens are worthless afterwards, because the next season has another currency.
mailsLeftovers(NAME, (who, world) => takeAway(who, world, [ItemId.EventTokens]));

/** A shop in which players pay with the season's currency. */
export default {
  messages: {
    SummerExchangeInfoResp: (player) => ({
      LeftProp: { Info: [{ ID: ItemId.EventTokens, Counts: held(player.account, ItemId.EventTokens) }] },
      ExchangeInfos: stepsOf(NAME).map(({ Id = 0 }) => ({ ExchangeID: Id, Count: taken(player).goods[Id] ?? 0 })),
    }),
    SummerExchangeReq: (player, { ExchangeID }) => exchange(player, ExchangeID),
  },
} satisfies Feature;

/** The answer has no field for a result. If its lists of awards are empty, clients know that it was refused. */
function exchange(player: Player, id = 0) {
  const { account, clock } = player;
  const { goods } = taken(player);
  const { Value = 0, Item = [], Award = [], NeedVip = 0, NeedCannon = 0 } = stepsOf(NAME).find(({ Id }) => Id === id) ?? {};
  const [[ID, Counts] = [ItemId.EventTokens, 0]] = Item;
  const isSold = calendarOf(clock).current(NAME) && seasonGoods(clock).includes(id) && (goods[id] ?? 0) < Value;
  const mayHave = account.profile.VipLevel >= NeedVip && account.profile.Cannon >= NeedCannon;
  for (const gift of Award) refuseOwned(player, gift);
  if (!isSold || !mayHave || !spend(account, { ID, Counts })) return payOut(player, []);
  goods[id] = (goods[id] ?? 0) + 1;
  return payOut(player, Award);
}
