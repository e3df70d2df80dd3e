import { ItemId } from '#rules/ItemId';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, type Gift, give, tellDuration } from '../../give';
import { items } from '../../room/balance/tables';

/** The numbers of the shortlists, each for the throws of one kind of bomb heads. */
const lists: Readonly<Record<number, ItemId>> = { 27: ItemId.BronzeBullet, 29: ItemId.SilverBullet, 31: ItemId.GoldBullet };

/** By type, the junior list first: how near to the best possible throw one must come, and what is won, measured by an average throw. */
const types = [
  { near: 0.6, gold: 0.1, item: [ItemId.Lock, 2] },
  { near: 0.92, gold: 0.4, item: [ItemId.Rage, 3] },
] as const;

/** The best throw of each kind, and what was claimed. */
const today = keptToday('bombThrows', () => ({ best: {} as Record<number, number>, claimed: [] as string[] }));

followDeeds((who, deed) => {
  if (deed.what !== 'useItem' || !deed.best) return;
  const { best } = today(who);
  best[deed.item] = Math.max(best[deed.item] ?? 0, deed.best);
});

/** Whoever throws one bomb head well enough today gets on a shortlist, which pays once. */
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
