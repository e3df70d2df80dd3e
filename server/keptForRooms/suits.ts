import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../accounts/Account';
import type { Award } from '../accounts/award';
import { bag } from '../accounts/bag';
import { monday } from '../days';

/** The suits that fish in the octopus's sea carry, in the order of their numbers. */
export const suits: readonly number[] = [ItemId.Spades, ItemId.Hearts, ItemId.Clubs, ItemId.DiamondSuit, ItemId.CrownSuit];
/** The most that a player can keep of each suit. */
export const MOST_OF_A_SUIT = 10;

const cleared = kept('suits', () => ({ week: 0 }));

/** To be called when a player logs in. Removes the suits that are left from last week. */
export function clearOldSuits(player: Someone): void {
  const week = monday(player.clock.now());
  if (cleared(player).week === week) return;
  cleared(player).week = week;
  const { items } = bag(player.account);
  for (const suit of suits) delete items[suit];
}

/**
 * Leaves out the suits for which the player has no room. Suits that come after Monday's midnight count for the new week, even if the player
 * has been at the table since before.
 */
export function fitting(player: Someone, awards: readonly Award[]): Award[] {
  const { items } = bag(player.account);
  if (awards.some(({ ID }) => suits.includes(ID))) cleared(player).week = monday(player.clock.now());
  return awards
    .map((one) => (suits.includes(one.ID) ? { ...one, Counts: Math.min(one.Counts, MOST_OF_A_SUIT - (items[one.ID] ?? 0)) } : one))
    .filter(({ Counts }) => Counts > 0);
}
