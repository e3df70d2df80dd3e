import { type ActivityName, activityRow } from '#rules/activities';
import { themeAt } from './season/themes';

/** The key of its name when it begins at that time, in seconds: some are called after the season. */
export function titleOf(name: ActivityName, start: number): string {
  const { title, named } = activityRow(name);
  return named ? `${themeAt(start * 1000)[named]}` : title;
}
