import { OfferFamily } from '#rules/OfferFamily';
import type { Someone } from '../../accounts/Account';
import { table } from '../../tables';
import { boughtOf } from '../shop/families';

/** The packs for VIP players. They are sold one after the other, each to players who have reached its VIP level. */
export const vipPacks = () => table('CfgPreferential').filter(({ type }) => type === OfferFamily.Vip);

/** The next pack that the player can buy. */
export function nextVipPack(player: Someone) {
  const bought = boughtOf(player, OfferFamily.Vip);
  return vipPacks().find(({ id }) => !bought.includes(id));
}

export function isVipPackDue(player: Someone, goods: number): boolean {
  const next = nextVipPack(player);
  return next?.id === goods && player.account.profile.VipLevel >= Number(next.gift_sel);
}
