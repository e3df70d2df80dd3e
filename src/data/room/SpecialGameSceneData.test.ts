/*
 * Plays the server's part in logins to the festivals' room and logouts from it, and checks the
 * seat, the account and the state of the game afterwards. A login or logout that is still
 * unanswered holds back the next request, so the order of calls and answers decides what is sent.
 * The observers are registered once for all tests, while the client, the account and the seats are
 * set up again before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { enterLobby, type TestClient } from '#network/testing/startClient';
import { FuncCfg } from '../FuncCfg';
import { PlayerRecord } from '../PlayerRecord';
import { GameSceneData } from './GameSceneData';
import { SpecialGameSceneData } from './SpecialGameSceneData';

vi.spyOn(console, 'debug').mockImplementation(() => {});
vi.spyOn(console, 'assert').mockImplementation(() => {});
SpecialGameSceneData.init();

let client: TestClient;
beforeEach(() => {
  GameSceneData.isSpecialLogin = false;
  client = enterLobby();
  // Comes after the login to the lobby, so that each test starts with this account, whose `Score`
  // is 5.
  PlayerRecord.replace({ UserID: 7, Score: 5, PropInfo: [], CrabProp: [] });
  GameSceneData.clearPlayerData();
  gamestate.changeState(GameState.notInFishing);
});

test("the player is logged in to the festivals' room and out again", () => {
  const { server, clock } = client;
  const sit = () => server.push('PlayerSitDown', { Info: [{ ChairID: 0, UserID: 7, Score: 40 }] });
  // The player isn't logged in to the room yet, so this seat is ignored. The same message counts
  // after the login.
  sit();
  clock.pass(1);
  expect(GameSceneData.getUserChairId()).toBeNull();
  SpecialGameSceneData.doLogin();
  server.push('SpecialLoginResp', { UserID: 7, Score: 40 });
  sit();
  server.push('GameScene', { UserScore: [40, 0, 0, 0] });
  clock.pass(1);
  expect([GameSceneData.getPlayerScore(0), PlayerRecord.Score(), gamestate.getstate()]).toEqual([40, 40, GameState.fishing]);

  SpecialGameSceneData.doLogOut();
  // The first logout is still waiting for its answer, so the second call sends nothing.
  SpecialGameSceneData.doLogOut();
  server.push('LogoutResp', { Score: 1 });
  clock.pass(1);
  // The answer to the player's own logout doesn't settle the account: its 1 is ignored, and the 40
  // stay.
  expect([server.takeNames(), PlayerRecord.Score()]).toEqual([['SpecialLoginResp', 'LogoutResp'], 40]);
  // Otherwise the lobby would show the plain cannon of that seat instead of the player's own one.
  expect(GameSceneData.getPaoId(GameSceneData.getUserChairId())).toBeNull();
});

test('if the server removes the player from the room, the balance is taken over', () => {
  SpecialGameSceneData.doLogin();
  client.server.push('SpecialLoginResp', { UserID: 7 });
  client.server.push('LogoutResp', { Score: 9 });
  client.clock.pass(1);
  // Nobody had asked for a logout, so this message does settle the account. It names no `Lottery`,
  // which therefore becomes 0.
  expect([PlayerRecord.Score(), PlayerRecord.Lottery(), GameSceneData.getExitRoom()]).toEqual([9, 0, true]);
});

test("a logout before the login's answer is sent as soon as that answer has come", () => {
  const { server, clock } = client;
  const next = vi.fn();
  SpecialGameSceneData.doLogin();
  // The login is unanswered, so this call only notes the wish and keeps `next` for later.
  SpecialGameSceneData.doLogOut(next);
  clock.pass(1);
  expect(server.takeNames()).toEqual(['SpecialLoginResp']);
  server.push('SpecialLoginResp', { UserID: 7 });
  // The login's answer has already triggered the logout, so this scene comes too late and must not
  // start the fishing.
  server.push('GameScene', { UserScore: [40, 0, 0, 0] });
  clock.pass(1);
  expect([server.takeNames(), next.mock.calls.length]).toEqual([['LogoutResp'], 0]);
  server.push('LogoutResp', {});
  clock.pass(1);
  expect([next.mock.calls.length, gamestate.getstate()]).toEqual([1, GameState.notInFishing]);
});

test('after the connection has ended for good, nothing waits for the answer to a logout', () => {
  const next = vi.fn();
  SpecialGameSceneData.doLogin();
  client.server.push('SpecialLoginResp', { UserID: 7 });
  client.clock.pass(1);
  SocketMananger.disconnect(false);
  // No answer can come any more, so this logout counts as answered at once. Nothing is pending for
  // the second one, and `next` runs without any time passing.
  SpecialGameSceneData.doLogOut();
  SpecialGameSceneData.doLogOut(next);
  expect(next).toHaveBeenCalledOnce();
});

// The steps are functions because the table is created before `beforeEach` has set `client`.
test.each([
  ['the server removes the player', () => client.server.push('LogoutResp', {})],
  [
    'no new login to the room succeeds after a lost connection',
    () => {
      client.server.cut();
      client.clock.pass(20);
    },
  ],
])("the player is no longer in the festivals' room if %s", (_why, happens) => {
  // Gives the room some information to remember, so that null at the end shows that it was
  // removed.
  vi.spyOn(FuncCfg, 'getFishExplain').mockReturnValue({ GameName: 'special' } as never);
  SpecialGameSceneData.doLogin();
  client.server.push('SpecialLoginResp', { UserID: 7 });
  client.server.push('GameScene', {});
  client.clock.pass(1);
  expect(gamestate.getstate()).toBe(GameState.fishing);
  happens();
  client.clock.pass(1);
  expect([gamestate.getstate(), GameSceneData.getCacheRoomInfo()]).toEqual([GameState.notInFishing, null]);
});
