import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../accounts/Account';
import type { Award } from '../accounts/award';
import { bag } from '../accounts/bag';
import { monday } from '../days';

/** What fish of the octopus' sea carry, in the order of their numbers. */
export const suits: readonly number[] = [ItemId.Spades, ItemId.Hearts, ItemId.Clubs, ItemId.DiamondSuit, ItemId.CrownSuit];
/** A player can keep so many of each. */
export const MOST_OF_A_SUIT = 10;

const cleared = kept('suits', () => ({ week: 0 }));

/** To be called when a player comes: what is left of last week's is gone. */
export function clearOldSuits(player: Someone): void {
  const week = monday(player.clock.now());
  if (cleared(player).week === week) return;
  cleared(player).week = week;
  const { items } = bag(player.account);
  for (const suit of suits) delete items[suit];
}

/** As many of these as the player has room for. Whoever sat here when the week turned loses nothing of what has come since. */
export function fitting(player: Someone, awards: readonly Award[]): Award[] {
  const { items } = bag(player.account);
  if (awards.some(({ ID }) => suits.includes(ID))) cleared(player).week = monday(player.clock.now());
  return awards
    .map((one) => (suits.includes(one.ID) ? { ...one, Counts: Math.min(one.Counts, MOST_OF_A_SUIT - (items[one.ID] ?? 0)) } : one))
    .filter(({ Counts }) => Counts > 0);
}
