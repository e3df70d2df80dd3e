import { YEAR_CUT } from '#rules/activityPacks';
import { DOLL_PACKS, REBATE_PACKS } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { isGoldDoubled, mallPrize } from '#rules/mall';
import { CEREMONY, FORTUNE_PACKS, POOL_PACKS, TIER_PACKS } from '#rules/moon';
import { NEWCOMERS_PACKS, newcomersDays } from '#rules/newcomers';
import { prizeOf } from '#rules/offerPrize';
import { HAMMER } from '#rules/piggyBank';
import { SEASON_GOODS } from '#rules/season';
import type { OfferRow } from '#rules/Tables';
import { VOYAGE_TRACK } from '#rules/voyage';
import { TORTOISE_PACKS } from '#rules/worldBosses';
import type { Someone } from '../../accounts/Account';
import { isWorthOpening, ownHammer, savings } from '../../accounts/piggyBank';
import { purchases } from '../../accounts/purchases';
import { registrationDay } from '../../accounts/registrationDay';
import { table } from '../../tables';
import { firesFor } from '../vip/cards';
import { isVipPackDue, VIP_PACKS } from '../vip/vipPacks';
import { familyOf, often } from './families';
import { sellGoods } from './goods';

const [step, firstCharge] = [1, 28];
/** Of the mall: gold is 1. */
const diamonds = 2;
const firstCannon = 100;

const sellsItself: readonly number[] = [
  SEASON_GOODS,
  VOYAGE_TRACK,
  CEREMONY,
  DOLL_PACKS,
  FORTUNE_PACKS,
  POOL_PACKS,
  REBATE_PACKS,
  TIER_PACKS,
  TORTOISE_PACKS,
  YEAR_CUT,
];

/** Cannons that packs only lend, and for how many seconds. */
const lent: Readonly<Record<number, number>> = { 10210: 7 * 86_400 };

/** The mall's gold and diamonds. */
sellGoods((id, buyer) => {
  const pack = table('CfgShopInfo').find((row) => row.ID === id);
  if (!pack || pack.Type > diamonds) return undefined;
  const { item, count } = mallPrize(pack, isGoldDoubled(purchases(buyer).FirstRecharge));
  return { items: [[item, count]], kind: pack.Type, limit: often };
});

/** The packs of all families but those that their features sell themselves. */
sellGoods((id, buyer) => {
  const offer = table('CfgPreferential').find((row) => row.id === id && !sellsItself.includes(row.type));
  if (!offer || (offer.type === HAMMER && offer !== ownHammer(buyer.account))) return undefined;
  return { ...familyOf(offer.type), items: insideOf(offer, buyer), cannon: cannonBy(offer), isClosed: isClosed(offer, buyer) };
});

function insideOf(offer: OfferRow, { account }: Someone) {
  if (offer.type === HAMMER) return [[ItemId.Gold, Math.floor(savings(account).gold)]] as const;
  const stones = offer.add_prize_qh > 0 ? [[ItemId.Stone, offer.add_prize_qh] as const] : [];
  const seconds = (item: number) => (item === ItemId.AutoFireCard ? firesFor(offer.id) : lent[item]);
  return [...prizeOf(offer).map(([item, count]) => [item, count, seconds(item)] as const), ...stones];
}

function isClosed({ id, type }: OfferRow, buyer: Someone): boolean {
  if (type === NEWCOMERS_PACKS) return registrationDay(buyer.account, buyer.clock.now()) > newcomersDays;
  return (type === HAMMER && !isWorthOpening(buyer.account)) || (type === VIP_PACKS && !isVipPackDue(buyer, id));
}

/** The multiple that comes with the first charge, or with a step of the ladder. */
function cannonBy({ type, gift_desc3 }: OfferRow): number {
  return type === firstCharge ? firstCannon : type === step ? Number(gift_desc3) : 0;
}
