/*
 * Seats the player on chair 0 and somebody else on chair 1, then books the same drops for both to
 * check whose items reach the bag.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BagData } from '../BagData';
import { PlayerRecord } from '../PlayerRecord';
import { bookDrops } from './drops';
import { GameSceneData } from './GameSceneData';

beforeEach(() => {
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  PlayerRecord.replace({ PropInfo: [{ ID: 10104, Counts: 2 }], CrabProp: [], UserID: 7, Lottery: 5 });
  BagData.setItemCnt(10104, 2);
  GameSceneData.clearPlayerData();
  // The first entry has no ChairID, which counts as chair 0.
  GameSceneData.onPlayerSitDown({
    Info: [
      { UserID: 7, Lottery: 5 },
      { ChairID: 1, UserID: 8 },
    ],
  });
});

test("the player's own drops go into the bag once, except for coupons, which the answer contains", () => {
  const drops = [
    { ID: 10104, Counts: 3 },
    { ID: 2, Counts: 9 },
  ];
  bookDrops(0, drops);
  bookDrops(1, drops);
  // 2 + 3 = 5; booking chair 1 too would give 8.
  expect([BagData.getItemCnt(10104), PlayerRecord.Lottery()]).toEqual([5, 5]);
});
