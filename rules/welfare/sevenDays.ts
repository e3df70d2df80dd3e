import type { Tables } from '../Tables';

type Row = Tables['CfgSvnDayReward'][number];

/** What the conditions ask of a player. */
export interface Grown {
  readonly Cannon: number;
  readonly Level: number;
  readonly TotalRecharge: number;
}

export const [comes, hasMultiple, hasLevel, hasPaid] = [1, 2, 3, 4] as const;

/** How far a player is with a reward's condition. Who has come has done all that the first one asks. */
export function sevenDayProgress({ type }: Row, { Cannon, Level, TotalRecharge }: Grown): number {
  return { [hasMultiple]: Cannon, [hasLevel]: Level, [hasPaid]: TotalRecharge }[type] ?? 0;
}

export const isSevenDayMet = (row: Row, who: Grown): boolean => sevenDayProgress(row, who) >= row.count;
