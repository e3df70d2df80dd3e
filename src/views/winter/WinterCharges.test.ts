/*
 * Tests the page of recharge awards against a played server and a manual clock. Each test sets the
 * server's answers, puts the page into a scene and lets time pass so that the replies are handled.
 * The first looks at the chests and at what a tap sends, the second at the red point.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { BoxTrack } from '#common/forms/BoxTrack';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { playOn } from '#common/testing/content';
import { enterScene } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { WinterPart } from '#rules/winter';
import WinterCharges, { answers } from '../../../resources/Win1/winter/WinterCharges';

beforeAll(loadTables);
afterEach(() => stage.scene?.destroy());

test('if there are enough keys for several chests, only the next one shines, and a tap on a later one shows its contents', async () => {
  const clock = ManualClock.install();
  // The 16 keys reach the marks 1, 5 and 15, but the server gives only the first chest state 1.
  // The page has to follow these states and not count keys itself.
  const states = [1, 0, 0, 0];
  const ListInfo = states.map((GotState, i) => ({ ID: i + 1, Condition: [1, 5, 15, 40][i], GotState }));
  const server = playServer({ ...answers, SpringKeyOpenBoxInfoResp: () => ({ KeyCnts: 16, ListInfo }) });
  const page = WinterCharges.instantiate();
  enterScene().node.addChild(page);
  await playOn(clock, 1);
  // Drops the requests made while loading, so that the later take returns only what the tap has
  // sent.
  server.take();
  const boxes = page.getComponentsInChildren(BoxTrack)[0] as BoxTrack;
  boxes.onBox(undefined, '1');
  expect([boxes.boxes.slice(0, 4).map(({ shown }) => shown), boxes.preview.active, server.take()]).toEqual([
    ['ready', 'shut', 'shut', 'shut'],
    true,
    [],
  ]);
});

test.each([
  [1, 0, true],
  [0, 1, true],
  [0, 0, false],
])('the page itself lights its red point if something can be claimed (awards: %i, chests: %i): %s', async (awards, chests, waits) => {
  const clock = ManualClock.install();
  playServer({
    DoubleDanInfoReq: () => ({ RechargeGiftInfo: [{ State: awards }] }),
    SpringKeyOpenBoxInfoResp: () => ({ ListInfo: [{ ID: 1, GotState: chests }] }),
  });
  // The red point starts as the opposite of what is expected, so the test can't pass unless the
  // page sets it.
  RedPointManager.productPointInfo('hzjActive', !waits, WinterPart.charges);
  enterScene().node.addChild(WinterCharges.instantiate());
  await playOn(clock, 1);
  expect(RedPointManager.getRedState('hzjActive', WinterPart.charges)).toBe(waits);
});
