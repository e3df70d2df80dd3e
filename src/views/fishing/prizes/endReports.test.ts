/*
 * Plays catches whose show or game ends in different ways, and checks when the show or the sign
 * goes and when the win reaches the score. The own player sits at seat 0 and player 8 at seat 1 in
 * a fresh room for each test. A test lets a fish come, has it caught by `GameCrash`, awaits
 * `arrival`, and then moves the manual clock on, because shows and payments advance with it. What
 * the server would report is fed in by `hear`, and what the client sends as `RedundantResp` is
 * collected in `told`.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Component } from '#engine/Component';
import type { ManualClock } from '#engine/time/ManualClock';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import { FishRole } from '#rules/room/FishRole';
import MoneyTreeAni from '../../../../resources/Prefabs/MoneyTreeAni';
import seatGame from '../../../../resources/Prefabs/room/seatGame';
import tianPeng from '../../../../resources/Prefabs/tianPeng';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';
import { ModuleQiCaiJinLi } from '../wins/ModuleQiCaiJinLi';
import { MoneyTreeAni as TreeShow } from './MoneyTreeAni';
import { SeatSign } from './SeatSign';
import { TianPeng } from './TianPeng';

/**
 * The ID is that of the fish that `comes` sends out, and the score is what the seat must have
 * gained in the end.
 */
const tree = { ID: 1, Type: 42, Params: [1, 1, 0, 50], Score: 900 };
let clock: ManualClock;
let room: ViewFishing;
let told: unknown[];

beforeAll(() => prepareRooms({ 'Prefabs/MoneyTreeAni': MoneyTreeAni, 'Prefabs/room/seatGame': seatGame, 'Prefabs/tianPeng': tianPeng }));
beforeEach(() => {
  told = [];
  // Nothing reaches the network. `void` drops the number that `push` returns, so that the
  // replacement returns nothing.
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void (name === 'RedundantResp' && told.push(body)));
  ({ room, clock } = openRoom());
  // The parameters come before the seat, since `Entrance` builds no scene while it has none.
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  // Seat 1 starts with a score of 0, so the tests below can read its score as the amount paid.
  hear('PlayerSitDown', { Info: [{ ChairID: 1, UserID: 8, Score: 0 }] });
});

const shows = () => room.node.getComponentsInChildren(TreeShow).length;
/**
 * The fish was created eight seconds ago, so it is already on its way when it is caught.
 */
const comes = () => hear('FishOut', { Info: { ID: 1, KindID: 920, Path: 75, LifeTime: 60, CreateTime: clock.now() - 8000 } });

test.each([0, 1])('a money tree that player %i has caught drops all its coins before it pays, and no report says so', async (chair) => {
  // The seat may already hold gold, so the test compares with the score before the catch.
  const score = GameSceneData.getPlayerScore(chair);
  comes();
  hear('GameCrash', { ChairID: chair, DeadInfo: [tree] });
  await arrival();
  clock.play(1, 20);
  // Such a report is about another tree, which the same player has shaken.
  hear('RedundantResp', { Type: AutoDefine.YaoQianShu, ChairID: chair });
  // If the report ended the show, the tree would already be gone here.
  clock.play(0.2, 20);
  const state = () => [shows(), GameSceneData.getPlayerScore(chair) - score, told];
  expect(state()).toEqual([1, 0, []]);
  // By now 15.2 seconds have been played since the prefab arrived: the show is over, 900 has been
  // paid, and still no `RedundantResp` was sent.
  clock.play(14, 20);
  expect(state()).toEqual([0, 900, []]);
});

test.each([
  ['turns cards', FishRole.JokerFish, AutoDefine.flipFish],
  ['shakes a tree', FishRole.ShakenTree, AutoDefine.YaoQianShu],
])('a sign stands above another player who %s until the game is over, and only then the win is paid', async (_, Type, report) => {
  comes();
  hear('GameCrash', { ChairID: 1, DeadInfo: [{ ID: 1, Type, Params: [], Score: 900 }] });
  await arrival();
  // Even after 50 seconds the sign must still be there and nothing paid, so it is the report that
  // ends the game and not a timeout.
  clock.play(50, 20);
  const state = () => [room.node.getComponentsInChildren(SeatSign).length, GameSceneData.getPlayerScore(1)];
  expect(state()).toEqual([1, 0]);
  hear('RedundantResp', { Type: report, ChairID: 1 });
  clock.play(0.2, 20);
  expect(state()).toEqual([0, 900]);
});

test.each([
  ['with the catch', 900],
  ['at the end', 0],
])(
  'the sign above a player who fans a furnace goes with the last elixir, and the win is paid once, if the server tells it %s',
  async (_, Score) => {
    comes();
    hear('GameCrash', { ChairID: 1, DeadInfo: [{ ID: 1, Type: FishRole.ElixirFurnace, Params: [], Score }] });
    await arrival();
    // Reports how often a seat has fanned, out of five times, and returns the number of signs and
    // the score of seat 1 shortly afterwards.
    const fans = (CurOpCnt: number, ChairID = 1) => {
      hear('AlchemyGainAwardReq', { ChairID, CurOpCnt, OpMaxCnt: 5, TotalWinScore: 180 * CurOpCnt });
      clock.play(0.2, 20);
      return [room.node.getComponentsInChildren(SeatSign).length, GameSceneData.getPlayerScore(1)];
    };
    // The calls run from left to right on the same room. The fourth elixir of seat 1 changes
    // nothing, nor does the fifth of seat 0, which belongs to another game. The fifth of seat 1
    // ends the game with 180 * 5 = 900, which is the win even if the catch came with a score of 0.
    expect([fans(4), fans(5, 0), fans(5)]).toEqual([
      [1, 0],
      [1, 0],
      [0, 900],
    ]);
    // If the score of the catch were paid as well as the total, 1800 would show up during this
    // time.
    clock.play(100, 2);
    expect(GameSceneData.getPlayerScore(1)).toBe(900);
  },
);

test('no sign is left of a game that may have ended while the connection was lost', async () => {
  comes();
  hear('GameCrash', { ChairID: 1, DeadInfo: [{ ID: 1, Type: FishRole.ShakenTree, Params: [], Score: 900 }] });
  await arrival();
  clock.play(1, 20);
  // The player gets a scene again, as after a lost connection. `Entrance` then calls `begin`,
  // which ends whatever was going on in the old one.
  sitDown();
  clock.play(0.2, 20);
  expect(room.node.getComponentsInChildren(SeatSign)).toEqual([]);
});

test('the marshal that another player feeds disappears when that player leaves, and nothing more is shown about him', async () => {
  // The steps of a catch depend on whether the room is the temple, so this must be set before the
  // fish is caught.
  GameSceneData.cacheRoomInfo({ GameName: 'temple', Level: 2 });
  comes();
  hear('GameCrash', { ChairID: 1, DeadInfo: [{ ID: 1, Type: FishRole.Marshal, Params: [], Score: 900, Times: 90 }] });
  await arrival();
  clock.play(1, 20);
  // Counts the feeding and the show of the win. The second must stay at 0, because ending the
  // feast early must not lead on to it.
  const shown = () => [TianPeng, ModuleQiCaiJinLi].map((show) => room.node.getComponentsInChildren<Component>(show).length);
  expect(shown()).toEqual([1, 0]);
  hear('PlayerStandUp', { ChairID: 1 });
  clock.play(0.2, 20);
  expect(shown()).toEqual([0, 0]);
});
