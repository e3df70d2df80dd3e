import { GreatFish } from '../GreatFish';
import type { DefineRow } from '../Tables';

/** What bets are about. */
export const [toadBet, duelBet] = [1, 2];

/** The least VIP level of those who can bet. */
export const betVip = 2;

/** The stakes of a game, and how much a player can stake in one round. */
export function readBets(defines: readonly DefineRow[], game: 'Five_Color_Fish' | 'Boss_Rush_Fish'): { most: number; stakes: number[] } {
  const row = (name: string) => defines.find(({ Variable }) => Variable === name);
  const stakes = (row(`${game}2`)?.Value5 ?? []) as [string, number][];
  return { most: Number(row(`${game}1`)?.Value1 ?? 0), stakes: stakes.map(([, coins]) => coins) };
}

/** The kinds of the fish that fight, by their numbers, from 1. */
export const duelists = [
  GreatFish.Hippocampus,
  GreatFish.StormLion,
  GreatFish.FallenAngel,
  GreatFish.MutantKun,
  GreatFish.DragonGirl,
  GreatFish.GoldenPig,
  GreatFish.DragonKing,
] as const;
