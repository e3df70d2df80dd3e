import { ChargeKind } from '#rules/ChargeKind';
import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { languageOf } from '../../accounts/language';
import { addDays, daysBetween, midnight } from '../../days';
import type { Feature } from '../../Feature';
import { table } from '../../tables';
import { sellGoods } from './goods';
import { type Limit, timesBought } from './limits';
import { priceIn } from './priceIn';

/** Goods that are sold for less than usual. */
interface Bargain {
  /** Their row in `CfgQuickRecharge`. */
  readonly goods: number;
  readonly item: number;
  readonly count: number;
  /** The old and the new price in yuan. */
  readonly was: number;
  readonly price: number;
  readonly times: number;
}

/** Items that raise artifacts. Only this shop sells them every day. */
const stamps: readonly Bargain[] = [
  { goods: 5505, item: ItemId.FireStamp, count: 100, was: 12, price: 6, times: 5 },
  { goods: 5506, item: ItemId.ProsperityStamp, count: 100, was: 12, price: 6, times: 5 },
  { goods: 5507, item: ItemId.LuckyStarStamp, count: 100, was: 12, price: 6, times: 5 },
];

const others: readonly Bargain[] = [
  { goods: 5501, item: ItemId.Gold, count: 3_200_000, was: 12, price: 6, times: 2 },
  { goods: 5508, item: ItemId.NuclearBomb, count: 5, was: 30, price: 12, times: 1 },
  { goods: 5503, item: ItemId.Diamonds, count: 330, was: 30, price: 12, times: 2 },
  { goods: 5504, item: ItemId.Stone, count: 500, was: 50, price: 12, times: 1 },
  { goods: 5502, item: ItemId.Gold, count: 16_000_000, was: 50, price: 28, times: 1 },
  { goods: 5509, item: ItemId.BonusCard30, count: 1, was: 12, price: 6, times: 1 },
  { goods: 5511, item: ItemId.Lamp, count: 20, was: 20, price: 12, times: 2 },
  { goods: 5510, item: ItemId.TreasureChest, count: 10, was: 50, price: 28, times: 1 },
];
const othersADay = 4;
/** By how many places the choice moves on each day, so that it is never the same on two days in a row. */
const turn = 3;
/** The place of the best bargain. */
const best = 4;
const gift = { goods: 999, count: 20, was: 0, price: 0, times: 1 };

/** The goods of that day. The first ones are free. */
function goodsOfDay(now: number): Bargain[] {
  const day = daysBetween(midnight(0), midnight(now));
  const [stamp, other] = [0, 1].map((i) => stamps[(day + i) % stamps.length]) as [Bargain, Bargain];
  const rest = Array.from({ length: othersADay }, (_, i) => others[(day * turn + i) % others.length] as Bargain);
  const cheapest = rest.toSorted((a, b) => a.price / a.was - b.price / b.was);
  const [first, ...more] = cheapest as [Bargain, ...Bargain[]];
  return [{ ...gift, item: stamp.item }, stamp, ...more, other].toSpliced(best, 0, first);
}

const limitOf = ({ times }: Bargain): Limit => ({ times, each: 'day' });

sellGoods((id, { clock }) => {
  const bargain = goodsOfDay(clock.now()).find(({ goods }) => goods === id);
  return bargain && { items: [[bargain.item, bargain.count]], kind: ChargeKind.MysteriousShop, limit: limitOf(bargain) };
});

/** A shop with different bargains every day. */
export default {
  messages: {
    MysticalShopInfoResp(player) {
      const now = player.clock.now();
      return {
        Info: goodsOfDay(now).map((bargain) => ({
          GoodsID: bargain.goods,
          LeftTimes: bargain.times - timesBought(player, bargain.goods, limitOf(bargain)),
          Describe: JSON.stringify(describe(bargain, player)),
        })),
        Countdown: Math.ceil((addDays(midnight(now), 1) - now) / 1000),
      };
    },
  },
} satisfies Feature;

/**
 * What clients show of a bargain: the item, its number, by how much it is cheaper, the old price as a text, the new price, and how often it
 * is sold a day.
 */
function describe({ item, count, was, price, times }: Bargain, { account }: Someone): unknown[] {
  const before = table('CfgQuickRecharge').find(({ Pay }) => Pay === was * 10);
  const isFree = price === 0 || !before;
  return [
    item,
    `${count}`,
    isFree ? '' : `-${Math.round(100 - (100 * price) / was)}%`,
    isFree ? '' : priceIn(before, languageOf(account)),
    price,
    times,
  ];
}
