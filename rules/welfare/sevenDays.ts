import type { Tables } from '../Tables';

type Row = Tables['CfgSvnDayReward'][number];

/** The values of a player that the conditions check. */
export interface Grown {
  readonly Cannon: number;
  readonly Level: number;
  readonly TotalRecharge: number;
}

export const [comes, hasMultiple, hasLevel, hasPaid] = [1, 2, 3, 4] as const;

/** The player's progress towards a reward's condition. The first condition only needs the player to come, so it has no progress. */
export function sevenDayProgress({ type }: Row, { Cannon, Level, TotalRecharge }: Grown): number {
  return { [hasMultiple]: Cannon, [hasLevel]: Level, [hasPaid]: TotalRecharge }[type] ?? 0;
}

export const isSevenDayMet = (row: Row, who: Grown): boolean => sevenDayProgress(row, who) >= row.count;
