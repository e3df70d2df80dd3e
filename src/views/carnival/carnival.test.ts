/*
 * Plays the tower and the evolution page against a fake server that accepts the request but grants
 * no blessing and no evolved item. Each case taps the page's button, lets the manual clock run,
 * and checks that the page asks for its data again and plays no carnival sound.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { treasures } from '#rules/carnival';
import evolution from '../../../resources/Win1/carnival/jhType';
import tower, { answers as towered } from '../../../resources/Win1/carnival/tzType';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

const [won, nothing] = [{ ID: 0, Counts: 7 }, { Info: [] }];

test.each([
  ['the tower’s blessing', tower, 'game_1048'],
  ['an evolution', evolution, 'game_1005'],
])('%s isn’t celebrated if the server gives nothing for it', async (_what, prefab, button) => {
  const clock = ManualClock.install();
  const server = playServer({
    ...towered,
    // All treasures must be owned, or the evolution page would only show an alert and send no
    // request.
    QiXiJinHuaInfoResp: () => ({ GotBaoZangAward: [...treasures] }),
    QiXiJinHuaResp: () => ({ ResCode: 0 }),
    // The fight itself wins a prize. Only the blessing is empty, and it comes as an object without
    // items instead of being absent.
    QiXiTiaoZhanReq: () => ({ TiaoZhanRes: [{ RealAward: won }], CiFuRes: { CfgAward: nothing, RealAward: nothing } }),
  });
  const sound = vi.spyOn(AudioManager, 'sound');
  enterScene().node.addChild(prefab.instantiate());
  await playOn(clock, 1);
  server.take();
  tapText(button, clock);
  // The tower's light needs 2 seconds and a single prize 0.4 more, so 3 seconds reach the
  // celebration.
  await playOn(clock, 3);
  Mgr.closeWin3();
  await playOn(clock, 1);
  // The page has requested its data again, so the player can go on.
  expect(server.take()).toHaveLength(2);
  expect(sound.mock.calls.filter(([path]) => path.includes('jianianhua'))).toEqual([]);
});
