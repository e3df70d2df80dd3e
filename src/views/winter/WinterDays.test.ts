/*
 * Tests the login rewards inside the real festival window, from the taps of a player to the
 * requests that reach the server. It needs the window, its page and the tips window loaded
 * beforehand.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1ActivityDE, { answers } from '../../../resources/Win1/Win1ActivityDE';
import WinterDays, { answers as days } from '../../../resources/Win1/winter/WinterDays';
import Win3Tips from '../../../resources/Win4/Win3Tips';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1ActivityDE': Win1ActivityDE, 'Win1/winter/WinterDays': WinterDays, 'Win4/Win3Tips': Win3Tips });
});
afterEach(() => stage.scene?.destroy());

test("today's award comes first and is claimed with its button, and a tap on another one explains it", async () => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({ ...answers, ...days, DoubleDanGetAwardReq: () => ({ ResCode: 1 }) });
  Mgr.showWin1('Win1ActivityDE');
  await playOn(clock, 2);
  // Forgets the requests made on opening, so that the next take begins with the claim.
  server.take();
  tapText('art_13', clock);
  await playOn(clock, 2);
  // The claim button lies over today's award, so the tap must send a claim and open no tip.
  expect([server.take()[0]?.[0], Mgr.getWin4()]).toEqual(['DoubleDanGetAwardReq', null]);
  tapText('200K', clock);
  await playOn(clock, 2);
  // An award of another day has no such button. Its tap sends nothing and opens the tip.
  expect([server.take(), Mgr.getWin4()?.name]).toEqual([[], 'Win3Tips']);
});
