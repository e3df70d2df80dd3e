import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { multipleOf, nameOfReached } from '#rules/shop/ladderSteps';
import { isGoldDoubled, mallPrize } from '#rules/shop/mall';
import type { OfferRow } from '#rules/Tables';
import type { Someone } from '../../accounts/Account';
import { registrationDay } from '../../accounts/registrationDay';
import { table } from '../../tables';
import { isWorthOpening, ownHammer, savings } from '../offers/savings';
import { firesFor } from '../vip/cards';
import { isVipPackDue } from '../vip/vipPacks';
import { familyOf, often } from './families';
import { sellGoods } from './goods';
import { purchases } from './purchases';

/** The `Type` of diamonds in the mall. That of gold is 1. */
const diamonds = 2;
const firstCannon = 100;

const sellsItself: readonly number[] = [
  OfferFamily.Season,
  OfferFamily.VoyageTrack,
  OfferFamily.Ceremony,
  OfferFamily.Dolls,
  OfferFamily.Fortune,
  OfferFamily.Mooncakes,
  OfferFamily.Rebates,
  OfferFamily.MidAutumn,
  OfferFamily.Tortoise,
  OfferFamily.YearCut,
];

/** Cannons that packs only lend, and for how many seconds. */
const lent: Readonly<Record<number, number>> = { 10210: 7 * 86_400 };

/** Sells the mall's gold and diamonds. */
sellGoods((id, buyer) => {
  const pack = table('CfgShopInfo').find((row) => row.ID === id);
  if (!pack || pack.Type > diamonds) return undefined;
  const { item, count } = mallPrize(pack, isGoldDoubled(purchases(buyer).FirstRecharge));
  return { items: [[item, count]], kind: pack.Type, limit: often };
});

/** Sells the packs of all families, except for those that are sold by their own features. */
sellGoods((id, buyer) => {
  const offer = table('CfgPreferential').find((row) => row.id === id && !sellsItself.includes(row.type));
  if (!offer || (offer.type === OfferFamily.Hammers && offer !== ownHammer(buyer.account))) return undefined;
  const name = nameOfReached(offer, buyer.account.profile.Cannon);
  const ware = { items: insideOf(offer, buyer), cannon: cannonBy(offer), isClosed: isClosed(offer, buyer) };
  return { ...familyOf(offer.type), ...ware, ...(name && { name }) };
});

function insideOf(offer: OfferRow, { account }: Someone) {
  if (offer.type === OfferFamily.Hammers) return [[ItemId.Gold, Math.floor(savings(account).gold)]] as const;
  const stones = offer.add_prize_qh > 0 ? [[ItemId.Stone, offer.add_prize_qh] as const] : [];
  const seconds = (item: number) => (item === ItemId.AutoFireCard ? firesFor(offer.id) : lent[item]);
  return [...prizeOf(offer).map(([item, count]) => [item, count, seconds(item)] as const), ...stones];
}

function isClosed({ id, type }: OfferRow, buyer: Someone): boolean {
  if (type === OfferFamily.Newcomers) return registrationDay(buyer.account, buyer.clock.now()) > newcomersDays;
  return (type === OfferFamily.Hammers && !isWorthOpening(buyer.account)) || (type === OfferFamily.Vip && !isVipPackDue(buyer, id));
}

/** The multiple that is unlocked by the first charge, or by a step of the ladder. */
function cannonBy(offer: OfferRow): number {
  return offer.type === OfferFamily.FirstCharge ? firstCannon : multipleOf(offer);
}
