import type { ResponseOf } from '#proto/messages';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { packStates } from '#rules/states';
import { ConfigTables } from './ConfigTables';
import { FuncCfg } from './FuncCfg';
import { PlayerRecord } from './PlayerRecord';

type Items = readonly (readonly [id: number, count: number])[];

/** The gift of a VIP level. It is free for players who have reached that level. */
export interface LevelGift {
  readonly level: number;
  readonly awards: Items;
  readonly state: 'claim' | 'ahead' | 'done';
}

/** The gifts, sorted by level. Those that were claimed come last. */
export function levelGifts(claimed: readonly number[]): LevelGift[] {
  const gifts = ConfigTables.find('CfgVipPower').map((row): LevelGift => {
    const { vipLevel } = row;
    const awards = prizeOf(row);
    if (claimed.includes(vipLevel)) return { level: vipLevel, awards, state: 'done' };
    return { level: vipLevel, awards, state: vipLevel <= PlayerRecord.VipLevel() ? 'claim' : 'ahead' };
  });
  return gifts.toSorted((a, b) => Number(a.state === 'done') - Number(b.state === 'done'));
}

/** A pack that is sold to players of a VIP level for a short time. */
export interface FlashPack {
  readonly goods: number;
  /** The lowest VIP level that may buy it. */
  readonly level: number;
  /** The keys of its name and of its earlier price. */
  readonly title: string;
  readonly before: string;
  readonly items: Items;
  readonly state: 'sale' | 'locked' | 'bought';
}

const { locked, onSale, sold } = packStates;
/** The order in which the states are listed. */
const order: readonly number[] = [onSale, locked, sold];

/**
 * The packs, with those on sale first, and otherwise in their own order. The first pack is always on sale unless it was bought, whatever the
 * server says.
 */
export function flashPacks(info: ResponseOf<'VipGiftBagInfoResp'>['Info']): FlashPack[] {
  const states = new Map(info.map(({ GoodsID = 0, BuyState = locked }) => [GoodsID, BuyState]));
  return FuncCfg.getPaymentCfg(OfferFamily.Vip)
    .flatMap((offer) => {
      const state = states.get(offer.id);
      return state === undefined ? [] : { offer, state };
    })
    .toSorted((a, b) => order.indexOf(a.state) - order.indexOf(b.state))
    .map(({ offer, state }, i) => ({
      goods: offer.id,
      level: Number(offer.gift_sel),
      title: offer.gift_desc2,
      before: offer.gift_desc1,
      items: prizeOf(offer),
      state: state === sold ? 'bought' : state === onSale || i === 0 ? 'sale' : 'locked',
    }));
}
