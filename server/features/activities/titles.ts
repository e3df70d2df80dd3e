import { type ActivityName, activityRow } from '#rules/activities';
import type { TextKey } from '../../../.cache/names';
import { themeAt } from './season/themes';

/** Its name when it begins at that time, in seconds: some are called after the season. */
export function titleOf(name: ActivityName, start: number): TextKey {
  const { title, named } = activityRow(name);
  return named ? themeAt(start * 1000)[named] : title;
}
