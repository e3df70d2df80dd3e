import type { TextKey } from '#cache/names';
import { GreatFish } from '../GreatFish';
import type { Rooms } from '../rooms';
import type { DefineRow } from '../Tables';

/** The two kinds of bets: to which of five elements the toad belongs, and who wins a duel. */
export const [toadBet, duelBet] = [1, 2];

/** The lowest VIP level that may bet, and the rooms with bets. */
export const betVip = 2;
export const betRooms: Rooms = [['by', 2, 3, 4]];

interface BetRules {
  /** The key of the text that says how much can be bet. */
  readonly words: string;
  /** How much a player can stake in one round. */
  readonly most: number;
  /** The stakes from which players choose. */
  readonly stakes: readonly number[];
}

export function readBets(defines: readonly DefineRow[], kind: number): BetRules {
  const name = kind === duelBet ? 'Boss_Rush_Fish' : 'Five_Color_Fish';
  const row = (part: number) => defines.find(({ Variable }) => Variable === `${name}${part}`);
  const stakes = (row(2)?.Value5 ?? []) as [string, number][];
  return { words: row(1)?.Desc ?? '', most: Number(row(1)?.Value1 ?? 0), stakes: stakes.map(([, coins]) => coins) };
}

/** The kinds of fish that fight in the duel. Messages number them from 1. */
export const duelists = [
  GreatFish.Hippocampus,
  GreatFish.StormLion,
  GreatFish.FallenAngel,
  GreatFish.MutantKun,
  GreatFish.DragonGirl,
  GreatFish.GoldenPig,
  GreatFish.DragonKing,
] as const;

/** The toad's elements, which messages number from 1: the name of each, and how many times the stake it pays. */
export const elements = [
  { name: 'CfgConfig100801', pays: 'CfgConfig100802' },
  { name: 'CfgConfig100803', pays: 'CfgConfig100804' },
  { name: 'CfgConfig100805', pays: 'CfgConfig100806' },
  { name: 'CfgConfig100807', pays: 'CfgConfig100808' },
  { name: 'CfgConfig100809', pays: 'CfgConfig100810' },
] as const satisfies readonly { name: TextKey; pays: TextKey }[];

/** The four stakes, as texts on the buttons. */
export const toadStakes = [
  'CfgConfig100901',
  'CfgConfig100902',
  'CfgConfig100903',
  'CfgConfig100904',
] as const satisfies readonly TextKey[];
export const duelStakes = [
  'CfgConfig101101',
  'CfgConfig101102',
  'CfgConfig101103',
  'CfgConfig101104',
] as const satisfies readonly TextKey[];
