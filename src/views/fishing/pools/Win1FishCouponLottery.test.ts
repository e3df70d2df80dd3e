/*
 * Drives the coupon pool's window against a scripted server and a clock that the test moves by
 * hand. A fresh scene opens the window on a sample pool before each test; the tests then tap texts
 * and look at the texts on the screen, the requests sent and the coupons booked.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1FishCouponLottery, { answers, sample } from '../../../../resources/Win1/Win1FishCouponLottery';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1FishCouponLottery': Win1FishCouponLottery });
});
beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  clock = ManualClock.install();
  PlayerRecord.replace({ Score: 0, Lottery: 1500, PropInfo: [], CrabProp: [] });
  enterScene();
  // The pool has 7200 points. They reach the third of six stages. The fourth needs 15000.
  sample();
  server = playServer({ ...answers, PoolAwardReq: () => ({ AwardID: 8, Award: { Info: [{ ID: 2, Counts: 2000 }] }, AwardPool: 1200 }) });
  Mgr.showWin1('Win1FishCouponLottery');
  clock.play(0.8);
  // Opening the window already sends requests such as GiftInfo. Taking them here leaves the tests
  // with only what their own taps send.
  server.take();
});
afterEach(() => {
  clock.play(9);
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

const seen = () => textsOf(Mgr.getWin1());

// The window opens at stage index 2. The first name has index 4 and is not yet reached, the second
// has index 1 and is already passed, so each brings a different note.
test.each([
  ['game_373', 'game_1570'],
  ['game_370', 'game_1569'],
])('at the stage %s nothing can be drawn: %s', (stageName, note) => {
  expect(seen()).toContain('game_1567');
  tapText(stageName, clock);
  expect(seen()).toContain(note);
  expect(seen()).not.toContain('game_1567');
});

test('before the last stage the window asks first; drawn coupons are booked at once, and the window closes when they have been shown', async () => {
  tapText('game_1567', clock);
  await arrival();
  clock.play(0.5);
  expect(server.take()).toEqual([]);
  tapText('game_1357', clock);
  clock.play(0.5);
  expect(server.take()[0]).toEqual(['PoolAwardReq', { ID: 2 }]);
  expect([PlayerRecord.Lottery(), Mgr.getWin3()]).toEqual([3500, null]);
  // Time passes in small portions because play() awaits several promises in turn, and each has to
  // settle before the next timers can start.
  for (let i = 0; i < 4; i++) {
    clock.play(1);
    await arrival();
  }
  expect(textsOf(Mgr.getWin3())).toContain('2K');
  Mgr.closeWin3();
  clock.play(1);
  await arrival();
  expect(Mgr.getWin1()).toBeNull();
});
