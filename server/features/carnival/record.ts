import { FOOD_PRICE, treasures } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../../accounts/Account';
import { award, held } from '../../accounts/award';
import { keptFor, keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { followDeeds } from '../../deeds';
import type { Gift } from '../../give';

/** A player's doll machine for the packs of one level. */
interface DollMachine {
  /** The contents of the pack, and what else is in it until that moment. */
  pack: Gift[];
  extra: Gift[];
  until: number;
  /** How often this pack was bought, and how many packs of the level were bought since its pool was last opened. */
  bought: number;
  steps: number;
}

/** What a player has done at the carnival. */
export const carnivalOf = keptFor('carnival', () => ({
  paid: 0,
  /** The floor that the player has reached in the tower. */
  floor: 0,
  energy: 0,
  /** When all free catches of dolls are available again, the machine of each level by its goods, and what was won from the pools. */
  freeAt: 0,
  machines: {} as Record<number, DollMachine>,
  wins: [] as { at: number; goods: number; ratio: number; score: number }[],
}));

/** How much was paid on a day of the carnival, and the numbers of the rewards that were claimed for it. */
export const rechargedOf = keptToday('carnivalRecharge', () => ({ sum: 0, claimed: [] as number[] }));

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || !calendarOf(player.clock).isOpen('carnival')) return;
  rechargedOf(player).sum += deed.price;
  const mine = carnivalOf(player);
  const portions = Math.floor((mine.paid + deed.price) / FOOD_PRICE) - Math.floor(mine.paid / FOOD_PRICE);
  mine.paid += deed.price;
  if (portions > 0) award(player.account, [{ ID: ItemId.LuckyFood, Counts: portions }]);
});

/** Whether the lovers' cannon has evolved. That happens only once, even if the carnival comes again. */
export const evolutionOf = kept('carnivalEvolution', () => ({ isDone: false }));

/** The treasures of the tower that the player owns, or has used for the evolution. */
export const treasuresOf = (player: Someone): number[] =>
  treasures.filter((item) => evolutionOf(player).isDone || held(player.account, item) > 0);
