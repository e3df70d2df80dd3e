import type { Account } from '../../accounts/Account';
import { channelPlayer } from './vouched';

/** For how many seconds after the account was created the campaign lasts, and the highest VIP level that takes part. */
const lasts = 7 * 24 * 3600;
const highestVip = 3;

/**
 * The campaign of a player whom a channel has sent: its begin, its end and the highest VIP level, in the form that clients expect. In these
 * days the player has a family of rooms of their own, where shots fill lucky bags and higher multiples cost less.
 */
export function campaignsOf(account: Account): [start: number, end: number, highestVip: number][] {
  const start = Math.floor(account.created / 1000);
  return channelPlayer(account).is ? [[start, start + lasts, highestVip]] : [];
}

export const isInCampaign = (account: Account, now: number): boolean =>
  campaignsOf(account).some(([, end, vip]) => now < end * 1000 && account.profile.VipLevel <= vip);
