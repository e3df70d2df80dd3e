import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { girlsRooms, isAmong } from '#rules/rooms';
import { award, spend } from '../../accounts/award';
import { keptToday } from '../../accounts/keptToday';
import { addDays, midnight } from '../../days';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { buyRight, dayRights, isSpare } from '../../room/seats/rights';
import { tablesOf } from '../../room/Tables';

type Ware = readonly [item: number, count: number, diamonds: number, daily: number];

/** What can be bought for diamonds in the second and third rooms: items that are cheaper than usual, and rights that last for the day. */
const shops = {
  Cpl: [
    [ItemId.Lock, 10, 15, 5],
    [ItemId.Freeze, 10, 30, 5],
    [ItemId.Rage, 5, 20, 5],
    [ItemId.Lamp, 2, 15, 5],
  ],
  Longnv: [
    [ItemId.FreeLock, 1, 60, 1],
    [ItemId.FreeRage, 1, 100, 1],
    [ItemId.Blessing, 1, 50, 1],
    [ItemId.GreatBlessing, 1, 90, 1],
    [ItemId.Horn, 1, 40, 3],
  ],
} as const satisfies Record<string, readonly Ware[]>;
type Shop = keyof typeof shops;

/** How often each ware was bought today, by its item. */
const sales = keptToday('barter', (): Record<Shop, Record<number, number>> => ({ Cpl: {}, Longnv: {} }));

/** Sells items for diamonds in fishing rooms, each a few times a day. */
export default {
  /** Tells players who sit at a table at midnight that their rights for the day have ended. */
  cameToday(player) {
    const { table, seat } = tablesOf(player.world).placeOf(player) ?? {};
    if (!table || !seat) return;
    table.tellCannon(seat);
    if (isAmong(girlsRooms, table.room)) player.send('GameLongnvConvertInfoResp', wares(player, 'Longnv'));
  },
  messages: {
    GameCplConvertInfoResp: (player) => wares(player, 'Cpl'),
    GameLongnvConvertInfoResp: (player) => wares(player, 'Longnv'),
    GameCplConvertReq: (player, { PropID }) => sell(player, 'Cpl', 'GameCplConvertReq', PropID),
    GameLongnvConvertReq: (player, { PropID }) => sell(player, 'Longnv', 'GameLongnvConvertReq', PropID),
  },
} satisfies Feature;

function wares(player: Player, shop: Shop) {
  return {
    DayInfo: shops[shop].map(([ID, Counts, diamonds, CfgTimes]) => ({
      CostProp: { ID: ItemId.Diamonds, Counts: diamonds },
      GetProp: awardOf(player, ID, Counts),
      CfgTimes,
      LeftTimes: leftOf(player, shop, ID, CfgTimes),
    })),
  };
}

/** How often a ware can still be bought today. Players who already have a right, for example from a pack, can't buy it again. */
function leftOf(player: Player, shop: Shop, item: number, daily: number): number {
  const place = tablesOf(player.world).placeOf(player);
  return place && isSpare(player, place.table.room, item) ? 0 : daily - (sales(player)[shop][item] ?? 0);
}

function sell(player: Player, shop: Shop, answer: 'GameCplConvertReq' | 'GameLongnvConvertReq', item?: number): void {
  const { account } = player;
  const sold = sales(player)[shop];
  const [ID = 0, Counts = 0, price = 0, daily = 0] = shops[shop].find(([ware]) => ware === item) ?? [];
  const refuse = (ResCode: OutcomeOf<typeof answer>) => player.send(answer, { ResCode });
  if (!ID) refuse('unknown');
  else if (leftOf(player, shop, ID, daily) <= 0) refuse('tooOften');
  else if (!spend(account, { ID: ItemId.Diamonds, Counts: price })) refuse('tooFew');
  else {
    sold[ID] = (sold[ID] ?? 0) + 1;
    const CfgAward = awardOf(player, ID, Counts);
    const isRight = dayRights.includes(ID);
    if (isRight) buyRight(player, ID);
    else award(account, [CfgAward]);
    const RealAward = isRight ? { ...CfgAward, Expire: endOfDay(player) } : CfgAward;
    player.send(answer, { ResCode: 'done', UserDiamond: account.profile.Diamond, CfgAward, RealAward });
  }
}

/** The midnight at which the day ends, in seconds on the server's clock. */
const endOfDay = ({ clock }: Player) => addDays(midnight(clock.now()), 1) / 1000;

/** What clients show of a ware. For rights that last for the day it is how long they last. */
const awardOf = (player: Player, ID: number, Counts: number) =>
  dayRights.includes(ID) ? { ID, Counts, Expire: Math.ceil(endOfDay(player) - player.clock.now() / 1000) } : { ID, Counts };
