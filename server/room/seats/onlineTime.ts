import { keptToday } from '../../accounts/keptToday';
import type { Player } from '../../Player';
import { tablesOf } from '../Tables';
import { playtime } from './luck';

/**
 * The seconds that the player had spent at tables before today. They are noted when they are needed for the first time on a day; -1 until
 * then.
 */
const today = keptToday('onlineTime', () => ({ before: -1 }));

/** Seconds that the player has spent at tables today. */
export function onlineTime(player: Pick<Player, 'account' | 'clock' | 'world'>): number {
  const { account, clock, world } = player;
  const all = tablesOf(world).placeOf({ account })?.seat.playtime(clock.now()) ?? playtime(account).seconds;
  const mine = today(player);
  if (mine.before < 0) mine.before = all;
  return Math.floor(all - mine.before);
}
