import { type ActivityName, activityRow } from '#rules/activities';
import { themeAt } from './season/themes';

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

/** The key of its name when it begins at that time, in seconds: some are called after the season. */
export function titleOf(name: ActivityName, start: number): string {
  const { id, named } = activityRow(name);
  return festivals[name] ?? (named ? `${themeAt(start * 1000)[named]}` : `activity_${id}`);
}
