/*
 * Runs a fishing room on a manual clock and checks under which open windows the cannon goes on
 * firing by itself. Shots are recognised by the `GameFire` messages handed to the socket.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { SocketMananger } from '#network/socket/SocketMananger';
import Win1EmpressHelp from '../../../resources/Win1/Win1EmpressHelp';
import Win1SaiJi from '../../../resources/Win1/Win1SaiJi';
import { openRoom, own, prepareRooms, sitDown } from './testing/openRoom';
import type { ViewFishing } from './ViewFishing';

let room: ViewFishing;
let clock: ManualClock;

beforeAll(async () => {
  // The pictures are missing in this test.
  reportErrorsTo(() => {});
  await prepareRooms({ 'Win1/Win1EmpressHelp': Win1EmpressHelp, 'Win1/Win1SaiJi': Win1SaiJi });
});
beforeEach(async () => {
  ({ room, clock } = openRoom());
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  await pass(1);
});
afterAll(() => stage.scene?.destroy());

async function pass(seconds: number): Promise<void> {
  clock.play(seconds, 20);
  await arrival();
}

test('automatic fire pauses while the window of the season is open, but not under other windows', async () => {
  const sent = vi.spyOn(SocketMananger, 'send');
  const fires = async () => {
    // Forgets earlier messages, so that only shots from the next two seconds count.
    sent.mockClear();
    await pass(2);
    return sent.mock.calls.some(([name]) => name === 'GameFire');
  };
  room.room.cannon.doAutoShoot(true);
  const seen = [await fires()];
  for (const window of ['Win1EmpressHelp', 'Win1SaiJi'] as const) {
    Mgr.showWin1(window);
    // Plays no time and only awaits `arrival`, so that the measured seconds begin after this wait.
    await pass(0);
    seen.push(await fires());
  }
  Mgr.closeWin1();
  await pass(0.1);
  seen.push(await fires());
  // In order: no window yet, `Win1EmpressHelp`, `Win1SaiJi`, and after closing. The last value
  // proves that firing resumes without another call of `doAutoShoot`.
  expect(seen).toEqual([true, true, false, true]);
});
