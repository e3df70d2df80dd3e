import { ItemId } from '#rules/ItemId';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, type Gift, give, tellDuration } from '../../give';
import { items } from '../../room/balance/tables';

/** The bomb heads whose throws count for each shortlist, by the number of the list. */
const lists: Readonly<Record<number, ItemId>> = { 27: ItemId.BronzeBullet, 29: ItemId.SilverBullet, 31: ItemId.GoldBullet };

/**
 * The types of lists, the easier one first: how close a throw must come to the best possible one, and how much gold it brings, compared
 * with an average throw.
 */
const types = [
  { near: 0.6, gold: 0.1, item: [ItemId.Lock, 2] },
  { near: 0.92, gold: 0.4, item: [ItemId.Rage, 3] },
] as const;

/** The player's best throw of each kind today, and the claimed lists. */
const today = keptToday('bombThrows', () => ({ best: {} as Record<number, number>, claimed: [] as string[] }));

followDeeds((who, deed) => {
  if (deed.what !== 'useItem' || !deed.best) return;
  const { best } = today(who);
  best[deed.item] = Math.max(best[deed.item] ?? 0, deed.best);
});

/** Players who throw a single bomb head well enough today get on a shortlist, and can claim its reward once. */
export default {
  messages: {
    RankHappyBombInfo(player, { ID = 0, Type = 0 }) {
      const { best, claimed } = today(player);
      const { least, awards } = listOf(ID, Type);
      return {
        ID,
        LimitScore: least,
        Score: best[lists[ID] ?? 0] ?? 0,
        Award: tellDuration(awards),
        IsGot: claimed.includes(`${ID} ${Type}`),
      };
    },
    RankHappyBombAward(player, { ID = 0, Type = 0 }) {
      const { best, claimed } = today(player);
      const { least, awards } = listOf(ID, Type);
      claimOnce(claimed, `${ID} ${Type}`, least > 0 && (best[lists[ID] ?? 0] ?? 0) >= least);
      return { Award: give(player, awards) };
    },
  },
} satisfies Feature;

function listOf(id: number, type: number): { least: number; awards: Gift[] } {
  const { coins } = items.find(({ item }) => item === lists[id]) ?? {};
  const rule = types[type];
  if (!coins || !rule) return { least: 0, awards: [] };
  const [low, high] = coins;
  return { least: Math.round(low + (high - low) * rule.near), awards: [[ItemId.Gold, ((low + high) / 2) * rule.gold], [...rule.item]] };
}
