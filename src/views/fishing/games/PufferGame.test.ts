/*
 * Plays the puffer game through a real room by feeding it server messages and advancing a test
 * clock, then checks windows, sent requests and balances. Each test opens its own room with
 * `sitAtTable`, uses `hear` for a message and `play` to let time pass. The game's window opens one
 * second after `SpecialGameRespX`, so tests play longer than that before they look at it. The
 * player sits on chair 0 with a balance of 500, and a prize shows up as the difference from it.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { SocketMananger } from '#network/socket/SocketMananger';
import seatPuffer from '../../../../resources/Prefabs/room/seatPuffer';
import Win1Citun from '../../../../resources/Win1/Win1Citun';
import Win3AlertReward from '../../../../resources/Win3/Win3AlertReward';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { SeatPuffer } from './SeatPuffer';
import { Win1Citun as Puffer } from './Win1Citun';

beforeAll(async () => {
  await prepareRooms({
    'Prefabs/room/seatPuffer': seatPuffer,
    'Win1/Win1Citun': Win1Citun,
    'Win3/Win3AlertReward': Win3AlertReward,
  });
  // The pictures are missing in this test.
  reportErrorsTo(() => {});
});
afterAll(() => stage.scene?.destroy());

function sitAtTable() {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  // Advancing the clock alone isn't enough: the wait for `arrival` lets asynchronous work finish
  // before a test looks at the result.
  const play = async (seconds: number) => {
    clock.play(seconds, 30);
    await arrival();
  };
  return { room, play };
}

test('a player who returns to a puffer sees the current chance of a burst and the remaining time', async () => {
  const { play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 700, GameTimes: 2, GameTime: 40 });
  await play(1.5);
  const { chance, time } = Mgr.getWin1()?.getComponent(Puffer) ?? {};
  expect([chance?.string, time?.string]).toEqual(['15%', '40']);
});

test("a puffer's window waits for the player's other win, and then shows the remaining time", async () => {
  const { room, play } = sitAtTable();
  const win = {};
  // `begin` and `end` get the same object, which identifies the win that holds the turn.
  room.room.turns.begin(0, win);
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 700, GameTime: 40 });
  // The game starts to wait after 1 of these 6 seconds, so 5 seconds are taken off the 40 and the
  // window opens with 35.
  await play(6);
  const before = Mgr.getWin1();
  room.room.turns.end(0, win);
  await play(0.5);
  expect([before, Mgr.getWin1()?.getComponent(Puffer)?.time.string]).toEqual([null, '35']);
});

// The prize may arrive in either message or in both. While the reward window is open the balance
// stays at 500; afterwards it is 500 + 700 = 1200, and not 1900 when both messages carry the
// prize.
test.each([
  ['the end of the game', undefined, 700],
  ['the answer to the player', 700, undefined],
  ['both', 700, 700],
])("the puffer's prize, which is in %s, is counted up in its own window, and paid once when that has closed", async (_, answer, end) => {
  const { play } = sitAtTable();
  const seen = () => [Mgr.getWin1()?.name, Mgr.getWin3()?.name, GameSceneData.getPlayerScore(0)];
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
  await play(2);
  const stages = [seen()];
  if (answer) hear('DolphinAwardResp', { ChairID: 0, GameScore: answer });
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameOver: 1, GameScore: end });
  await play(2);
  stages.push(seen());
  await play(3);
  expect([...stages, seen()]).toEqual([
    ['Win1Citun', undefined, 500],
    [undefined, 'Win3AlertReward', 500],
    [undefined, undefined, 1200],
  ]);
});

test("a puffer's prize is paid once, even if the end of the game comes before it and doesn't contain it", async () => {
  const { play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
  await play(2);
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameOver: 1 });
  // The answer comes twice, but only the first may count: 500 + 700 = 1200.
  for (let i = 0; i < 2; i++) hear('DolphinAwardResp', { ChairID: 0, GameScore: 700 });
  await play(6);
  expect(GameSceneData.getPlayerScore(0)).toBe(1200);
});

test.each([
  ['has burst', () => hear('DolphinHitResp', { ChairID: 0, GameScore: 0 })],
  ['was closed by another window', () => Mgr.closeWin1()],
])('players can fire again when a puffer %s, even if no message says that the game is over', async (_, closes) => {
  const { room, play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
  await play(2);
  closes();
  await play(6);
  // Taken before the late answer, to show that closing the window alone ends the game and lets the
  // cannon fire.
  const state = [Mgr.getWin1(), room.room.cannon.isPaused, GameSceneData.getSpecialGameType(0)];
  // A prize that arrives after the window has gone is still paid: 500 + 300 = 800.
  hear('DolphinAwardResp', { ChairID: 0, GameScore: 300 });
  await play(6);
  expect([...state, GameSceneData.getPlayerScore(0)]).toEqual([null, false, 0, 800]);
});

test("a player can take a puffer's prize again if the server hasn't answered", async () => {
  const { play } = sitAtTable();
  const send = vi.spyOn(SocketMananger, 'send');
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
  await play(2);
  const take = () => Mgr.getWin1()?.getComponent(Puffer)?.doClickReward();
  // The second click directly after the first sends nothing. After 9 seconds without an answer a
  // click sends again, which makes two requests for three clicks.
  take();
  take();
  await play(9);
  take();
  expect(send.mock.calls.filter(([name]) => name === 'DolphinAwardResp')).toHaveLength(2);
});

test('the window of a burst puffer stays for a while, unless the player closes it', async () => {
  const { play } = sitAtTable();
  const burst = async () => {
    hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
    await play(2);
    hear('DolphinHitResp', { ChairID: 0, GameScore: 0 });
    hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameOver: 1, GameScore: 0 });
    await play(2);
    return Mgr.getWin1()?.getComponent(Puffer);
  };
  const script = await burst();
  expect(script?.failed.awake).toBe(true);
  script?.doClick();
  expect(Mgr.getWin1()).toBeNull();
  // This second window isn't clicked. It is still there 2 seconds after the burst and has closed
  // by itself 3 seconds later.
  expect(await burst()).toBeTruthy();
  await play(3);
  expect(Mgr.getWin1()).toBeNull();
});

test.each([
  [700, undefined],
  [0, false],
])("another player's puffer that has won %i is removed at once, or bursts", async (GameScore, showsPrize) => {
  const { room, play } = sitAtTable();
  hear('PlayerSitDown', { Info: [{ ChairID: 1, UserID: 8 }] });
  hear('SpecialGameRespX', { ChairID: 1, GameType: 6, GameScore: 300 });
  await play(2);
  hear('SpecialGameRespX', { ChairID: 1, GameType: 6, GameOver: 1, GameScore });
  hear('RedundantResp', { ChairID: 1, Type: 4, SubType: GameScore });
  // After a win of 700 the disc is gone, so the lookup gives undefined. After a burst the disc is
  // still there, but its score is hidden, which gives false.
  expect(room.node.getComponentInChildren(SeatPuffer)?.score.node.active).toBe(showsPrize);
});

test.each([
  ['goes on', 6, ['Win1Citun', '40']],
  ['has ended', 0, [undefined, undefined]],
])('after a lost connection the player sees that the puffer game %s', async (_, type, seen) => {
  const { play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 700 });
  await play(2);
  // Sitting down again stands for the return after the lost connection; its `GameType` tells
  // whether the puffer still runs.
  sitDown({ GameType: [type, 0, 0, 0] });
  // Only this message carries a `GameTime`, so the expected 40 proves that the window shows the
  // new message and not the one from before.
  if (type) hear('SpecialGameRespX', { ChairID: 0, GameType: type, GameScore: 700, GameTime: 40 });
  await play(1.5);
  const window = Mgr.getWin1();
  expect([window?.name, window?.getComponent(Puffer)?.time.string]).toEqual(seen);
});
