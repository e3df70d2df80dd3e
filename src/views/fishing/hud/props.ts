import type { RunningItem } from '../room/parts';

/** An item of the bar. */
export interface Prop {
  item: number;
  /** What runs while it works. */
  state: RunningItem;
  /** From the bar's middle; in contests it stands elsewhere or not at all. */
  x: number;
  matchX: number | null;
  /** The least multiple that the player must have unlocked, and the VIP level for buying one. */
  cannon: number;
  vip: number;
  /** Tracking point. */
  point: number;
  /** Said when it runs already. */
  running: string;
  sound?: string;
}

export const props: readonly Prop[] = [
  { item: 10001, state: 'lock', x: -120, matchX: -60, cannon: 0, vip: 0, point: 102, running: 'tip_92', sound: 'effect/skill_suoding' },
  { item: 10003, state: 'freeze', x: -40, matchX: null, cannon: 0, vip: 0, point: 103, running: 'tip_166' },
  { item: 10000, state: 'double', x: 40, matchX: 40, cannon: 300, vip: 1, point: 105, running: 'tip_164' },
  { item: 10006, state: 'split', x: 120, matchX: null, cannon: 400, vip: 2, point: 104, running: 'tip_165' },
];
