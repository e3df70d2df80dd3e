/*
 * Tests the items that players use at the table: the server's messages are handed to the room, and
 * a clock that is moved by hand lets their time run out. Each test starts in a fresh room with the
 * player on chair 0 and a neighbour on chair 2, because an answer works differently for the own
 * seat. The last test opens a temple room of its own and plays that room's clock.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { sceneBase } from '#common/navigation/sceneBase';
import { arrival } from '#common/testing/content';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import { hear, openRoom, own, prepareQuietRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';

let clock: ManualClock;
let room: ViewFishing;

beforeAll(prepareQuietRooms);
beforeEach(() => {
  ({ room, clock } = openRoom());
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hear('PlayerSitDown', { Info: [{ ChairID: 2, UserID: 9 }] });
});

test.each<[string, () => void]>([
  ['everybody looks on', () => clock.play(15, 20)],
  ['the page sleeps longer than that', () => [clock.play(2, 20), clock.pass(12), clock.play(1, 20)]],
  ['the player who froze it has left', () => [clock.play(2, 20), hear('PlayerStandUp', { ChairID: 2 }), clock.play(13, 20)]],
  [
    'the player who froze it takes a bomb head',
    () => [clock.play(2, 20), hear('SelectBomb', { ChairID: 2, PID: 10016, SelectType: true }), clock.play(13, 20)],
  ],
])('a frozen sea stands for the time that the server tells, also when %s', (_, passes) => {
  // Each case lets 15 seconds pass, and the sea stands still for 10 of them. The fish ages by 5,
  // so 55 of its 60 seconds are left.
  hear('FishOut', { Info: { ID: 1, KindID: 1, Path: 75, LifeTime: 60, CreateTime: clock.now() } });
  hear('UseProp', { ChairID: 2, PID: ItemId.Freeze, Duration: 10 });
  passes();
  expect(room.fishLayer.getFishById(1)[0]?.left).toBeCloseTo(55, 0);
});

test('a player who takes a bomb head no longer aims or rages, but can use the rest of the scatter after the throw', () => {
  for (const PID of [ItemId.Lock, ItemId.Rage, ItemId.Scatter]) hear('UseProp', { ChairID: 2, PID, Duration: 10 });
  hear('SelectBomb', { ChairID: 2, PID: 10016, SelectType: true });
  const { states } = room.room.items;
  expect([states.has(2, 'lock'), states.has(2, 'double'), states.has(2, 'split')]).toEqual([false, false, true]);
});

test("the mask during the player's purchase stays when another player uses an item", async () => {
  Mgr.waiting();
  await arrival();
  // The neighbour's answer has to come first: the player's own answer removes the mask, and then
  // nothing would show whether the other had left it alone.
  const answers = [2, 0].map((chair) => {
    hear('UseProp', { ChairID: chair, PID: ItemId.Freeze, Duration: 10 });
    return sceneBase()?.isLoading;
  });
  expect(answers).toEqual([true, false]);
});

test("a rage doesn't shorten a lock that runs longer", () => {
  hear('UseProp', { ChairID: 0, PID: ItemId.Lock, Duration: 30 });
  // The lock still has 30 seconds, more than the rage's 20, so `begin` doesn't start it again.
  // After 25 seconds it has 5 left.
  hear('UseProp', { ChairID: 0, PID: ItemId.Rage, Duration: 20 });
  clock.play(25, 20);
  expect([room.room.items.runs('double'), room.room.items.runs('lock')]).toEqual([false, true]);
});

test('an automatic rage uses one item, even if the connection hangs and a neighbour rages before the answer, and goes on after a refusal', () => {
  BagData.setItemCnt(ItemId.Rage, 5);
  PlayerRecord.setCannon(300);
  G.KUANGBAOAUTO = true;
  room.ui.onTouch();
  vi.mocked(SocketMananger.send).mockClear();
  clock.play(0.2, 20);
  // This answer is for chair 2, so the entry of the player's own request stays. It blocks another
  // request for 30 seconds, and only about 25 have passed at the count.
  hear('UseProp', { ChairID: 2, PID: ItemId.Rage, Duration: 20 });
  clock.play(25, 20);
  const used = () => vi.mocked(SocketMananger.send).mock.calls.filter(([name]) => name === 'UseProp').length;
  expect(used()).toBe(1);

  // The server has refused it without naming it.
  hear('OperateError', {});
  // The refusal removes the entry after 3 seconds, so after 1 second the next use still has to
  // wait.
  clock.play(1, 20);
  expect(used()).toBe(1);
  clock.play(5, 20);
  G.KUANGBAOAUTO = false;
  expect(used()).toBe(2);
});

test.each([
  ['a cudgel', ItemId.JadeCudgel, 1, 80, false],
  ['a cudgel, with the new balance', ItemId.JadeCudgel, 1, 80, true],
  ['an axe, told by its fish', ItemId.Axe, 1, 0, false],
  ['an axe, told by its fish', ItemId.Axe, 2, 0, false],
  ['an axe', ItemId.Axe, 2, 80, false],
])('what %s (%i) wins in the temple %i is paid once', async (_, PID, Level, WinScore, isTold) => {
  const temple = openRoom({ GameName: 'temple', Level });
  temple.room.setParams({ UserID: own, ServerID: 113 });
  sitDown();
  // The fish are worth 30 and 50. `wonBy` takes the larger of their sum and `WinScore`, so 80 is
  // won even where the server sends 0.
  hear('UseProp', { PID, WinScore, DeadInfo: [30, 50].map((Score, i) => ({ ID: 50 + i, KindID: 1, Score })) });
  if (isTold) hear('BulletCountsPush', { Counts: 580 });
  await arrival();
  // The catch is paid when the item's show strikes, so the show has to play. A balance of 580 that
  // was already told must not grow to 660.
  temple.clock.play(100, 20);
  expect(Level === 1 ? GameSceneData.getPlayerTimeBulletCnt(0) : GameSceneData.getPlayerScore(0)).toBe(580);
});
