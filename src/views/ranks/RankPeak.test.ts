/*
 * Plays a wish at a table from start to end without a server. Each test opens a room, seats the
 * player and adds the page, then passes the server's messages in through `hear` and checks the
 * score at the seat.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import prefab from '../../../resources/Win1/Rank/RankPeak';
import { hear, openRoom, own, prepareRooms, sitDown } from '../fishing/testing/openRoom';
import { RankPeak } from './RankPeak';

beforeAll(() => prepareRooms());

test('a wish that is made at a table is paid from the seat, and the other players see both the price and the prize', async () => {
  // Replaces the real sending, so nothing leaves the test, and keeps the calls for the check at
  // the end.
  const send = vi.spyOn(SocketMananger, 'send').mockReturnValue();
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const page = prefab.instantiate();
  room.node.addChild(page);
  clock.play(0.1);
  hear('WishInfoResp', { LeftDrawCount: 3, NeedCostScore: 100 });
  // The promise isn't awaited, because the answer to the wish arrives only with the next line.
  void page.getComponent(RankPeak)?.onToWish();
  hear('WishDrawResp', { LeftDrawCount: 2, NeedCostScore: 100, Prop: { Info: [{ ID: 0, Counts: 30 }] } });
  // 500 less the price of 100 plus the prize of 30 makes 430. The seat and the player's record
  // must agree on it.
  expect([GameSceneData.getPlayerScore(0), PlayerRecord.Score()]).toEqual([430, 430]);
  // Keeps just the messages meant for the table. Their order counts too: the price comes before
  // the prize.
  const told = send.mock.calls.filter(([name]) => name === 'RedundantResp').map(([, body]) => body);
  expect(told).toEqual([
    { Type: AutoDefine.SubScore, SubType: 100 },
    { Type: AutoDefine.AwardPool, SubType: 30 },
  ]);
});

test('a wish that the server refuses with an empty answer costs nothing', () => {
  vi.spyOn(SocketMananger, 'send').mockReturnValue();
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const page = prefab.instantiate();
  room.node.addChild(page);
  clock.play(0.1);
  hear('WishInfoResp', { LeftDrawCount: 3, NeedCostScore: 100 });
  // Read before the wish, so the test compares with the actual balance and needs no fixed number.
  const before = GameSceneData.getPlayerScore(0);
  void page.getComponent(RankPeak)?.onToWish();
  // This answer has neither a prize nor a price, which is how a refusal looks.
  hear('WishDrawResp', {});
  expect(GameSceneData.getPlayerScore(0)).toBe(before);
});
