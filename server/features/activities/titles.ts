import type { TextKey } from '#cache/names';
import { type ActivityName, activityRow } from '#rules/activities';
import { themeAt } from './season/themes';

/** The name of an activity that begins at that time, in seconds. Some are named after the season. */
export function titleOf(name: ActivityName, start: number): TextKey {
  const { title, named } = activityRow(name);
  return named ? themeAt(start * 1000)[named] : title;
}
