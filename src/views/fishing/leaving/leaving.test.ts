/*
 * Checks how a player gets out of a room: by the device's way back, by a request that the server
 * answers late, twice or not at all, and without leaving the room's nodes in memory. The tests
 * open whole rooms and play the server's part with `hear`, while `send` is mocked. Spies on shared
 * objects can outlive a test, so some are cleared before they are used again.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { scenes } from '#common/windows/scenes';
import { GameSceneData } from '#data/room/GameSceneData';
import { host } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

for (const method of ['debug', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
// V8 offers `gc` only to contexts that are created after the flag is set, hence the new context in
// the next line.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

test('rooms that were left can be removed from memory', async () => {
  reportErrorsTo(() => {});
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  await prepareRooms();
  // Weak references, because an ordinary list would itself keep the rooms alive.
  const left: WeakRef<Node>[] = [];
  for (let i = 0; i < 8; i++) {
    const { room, clock } = openRoom();
    room.setParams({ UserID: own, ServerID: 101 });
    sitDown();
    // The fish was created five seconds ago, so it is already on its way. The `GameCrash` below
    // names the same ID, so that each room has also handled a catch before it is left.
    hear('FishOut', { Info: { ID: 1, KindID: 59, Path: 75, LifeTime: 20, CreateTime: clock.now() - 5000 } });
    clock.play(2, 60);
    hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo: [{ ID: 1, Score: 500 }] });
    clock.play(1, 60);
    left.push(new WeakRef(room.node));
    await arrival();
  }
  stage.show('end', new Node());
  await arrival();
  await arrival();
  collectGarbage();
  // The last two of the eight rooms aren't checked, as something may still refer to them. The
  // other six must be gone.
  expect(left.slice(0, -2).filter((scene) => scene.deref()).length).toBe(0);
});

test("the device's way back asks whether to leave the room, each time that it is used", async () => {
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  const held = vi.spyOn(host, 'holdBack');
  const asks = vi.spyOn(Mgr, 'showWin1').mockResolvedValue(undefined as never);
  GlobalManager.init();
  await prepareRooms();
  openRoom();
  sitDown();
  for (const times of [1, 2]) {
    host.events.emit('back');
    // The room calls `holdBack` once when it loads and again after each use, so there is one call
    // more than there are questions.
    expect([asks.mock.calls.length, held.mock.calls.length]).toEqual([times, times + 1]);
  }
  expect(asks).toHaveBeenLastCalledWith('Win1ExitGame');
});

test('if the server refuses to let the player leave, or its answer is lost, it is asked again', async () => {
  const sent = vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  // The menu counts the seconds of waiting only while the player is logged in.
  vi.spyOn(SocketMananger, 'loggedIn', 'get').mockReturnValue(true);
  const main = vi.spyOn(Mgr, 'showMain').mockReturnValue();
  await prepareRooms();
  const { clock } = openRoom();
  sitDown();
  const requests = () => sent.mock.calls.filter(([name]) => name === 'LogoutResp').length;
  clock.play(20, 20);
  const asked = [requests()];
  GameSceneData.leaveForLobby();
  // The first request goes out at once. After 6 seconds it is still the only one, because the menu
  // waits for 8. After 10 seconds there are two.
  for (const seconds of [6, 4]) {
    clock.play(seconds, 20);
    asked.push(requests());
  }
  expect([asked, main.mock.calls.length]).toEqual([[0, 1, 2], 0]);
  hear('LogoutResp', { Score: 500 });
  expect(main).toHaveBeenCalledOnce();
});

test.each([
  ['the lobby', GameState.notInFishing],
  ['another room', GameState.isexiting],
])('a player who comes from %s stays in the room when a late answer says that they have left', async (_from, before) => {
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  const main = vi.spyOn(Mgr, 'showMain').mockClear().mockReturnValue();
  await prepareRooms();
  // Set before the room opens, as the state that the player brings along.
  gamestate.changeState(before);
  openRoom().room.setParams({ UserID: own, ServerID: 101 });
  // Comes before `sitDown`, so the answer can't be about this room.
  hear('LogoutResp', { Score: 500 });
  sitDown();
  expect(main).not.toHaveBeenCalled();
});

test('an answer that comes twice leads the player on only once', async () => {
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  const isLoading = vi.spyOn(scenes, 'isLoading', 'get').mockReturnValue(false);
  const main = vi.spyOn(Mgr, 'showMain').mockClear();
  // Marks a scene as loading from the first call on, as a real change of scene would. The second
  // answer then arrives in the middle of that change and must do nothing.
  main.mockImplementation(() => void isLoading.mockReturnValue(true));
  await prepareRooms();
  openRoom();
  sitDown();
  GameSceneData.leaveForLobby();
  for (const Score of [500, 500]) hear('LogoutResp', { Score });
  expect(main).toHaveBeenCalledOnce();
  isLoading.mockRestore();
});
