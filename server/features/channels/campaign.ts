import type { Account } from '../../accounts/Account';
import { channelPlayer } from './vouched';

/** Seconds from the first login on, and the highest VIP level that takes part. */
const lasts = 7 * 24 * 3600;
const highestVip = 3;

/**
 * When the player's campaign begins and ends, and up to which VIP level, as clients take it. Whom a channel has sent plays the first
 * days in rooms of an own family: shots fill lucky bags there, and higher multiples cost less.
 */
export function campaignsOf(account: Account): [start: number, end: number, highestVip: number][] {
  const start = Math.floor(account.created / 1000);
  return channelPlayer(account).is ? [[start, start + lasts, highestVip]] : [];
}

export const isInCampaign = (account: Account, now: number): boolean =>
  campaignsOf(account).some(([, end, vip]) => now < end * 1000 && account.profile.VipLevel <= vip);
