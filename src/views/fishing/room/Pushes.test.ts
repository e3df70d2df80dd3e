import { beforeAll, expect, test, vi } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { SocketMananger } from '#network/socket/SocketMananger';
import { hearExchanges } from '../../gifts/exchange';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

beforeAll(() => prepareRooms());

test('gold that is told with a gift of the shop holds what a catch still shows: it is paid once', () => {
  vi.spyOn(SocketMananger, 'send').mockReturnValue();
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hearExchanges();
  hear('FishOut', { Info: { ID: 1, KindID: 59, Path: 75, LifeTime: 20, CreateTime: clock.now() - 5000 } });
  clock.play(1, 60);
  hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo: [{ ID: 1, Score: 5000 }] });
  expect(GameSceneData.getPlayerScore(0)).toBe(500);
  hear('GameGiftExchange', { Score: 4500, Prop: { ID: 10001, Counts: 1 } });
  clock.play(100, 10);
  expect([GameSceneData.getPlayerScore(0), PlayerRecord.Score()]).toEqual([4500, 4500]);
});
