import type { Account } from '../../accounts/Account';
import { holds } from '../../accounts/bag';
import { table } from '../../tables';

/** Cannons that come with the VIP levels are numbered by them. */
const VIP_CANNONS = 12;
/** A cannon's number stands before that of a wing. */
const PACK = 100_000;
/** From here on a number alone is a wing. */
const WINGS = 10_300;

/** Whether the player may use that cannon and wing, packed as in the messages. */
export function mayUse(account: Account, packed: number, now: number): boolean {
  const isWing = packed >= WINGS && packed < PACK;
  const cannon = packed >= PACK ? Math.floor(packed / PACK) : isWing ? 0 : packed;
  const wing = packed >= PACK ? packed % PACK : isWing ? packed : 0;
  const has = (item: number, type: 0 | 1) =>
    table('CfgCannonAndWing').some(({ ItemId, CannonType }) => ItemId === item && CannonType === type) && holds(account, item, now);
  const hasCannon = cannon <= VIP_CANNONS ? cannon >= 0 && cannon <= account.profile.VipLevel : has(cannon, 0);
  return hasCannon && (wing === 0 || has(wing, 1));
}
