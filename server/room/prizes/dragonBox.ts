import type { PropItemInfo } from '#cache/proto/schema';
import { type Account, kept } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { isOwned, lend } from '../../accounts/bag';
import { monday } from '../../days';
import { table } from '../../tables';
import type { Dice } from '../Dice';

/**
 * What may be in a dragon's box, the greatest prize last. `slot` is its place in the client's table, and `share` how often it comes. It is
 * a cannon or wings for so many seconds, gold, or so many bullets for that gold.
 */
const prizes: readonly { slot: number; share: number; seconds?: number; gold?: number; bullets?: number }[] = [
  { slot: 0, share: 5, seconds: 1800 },
  { slot: 6, share: 2, seconds: 86_400 },
  { slot: 3, share: 2, seconds: 86_400 },
  { slot: 1, share: 4, gold: 1_000_000 },
  { slot: 2, share: 4, gold: 10_000_000 },
  { slot: 4, share: 2, gold: 50_000_000, bullets: 50 },
  { slot: 5, share: 2, gold: 50_000_000 },
  { slot: 7, share: 1, gold: 188_000_000 },
];
/** Gold is taken out of what the dragon was worth, and can be at most this part of it. */
const PART = 0.5;

/** The best prize that a player has found this week, and when, in seconds. */
export const bestPrize = kept('dragonBox', () => ({ slot: 0, time: 0 }));

/** Orders the prizes: a greater prize has a greater number. */
export const rankOf = (place: number): number => prizes.findIndex(({ slot }) => slot === place);

/**
 * Draws what the catcher finds in the box. `cost` is how much of the dragon's worth it takes. `gold` is still to be paid, and everything
 * else has been given already.
 */
export function openBox(account: Account, score: number, now: number, dice: Dice): { cost: number; gold: number; told: PropItemInfo } {
  const row = table('CfgConfig').find(({ Variable }) => Variable === 'LongShenBaoXiang');
  const itemIn = (slot: number) => ((row?.Value5?.[slot] ?? [0]) as [number])[0];
  const found = dice.weigh(
    prizes.filter(({ slot, gold = 0 }) => gold <= score * PART && !isOwned(account, itemIn(slot))),
    ({ share }) => share,
  );
  const { slot = 0, seconds = 0, gold = 0, bullets } = found ?? {};
  const best = bestPrize(account);
  if (best.time * 1000 < monday(now) || rankOf(slot) >= rankOf(best.slot)) Object.assign(best, { slot, time: Math.floor(now / 1000) });
  if (gold && !bullets) return { cost: gold, gold, told: { ID: slot, Counts: gold } };
  const item = itemIn(slot);
  if (!bullets) return { cost: 0, gold: 0, told: { ID: slot, Counts: 1, Expire: lend(account, item, seconds, now) } };
  award(account, [{ ID: item, Counts: bullets }]);
  return { cost: gold, gold: 0, told: { ID: slot, Counts: bullets } };
}
