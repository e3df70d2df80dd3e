import type { Tables } from '../Tables';

type Row = Tables['CfgOntimeReward'][number];

/** The hours in which the reward can be claimed. */
const slots = [
  [12, 14],
  [18, 20],
] as const;

export function isOnTime(moment: number): boolean {
  const hour = new Date(moment).getHours();
  return slots.some(([from, to]) => from <= hour && hour < to);
}

/** The row that applies to a cannon multiple, and the next better one. */
export function onTimeRows(rows: readonly Row[], multiple: number): { own?: Row | undefined; next?: Row | undefined } {
  const own = rows.findLast((row) => row.Multiple <= multiple);
  return { own: own ?? rows[0], next: rows.find((row) => row.Multiple > multiple) };
}

/** The gold in a row for a VIP level. */
export const onTimeGold = (row: Row | undefined, vip: number): number => row?.[`Vip${Math.min(vip, 15)}` as 'Vip0'] ?? 0;
