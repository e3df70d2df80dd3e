import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { SocketMananger } from '#network/socket/SocketMananger';
import Win1EmpressHelp from '../../../resources/Win1/Win1EmpressHelp';
import { openRoom, own, prepareRooms, sitDown } from './testing/openRoom';
import type { ViewFishing } from './ViewFishing';

let room: ViewFishing;
let clock: ManualClock;

beforeAll(async () => {
  // Pictures are missing here.
  reportErrorsTo(() => {});
  await prepareRooms({ 'Win1/Win1EmpressHelp': Win1EmpressHelp });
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

test('automatic fire rests while a window covers the sea', async () => {
  const sent = vi.spyOn(SocketMananger, 'send');
  const shots = async () => {
    sent.mockClear();
    await pass(2);
    return sent.mock.calls.filter(([name]) => name === 'GameFire').length > 0;
  };
  room.room.cannon.doAutoShoot(true);
  const seen = [await shots()];
  Mgr.showWin1('Win1EmpressHelp');
  await pass(0);
  seen.push(await shots());
  Mgr.closeWin1();
  seen.push(await shots());
  expect(seen).toEqual([true, false, true]);
});
