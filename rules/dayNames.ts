import type { TextKey } from '#cache/names';

/** The texts "day 1", "day 2" and so on, for the days of an event. */
export const dayNames = [
  'Cfgzqyf1001',
  'Cfgzqyf1002',
  'Cfgzqyf1003',
  'Cfgzqyf1004',
  'Cfgzqyf1005',
  'Cfgzqyf1006',
  'Cfgzqyf1007',
] as const satisfies readonly TextKey[];

/** The same for weeks. */
export const weekNames = [
  'game_1315',
  'game_1316',
  'game_1317',
  'game_1318',
  'game_1319',
  'game_1320',
] as const satisfies readonly TextKey[];
