import { ItemId } from '#rules/ItemId';
import { fortuneDays, luckyBags } from '#rules/moon';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import type { Someone } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import { daysBetween } from '../../days';
import type { Feature } from '../../Feature';
import { type Gift, give } from '../../give';
import { diceOf } from '../../Player';
import { table } from '../../tables';
import { waitsIn } from '../activities/redDots';
import { sellGoods } from '../shop/goods';
import { timesBought } from '../shop/limits';
import { moonOf } from './record';

const daily = { times: 3, each: 'day' } as const;
/** Which part of its greatest contents a lucky bag has at least. Great sums are rare. */
const LEAST = 0.15;

/** The day of the festival, counted from 1. */
function dayOf({ clock }: Someone): number {
  const { start = 0 } = calendarOf(clock).latest('moon') ?? {};
  return Math.min(fortuneDays.length, daysBetween(start * 1000, clock.now()) + 1);
}

sellGoods((id, buyer) => {
  const row = table('CfgPreferential').find((offer) => offer.id === id && offer.type === OfferFamily.Fortune);
  if (!row) return undefined;
  const isSold = fortuneDays.slice(0, dayOf(buyer)).some((goods) => (goods as readonly number[]).includes(id));
  return {
    items: prizeOf(row),
    kind: OfferFamily.Fortune,
    isOfRooms: true,
    limit: daily,
    isClosed: !isSold || !calendarOf(buyer.clock).isOpen('moon'),
    paid(who) {
      moonOf(who).energy += row.pay_money / 10;
    },
  };
});

waitsIn('moon', (player) => moonOf(player).energy >= luckyBags[0].energy);

/** The fortune of the full moon: each day other packs are sold. They bring energy, which fills lucky bags. */
export default {
  messages: {
    CSGetOpenDay: (player) => ({ Day: dayOf(player) }),
    CSGetZhongQiuYingFu: (player, { Id = 1 }) => ({
      GiftInfo: (fortuneDays[Id - 1] ?? []).map((GiftId) => ({
        GiftId,
        BuyTimes: timesBought(player, GiftId, daily),
        LimitTimes: daily.times,
      })),
      MyEnergy: moonOf(player).energy,
    }),
    CSOpenEnergyGift: (player) => ({ Award: give(player, openBag(player)) }),
  },
} satisfies Feature;

/** Opens the greatest lucky bag that the player's energy fills, and returns its contents. They are empty if there is none. */
function openBag(who: Someone): Gift[] {
  const mine = moonOf(who);
  const best = luckyBags.findLast(({ energy }) => mine.energy >= energy);
  if (!best) return [];
  mine.energy -= best.energy;
  const part = LEAST + (1 - LEAST) * diceOf(who.account).random() ** 4;
  return [
    [ItemId.Gold, Math.round((best.gold * part) / 10_000) * 10_000],
    [ItemId.CeremonyExperience, Math.round(best.experience * part)],
  ];
}

/** Opens all lucky bags that the player has left, and returns their contents. */
export function takeBags(who: Someone): Gift[] {
  const bags: Gift[] = [];
  for (let bag = openBag(who); bag.length > 0; bag = openBag(who)) bags.push(...bag);
  return bags;
}
