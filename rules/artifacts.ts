import type { TextKey } from '#cache/names';
import type { Tables } from './Tables';

/** What artifacts can raise, by the keys of the texts about it. */
export const raisedBy = {
  charge: 'CfgSq1001',
  wheel: 'CfgSq1002',
  dice: 'CfgSq1003',
  signIn: 'CfgSq1004',
  card: 'CfgSq1005',
  relief: 'CfgSq1006',
  /** A number of coins for the first login of each day. All others are percentages. */
  day: 'CfgSq1007',
} as const satisfies Record<string, TextKey>;
export type Raised = keyof typeof raisedBy;

/** The lucky money draws that artifacts raise, by their types: dice and wheels. */
export const luckyDraws: Readonly<Partial<Record<number, Raised>>> = { 2: 'dice', 3: 'dice', 4: 'wheel', 5: 'wheel' };

const units: Readonly<Record<string, number>> = { '%': 0.01, K: 1000, M: 1_000_000 };

/** By how much artifacts of these levels raise something: a part of the usual sum, or a number of coins. It is 0 without an artifact. */
export function artifactBonus(rows: readonly Tables['CfgSq'][number][], levels: readonly number[], what: Raised): number {
  for (const { Type, Level, Description } of rows) {
    const [, value] = (levels[Type - 1] === Level && Description.find(([key]) => key === raisedBy[what])) || [];
    if (value) return Number.parseFloat(value) * (units[value.slice(-1)] ?? 1);
  }
  return 0;
}
