import type { TextKey } from '../.cache/names';
import type { Tables } from './Tables';

/** What artifacts raise, by the keys of its texts. */
export const raisedBy = {
  charge: 'CfgSq1001',
  wheel: 'CfgSq1002',
  dice: 'CfgSq1003',
  signIn: 'CfgSq1004',
  card: 'CfgSq1005',
  relief: 'CfgSq1006',
  /** In coins, with the first login of a day. */
  day: 'CfgSq1007',
} as const satisfies Record<string, TextKey>;
export type Raised = keyof typeof raisedBy;

/** Draws of lucky money that artifacts raise, by their types: dice, and wheels. */
export const luckyDraws: Readonly<Partial<Record<number, Raised>>> = { 2: 'dice', 3: 'dice', 4: 'wheel', 5: 'wheel' };

const units: Readonly<Record<string, number>> = { '%': 0.01, K: 1000, M: 1_000_000 };

/** What artifacts of these levels add: a part of the usual sum, or coins. 0 without one. */
export function artifactBonus(rows: readonly Tables['CfgSq'][number][], levels: readonly number[], what: Raised): number {
  for (const { Type, Level, Description } of rows) {
    const [, value] = (levels[Type - 1] === Level && Description.find(([key]) => key === raisedBy[what])) || [];
    if (value) return Number.parseFloat(value) * (units[value.slice(-1)] ?? 1);
  }
  return 0;
}
