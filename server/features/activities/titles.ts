import { type ActivityName, activityRow } from '../../../src/data/activities';

/** What festivals are called, which have no page in the activity centre. */
export const festivals: { readonly [Name in ActivityName]?: string } = {
  eggs: 'winter_title',
  taming: 'game_1328',
  qilin: 'side_qilin',
  moon: 'side_moon',
  love: 'game_983',
  carnival: 'side_carnival',
  voyage: 'side_voyage',
  season: 'side_season',
};

/** The key of its name. */
export const titleOf = (name: ActivityName): string => festivals[name] ?? `activity_${activityRow(name).id}`;
