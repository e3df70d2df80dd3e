/*
 * Checks that the countdown in the idle warning makes the player leave, with `update` called just
 * once.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import idleCountdown from '../../../../resources/Prefabs/gameEffect/idleCountdown';
import { openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { IdleWatch } from './IdleWatch';

beforeAll(() => prepareRooms({ 'Prefabs/gameEffect/idleCountdown': idleCountdown }));

test('a player who was warned leaves when the countdown ends, however slowly the game runs', async () => {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const leaves = vi.fn();
  LNotificationCenter.addObserver({}, NotifyKey.ON_SERVER_KILL_PLAYER, leaves);
  // 240 seconds bring the warning, but `update` itself leaves only at 300, so the notification
  // must come from the countdown.
  new IdleWatch().update(240);
  clock.play(1);
  await arrival();
  clock.pass(58);
  clock.play(0.5);
  // 1 + 58 + 0.5 make 59.5 seconds, just short of the 60 seconds' notice. The next second passes
  // it.
  expect(leaves).not.toHaveBeenCalled();
  clock.play(1);
  expect(leaves).toHaveBeenCalledOnce();
});
