import type { RequestOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { held, spend, spendAll } from '../../../accounts/award';
import { keptFor, keptToday } from '../../../accounts/keptToday';
import { calendarOf, inTurn } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { type Gift, give, refuseOwned, tellDuration } from '../../../give';
import type { Player } from '../../../Player';
import { stepsOf } from '../awards';
import { waitsIn } from '../redDots';

interface Ware {
  readonly good: Gift;
  readonly price: number;
  readonly daily: number;
  readonly vip: number;
}

/** The cannon and the wings in the token shop. They change each time the activity comes. */
const looks = [
  [10221, 10327],
  [10238, 10308],
  [10216, 10331],
  [10222, 10310],
  [10239, 10329],
  [10224, 10311],
] as const;

/** The other goods: how many tokens they cost, how often a day they are sold, and from which VIP level on. */
const always: readonly Ware[] = [
  { good: [ItemId.GoldBullet, 1], price: 90, daily: 1, vip: 1 },
  { good: [ItemId.NuclearBomb, 1], price: 20, daily: 5, vip: 0 },
  { good: [ItemId.Diamonds, 50], price: 30, daily: 3, vip: 0 },
  { good: [ItemId.SilverBullet, 1], price: 50, daily: 2, vip: 1 },
  { good: [ItemId.Gold, 100_000], price: 15, daily: 5, vip: 0 },
  { good: [ItemId.Rage, 10], price: 12, daily: 5, vip: 0 },
  { good: [ItemId.Lock, 10], price: 5, daily: -1, vip: 0 },
];

/** Everything that the shop sells now, the best first. */
function shopOf({ clock }: Player): readonly Ware[] {
  const [cannon, wings] = inTurn(looks, clock.now());
  return [{ good: [cannon, 1], price: 500, daily: 1, vip: 0 }, { good: [wings, 1], price: 240, daily: 1, vip: 0 }, ...always];
}

const [sets, tokens] = [3027, 3028];

/** How often the player has exchanged each set, and bought each ware in the shop today. */
const traded = keptFor('collect', () => ({ sets: {} as Record<number, number> }));
const bought = keptToday('tokenShop', () => ({ goods: {} as Record<number, number> }));

waitsIn('collect', (player) =>
  stepsOf('collect').some(({ Value = 0, Item = [] }, id) => {
    const isWhole = Item.every(([item, count]) => held(player.account, item) >= count);
    return isWhole && (traded(player).sets[id] ?? 0) < Value;
  }),
);

/** Items that fall at the end of the year are exchanged in sets for tokens, and tokens for precious goods. */
export default {
  messages: {
    GetYearExhangeInfoReq(player, { ActivityID }) {
      if (ActivityID === sets) {
        return { ActivityID, infos: stepsOf('collect').map((_, ID) => ({ ID, Counts: traded(player).sets[ID] ?? 0 })) };
      }
      const shop = shopOf(player);
      return {
        ActivityID,
        infos: shop.map((_, ID) => ({ ID, Counts: bought(player).goods[ID] ?? 0 })),
        CfgData: shop.map(({ good, price, daily, vip }, ID) => ({
          ID,
          Price: price,
          DailyLimit: daily,
          NeedVip: vip,
          Award: tellDuration([good]).Info[0],
        })),
      };
    },
    ExchangeYearGiftAwardReq: (player, wish) => (wish.ActivityID === sets ? trade(player, wish) : sell(player, wish)),
  },
} satisfies Feature;

type Wish = RequestOf<'ExchangeYearGiftAwardReq'>;

/** The answer has no field for a result. If its list of awards is empty, clients know that it was refused. */
const refused = ({ ActivityID }: Wish) => ({ ActivityID, CfgAwards: { Info: [] } });

function trade(player: Player, wish: Wish) {
  const { AwardID: id = -1 } = wish;
  const { Value = 0, Item = [], Award = [] } = stepsOf('collect')[id] ?? {};
  const mine = traded(player).sets;
  const done = mine[id] ?? 0;
  const costs = Item.map(([ID, Counts]) => ({ ID, Counts }));
  if (!calendarOf(player.clock).isOpen('collect') || done >= Value || !spendAll(player.account, costs)) return refused(wish);
  mine[id] = done + 1;
  return paid(player, sets, Award, costs);
}

function sell(player: Player, wish: Wish) {
  const { AwardID: id = -1 } = wish;
  const ware = shopOf(player)[id];
  const mine = bought(player).goods;
  const done = mine[id] ?? 0;
  if (!ware || !calendarOf(player.clock).isOpen('tokenShop') || player.account.profile.VipLevel < ware.vip) return refused(wish);
  refuseOwned(player, ware.good);
  const cost = { ID: ItemId.NewYearToken, Counts: ware.price };
  if ((ware.daily >= 0 && done >= ware.daily) || !spend(player.account, cost)) return refused(wish);
  mine[id] = done + 1;
  return paid(player, tokens, [ware.good], [cost]);
}

function paid(player: Player, ActivityID: number, gifts: readonly Gift[], costs: readonly { ID: number }[]) {
  const { Info } = give(player, gifts);
  const touched = [...new Set([...costs, ...Info].map(({ ID }) => ID))];
  return { ActivityID, CfgAwards: { Info }, LeftPropCounts: touched.map((ID) => ({ ID, Counts: held(player.account, ID) })) };
}
