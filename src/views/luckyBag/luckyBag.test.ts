/*
 * Opens fishing rooms on a clock that the tests move by hand, feeds in messages with `hear`, and
 * looks at what the room does next. One test follows the list of winners and the ability to shoot
 * through a draw; the other checks which window a purchase brings up. Both set the room's
 * parameters first, then sit down, and then give answers time to arrive.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName } from '#proto/messages';
import bar from '../../../resources/Prefabs/ModuleFishUIYuQuanFuDai';
import award from '../../../resources/Prefabs/ModuleFishUIYuQuanFuDaiAward';
import { hear, openRoom, own, prepareQuietRooms, prepareRooms, sitDown } from '../fishing/testing/openRoom';
import { ModuleFishUIYuQuanFuDaiAward } from './ModuleFishUIYuQuanFuDaiAward';

beforeAll(async () => {
  await prepareQuietRooms();
  await prepareRooms({ 'Prefabs/ModuleFishUIYuQuanFuDai': bar, 'Prefabs/ModuleFishUIYuQuanFuDaiAward': award });
});
afterAll(() => stage.scene?.destroy());

test('a draw names all winners, blocks shots while it is shown, and then disappears', async () => {
  const sent: MessageName[] = [];
  SocketMananger.send = (name) => void sent.push(name);
  const { room, clock } = openRoom({ GameName: 'cpl' });
  const play = async (seconds: number) => {
    // Advances in steps of half a second, so that whatever arrives after one step can take effect
    // in the next. `play(2)` makes four steps; a length between two steps is rounded up.
    for (let passed = 0; passed < seconds; passed += 0.5) {
      clock.play(0.5, 30);
      await arrival();
    }
  };
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  await play(1);
  const finger = new Finger(clock);
  const fires = async () => {
    // Emptied in place, because the replaced `send` keeps pushing to this same array. Otherwise a
    // shot from an earlier call would count for this one.
    sent.length = 0;
    finger.down({ x: 600, y: 400 });
    await play(0.5);
    finger.up();
    return sent.includes('GameFire');
  };
  expect(await fires()).toBe(true);
  const told = () => stage.scene?.getComponentsInChildren(ModuleFishUIYuQuanFuDaiAward)[0];
  hear('SCSendResult', { Result: Array.from({ length: 12 }, (_, i) => ({ UserID: i, Nick: `Nick${i}`, AwardNum: 40 - i })) });
  await play(0.5);
  // Without its skeleton the opening animation never ends by itself.
  told()?.bag.onEnd?.({} as never);
  await play(2);
  // Results of contests wait until it is over.
  expect(room.room.cannon.isHeld).toBe(true);
  // The winners are counted before `fires` moves the clock on by another half second.
  expect([told()?.node.children.filter(({ name }) => name === 'winner').length, await fires()]).toEqual([13, false]);
  await play(8);
  expect(room.room.cannon.isHeld).toBe(false);
  expect([told(), await fires()]).toEqual([undefined, true]);
});

test('players of a campaign who reach the second sea by a purchase are invited there', async () => {
  const opened = vi.fn();
  // Runs the order at once with `opened` in place of the function that shows a window, so the mock
  // records the window's name.
  vi.spyOn(Mgr, 'popUp').mockImplementation((order) => order(opened));
  const { room, clock } = openRoom({ GameName: 'cpl' }, 100);
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  await arrival();
  hear('BYTaskRewardReq', { ChairID: 0, Award: { Info: [{ ID: 2, Counts: 5 }] } });
  clock.play(8, 30);
  expect(opened.mock.calls[0]).toEqual(['Win1CrabPreview']);
});
