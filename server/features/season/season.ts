import { ItemId } from '#rules/ItemId';
import { LEVEL, PACKS, STEP, TOP } from '#rules/season';
import { seasonStates } from '#rules/states';
import { kept, type Someone } from '../../accounts/Account';
import { bag } from '../../accounts/bag';
import { type Gift, together } from '../../give';
import { table } from '../../tables';
import { metIn, payFor } from './challenges';
import { newSeason, type Season, seasonNow } from './record';

const saved = kept('season', () => ({ ...newSeason(), owed: null as { number: number; awards: Gift[] } | null }));

/**
 * The player's record of the current season. When a new season has begun, the unclaimed rewards of the last one are noted as owed.
 * Experience and points are given as items, like any award, but they are moved from the bag to this record.
 */
export function seasonOf({ account, clock }: Someone): Season {
  const mine = saved(account);
  const { start, number } = seasonNow(clock);
  if (mine.start !== start) {
    if (mine.start > 0) {
      for (const [, experience] of payFor(mine, metIn(mine))) mine.experience += experience;
      // There may still be rewards from the season before that.
      const awards = together([...(mine.owed?.awards ?? []), ...dueLevels(mine), ...duePools(mine)]);
      if (awards.length > 0) mine.owed = { number: mine.number, awards };
    }
    Object.assign(mine, newSeason(start, number));
  }
  const { items } = bag(account);
  for (const [item, part] of [
    [ItemId.SeasonExperience, 'experience'],
    [ItemId.SeasonPoints, 'points'],
  ] as const) {
    mine[part] += items[item] ?? 0;
    delete items[item];
  }
  return mine;
}

/** Returns the unclaimed rewards of the last season, and forgets them. */
export function takeOwed(player: Someone) {
  seasonOf(player);
  const mine = saved(player);
  const { owed } = mine;
  mine.owed = null;
  return owed;
}

export const levelOf = ({ experience }: Season): number => Math.min(TOP, Math.floor(experience / LEVEL));

/** The experience towards the next level. */
export const beyondLevel = (season: Season): number => (levelOf(season) < TOP ? season.experience % LEVEL : 0);

/** Experience beyond the last level can be spent in the store. */
export const storePoints = ({ experience, spent }: Season): number => Math.max(0, experience - TOP * LEVEL - spent);

export const hasPass = ({ supreme, deluxe }: Season): boolean => supreme || deluxe;

/** The rewards of all levels that the player has reached and not claimed. */
export function dueLevels(season: Season): Gift[] {
  const level = levelOf(season);
  const reached = table('CfgWarOrderreward').filter(({ Type, Lv }) => Type === season.number && Lv <= level);
  return [
    ...reached.filter(({ Lv }) => Lv > season.gotFree).flatMap(({ Award1 }) => Award1),
    ...reached.filter(({ Lv }) => hasPass(season) && Lv > season.gotPaid).flatMap(({ Award2 }) => Award2),
  ];
}

/** The two pools that packs of levels fill: one has a step for each pack, and the other one for each so many points. */
export const pools = {
  packs: { row: 'ZhanLingDaoJu', got: 'gotPacks', reached: ({ packs }: Season) => packs },
  points: { row: 'ZuanShiXiang', got: 'gotPoints', reached: ({ points }: Season) => Math.floor(points / STEP) },
} as const;
export type Pool = (typeof pools)[keyof typeof pools];

export const { ahead, claimed, claimable } = seasonStates;

export function statesOf(pool: Pool, season: Season): number[] {
  const reached = pool.reached(season);
  return Array.from({ length: PACKS }, (_, i) => (season[pool.got].includes(i + 1) ? claimed : i < reached ? claimable : ahead));
}

/** The rewards of a step, counted from 1. The table has a single one or a list. */
export function stepOf({ row }: Pool, step: number): Gift[] {
  const awards = table('CfgConfig').find(({ Variable }) => Variable === row)?.Value5?.[step - 1] as Gift | Gift[] | undefined;
  if (!awards) return [];
  return typeof awards[0] === 'number' ? [awards as Gift] : (awards as Gift[]);
}

const duePools = (season: Season): Gift[] =>
  Object.values(pools).flatMap((pool) => statesOf(pool, season).flatMap((state, i) => (state === claimable ? stepOf(pool, i + 1) : [])));
