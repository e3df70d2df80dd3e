import { beforeAll, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { bets, toadBet } from '../../../data/room/bets';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(assets, 'preload').mockImplementation(() => {});
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  await prepareRooms();
});

test('bets that ended while the line was lost don’t wait for their result any more; those that go on are told again', () => {
  openRoom({ Level: 3 }).room.setParams({ UserID: own, ServerID: 103 });
  const begun = { BetType: toadBet, LeftTime: 20 };
  sitDown();
  hear('FiveColourBetStateResp', begun);
  sitDown();
  expect(bets.kind).toBe(0);
  hear('FiveColourBetStateResp', begun);
  expect(bets.kind).toBe(toadBet);
});
