import { firstVipCannon, getCannonWing } from '#rules/cannonWing';
import type { Account } from '../../accounts/Account';
import { holds, lookOf } from '../../accounts/bag';

const TOP_VIP = 12;
/** Values of `CannonType`. */
export const [CANNON, WING] = [0, 1];

/** Whether the player may use that cannon and wing, which are packed into one number as in the messages. */
export function mayUse(account: Account, packed: number, now: number): boolean {
  const [cannon, wing] = getCannonWing(packed);
  const level = cannon >= firstVipCannon ? cannon - firstVipCannon : cannon;
  const has = (item: number, type: number) => lookOf(item)?.CannonType === type && holds(account, item, now);
  const hasCannon = level <= TOP_VIP ? level >= 0 && level <= account.profile.VipLevel : has(cannon, CANNON);
  return hasCannon && (wing === 0 || has(wing, WING));
}
