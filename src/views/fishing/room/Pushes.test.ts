/*
 * Sends the server's messages to an open room and checks what follows for the player: balances,
 * windows, formations and refused calls. Time passes only when a test moves the clock, so the
 * state right after a message can be told from the state some seconds later. Windows wait for a
 * calm moment and load their content asynchronously, which is why the season test plays the clock
 * and awaits `arrival` by turns.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { arrival } from '#common/testing/content';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { Finger } from '#engine/testing/Finger';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BossNotice } from '#proto/BossNotice';
import { GreatFish } from '#rules/GreatFish';
import Win1NewPlayerQiHangShengDian from '../../../../resources/Win1/Win1NewPlayerQiHangShengDian';
import Win3SJOver from '../../../../resources/Win3/Win3SJOver';
import Win3SJStart from '../../../../resources/Win3/Win3SJStart';
import { hearExchanges } from '../../gifts/exchange';
import { CallColumn } from '../items/CallColumn';
import { OpenCalls } from '../items/OpenCalls';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

// The windows that the tests below expect to open, by the path of their prefab.
beforeAll(() =>
  prepareRooms({
    'Win1/Win1NewPlayerQiHangShengDian': Win1NewPlayerQiHangShengDian,
    'Win3/Win3SJOver': Win3SJOver,
    'Win3/Win3SJStart': Win3SJStart,
  }),
);

test("the gold in the message about a gift includes a catch that is still being shown, which isn't paid again", () => {
  vi.spyOn(SocketMananger, 'send').mockReturnValue();
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hearExchanges();
  hear('FishOut', { Info: { ID: 1, KindID: 59, Path: 75, LifeTime: 20, CreateTime: clock.now() - 5000 } });
  clock.play(1, 60);
  hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo: [{ ID: 1, Score: 5000 }] });
  // The catch of 5000 is still owed here. If it were already paid, the message about the gift
  // would no longer meet a catch that is being shown.
  expect(GameSceneData.getPlayerScore(0)).toBe(500);
  hear('GameGiftExchange', { Score: 4500, Prop: { ID: 10001, Counts: 1 } });
  clock.play(100, 10);
  // The balance of 4500 already contains the catch. Paying it again after its show would give
  // 9500.
  expect([GameSceneData.getPlayerScore(0), PlayerRecord.Score()]).toEqual([4500, 4500]);
});

test('if the server’s clock was set forward, the client asks for the time, because new fish would come late', () => {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const asks = vi.spyOn(SocketMananger, 'syncTime').mockReturnValue();
  // The first fish is created now, the second ten minutes ahead of the clock. The calls add up, so
  // 0 and then 1 means that only the second made the client ask.
  const counts = [0, 600_000].map((ahead, ID) => {
    hear('FishOut', { Info: { ID, KindID: 1, Path: 75, LifeTime: 20, CreateTime: clock.now() + ahead } });
    return asks.mock.calls.length;
  });
  asks.mockRestore();
  expect(counts).toEqual([0, 1]);
});

test('players who are in a room when a season ends see its remaining rewards in the next calm moment, and then the new season', async () => {
  const { room, clock } = openRoom({}, 100);
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  clock.play(1, 60);
  SaiJiInfoDate.addEvent();
  const Info = [{ ID: 0, Counts: 700 }];
  hear('ZhanLingUnclaimedResp', { SeasonID: 3, CfgAward: { Info }, RealAward: { Info } });
  hear('ZhanLingNewSeasonResp', { SeasonID: 4 });
  const seen: unknown[] = [];
  // There are more rounds than windows, so a window that opened twice would be seen too.
  for (let i = 0; i < 5; i++) {
    clock.play(1, 60);
    await arrival();
    const window = Mgr.getWin3();
    if (window) seen.push(window.name);
    Mgr.closeWin3();
  }
  expect(seen).toEqual(['Win3SJOver', 'Win3SJStart']);
});

test('a window that loads slowly doesn’t open if the player has gone on playing, but in the next calm moment', () => {
  const { clock } = openRoom({}, 100);
  sitDown();
  const loading: (() => void)[] = [];
  // Keeps the callbacks instead of calling them, so that the test decides when loading ends.
  const load = vi.spyOn(ResManager.instance(), 'loadPrefab').mockImplementation((_path, done) => loading.push(() => done(null, null)));
  hear('SCOpenQHSD', {});
  const finger = new Finger(clock);
  const touchSea = () => {
    finger.down({ x: 700, y: 400 });
    finger.up();
  };
  touchSea();
  clock.play(4, 60);
  // Later loads work as usual again, while the callbacks collected so far still wait.
  load.mockRestore();
  const seen = [Mgr.isWaiting(), loading.length > 0];
  // The touch ends the calm, so the load that finishes now must not open the window. Three quiet
  // seconds later it opens.
  touchSea();
  for (const loaded of loading) loaded();
  seen.push(Mgr.getWin1() !== null);
  clock.play(3, 60);
  expect([seen, Mgr.getWin1()?.name]).toEqual([[false, true, false], 'Win1NewPlayerQiHangShengDian']);
});

test('the sea belongs to a formation from its announcement until its last fish leaves, but never to a school', () => {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const { pushes } = room.room;
  const record = (LifeTime: number) => ({ ID: 1, KindID: 1, Path: 202, LifeTime, CreateTime: Math.round(clock.now()) });
  hear('FishArrayOut', { ArrayType: 1, Info: [record(30)] });
  const seen = [pushes.hasFormation];
  hear('FishArrayPre');
  clock.play(2.5, 60);
  seen.push(pushes.hasFormation);
  // The longer life of 56 seconds counts: after 55 seconds the sea still belongs to the formation,
  // after 57 it is free.
  hear('FishArrayOut', { ArrayType: 2, Info: [record(44), record(56)] });
  for (const seconds of [55, 2]) {
    clock.play(seconds, 10);
    seen.push(pushes.hasFormation);
  }
  expect(seen).toEqual([false, true, true, false]);
});

test('while a great boss is announced or the toad is hunted, no horn is sold; only the tortoise keeps the Rock Star from being called', () => {
  const { room, clock } = openRoom({ Level: 4, ServerID: 104 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  clock.play(1, 60);
  const refused = vi.spyOn(Mgr, 'alertTxt').mockReturnValue();
  const calls = () => {
    room.node.getComponentInChildren(OpenCalls)?.find('callTempleBoss')?.onCall();
    room.node.getComponentInChildren(CallColumn)?.find('callChangeScene')?.onCall();
    // `splice` empties the record, so each result holds just the texts from its own two calls.
    return refused.mock.calls.splice(0).flat();
  };
  const seen = [calls()];
  for (const [name, body] of [
    ['WorldBossNoticeResp', { Type: BossNotice.Soon, Countdown: 65 }],
    ['XuanWuAdvanceNoticeResp', { ResType: BossNotice.Soon, Duration: 65 }],
  ] as const) {
    hear(name, body);
    // The notice lasts 65 seconds. It is still running after 64 and over after 74, so the second
    // notice begins with nothing left of the first.
    clock.play(64, 10);
    seen.push(calls());
    clock.play(10, 10);
    seen.push(calls());
  }
  hear('FishOut', { Info: { ID: 1, KindID: GreatFish.ColorfulToad, LifeTime: 25, CreateTime: Math.round(clock.now()) } });
  clock.play(1, 10);
  expect([...seen, calls()]).toEqual([[], ['tip_55'], [], ['tip_55', 'tip_47'], [], ['tip_55']]);
});

test.each([GreatFish.Marshal, GreatFish.RootedMoneyTree])('in the temple no horn is sold while the fish %i is there', (KindID) => {
  reportErrorsTo(() => {});
  const { room, clock } = openRoom({ GameName: 'temple', ServerID: 201 });
  room.setParams({ UserID: own, ServerID: 201 });
  sitDown();
  const refused = vi.spyOn(Mgr, 'alertTxt').mockReturnValue();
  refused.mockClear();
  hear('FishOut', { Info: { ID: 1, KindID, Path: 20, LifeTime: 60, CreateTime: Math.round(clock.now()) } });
  // No frame has been played since the fish came, so its message alone has to stop the sale.
  room.node.getComponentInChildren(OpenCalls)?.find('callTempleBoss')?.onCall();
  expect(refused.mock.calls).toEqual([['tip_47']]);
});
