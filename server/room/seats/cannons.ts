import { getCannonWing } from '#rules/cannonWing';
import type { Account } from '../../accounts/Account';
import { holds, lookOf } from '../../accounts/bag';

/** The cannons that come with the VIP levels are items from this one on. With wings their bare level stands for them. */
const VIP_CANNON = 90_000;
const TOP_VIP = 12;
const [CANNON, WING] = [0, 1];

/** Whether the player may use that cannon and wing, packed as in the messages. */
export function mayUse(account: Account, packed: number, now: number): boolean {
  const [cannon, wing] = getCannonWing(packed);
  const level = cannon >= VIP_CANNON ? cannon - VIP_CANNON : cannon;
  const has = (item: number, type: number) => lookOf(item)?.CannonType === type && holds(account, item, now);
  const hasCannon = level <= TOP_VIP ? level >= 0 && level <= account.profile.VipLevel : has(cannon, CANNON);
  return hasCannon && (wing === 0 || has(wing, WING));
}
