import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import { table } from '../../tables';

/** By how many per cent these items raise the harm that a player does to the black tortoise. */
const bonuses: Readonly<Record<number, number>> = { [ItemId.ShellBreaker1]: 10, [ItemId.ShellBreaker2]: 20 };

const today = keptToday('tortoisePacks', () => ({ goods: [] as number[], rights: [] as number[] }));

followDeeds((buyer, deed) => {
  const pack = deed.what === 'buy' && table('CfgPreferential').find(({ id, type }) => type === OfferFamily.Tortoise && id === deed.goods);
  if (!pack) return;
  const { goods, rights } = today(buyer);
  // Buying a pack again has no further effect.
  if (goods.includes(pack.id)) return;
  goods.push(pack.id);
  rights.push(...pack.prize.map(([item]) => item));
});

/** The packs that the player has bought today. */
export const tortoisePacks = (player: Someone): readonly number[] => today(player).goods;

/** Whether the player has bought a pack with that item today. */
export const hasTortoiseRight = (player: Someone, item: number): boolean => today(player).rights.includes(item);

export const tortoiseBonus = (player: Someone): number => today(player).rights.reduce((sum, item) => sum + (bonuses[item] ?? 0), 0);
