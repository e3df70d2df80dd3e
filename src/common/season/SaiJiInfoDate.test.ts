/*
 * Checks that only a different season number drops the player's progress. addEvent must come
 * first, since it registers the observer that receives the pushed message.
 */
import { expect, test } from 'vitest';
import { playServer } from '#common/testing/server';
import { SaiJiInfoDate } from './SaiJiInfoDate';

test.each([
  ['the running season again, as at midnight, and the player keeps the pass', 3, true],
  ['a new season, for which the player has no pass yet', 4, false],
])('a server names %s', (_what, SeasonID, hasPass) => {
  SaiJiInfoDate.addEvent();
  SaiJiInfoDate.setInfo({ CurSeason: 3, CurLevel: 5, GotSuper: true, GotGls: true });
  playServer({}).push('ZhanLingNewSeasonResp', { SeasonID });
  expect(SaiJiInfoDate.isZhiZun).toBe(hasPass);
});
