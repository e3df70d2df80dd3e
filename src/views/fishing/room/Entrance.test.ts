/*
 * Follows a player into a room: what is sent for a seat, which multiple the cannon gets, and what
 * happens if no scene comes. Messages to the server and the way to the lobby are both recorded in
 * `sent`, in the order in which they happen. `enter` hands the wishes to the room, `sitDown`
 * brings the scene, and `hear` plays other answers. The order of these calls is what most of the
 * tests are about.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import type { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { hear, openRoom, own, prepareQuietRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';
import type { EnterParams } from './Entrance';

let clock: ManualClock;
let room: ViewFishing;
let sent: [string, object | undefined][];

beforeAll(async () => {
  await prepareQuietRooms();
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void sent.push([name, body]));
  // `Entrance` leads a player back to the lobby only while they are logged in.
  vi.spyOn(SocketMananger, 'loggedIn', 'get').mockReturnValue(true);
  vi.spyOn(Mgr, 'showMain').mockImplementation(() => void sent.push(['to the lobby', undefined]));
});
beforeEach(() => {
  sent = [];
  ({ room, clock } = openRoom());
});

const enter = (params: Partial<EnterParams> = {}) => room.setParams({ UserID: own, ServerID: 101, ...params });
const told = (name: string) => sent.filter(([message]) => message === name).map(([, body]) => body);

// Table 0 is a real choice. The server picks a seat when `TableID` is undefined or null, not when
// it is 0.
test.each([
  [{}, 'LoginResp', { UserID: own, ServerID: 101, AutoSit: true, MatchType: 0 }],
  [{ MatchType: 3 }, 'LoginResp', { UserID: own, ServerID: 101, AutoSit: true, MatchType: 3 }],
  [{ TableID: 0 }, 'PlayerSitDown', { TableID: 0 }],
])(
  'a player who enters with %j first asks for the time, because the device may have changed its clock, and then asks by %s for a seat',
  (params, name, body) => {
    enter(params);
    // The whole list is compared, so the order counts and nothing else may be sent.
    expect(sent).toEqual([
      ['SyncTime', { ClientTime: clock.now() }],
      [name, body],
    ]);
  },
);

test("offers that were still waiting in the lobby aren't shown in the room", () => {
  StepPaymentData.pushTopupQuene({ TriggerValue: () => {}, writeDB: false });
  enter();
  expect(StepPaymentData.allTopupQuene).toEqual([]);
});

test('a player enters with the wanted multiple, and comes back after a lost connection with the last one', () => {
  enter({ BulletTimes: 50 });
  sitDown();
  expect(told('ChangeBulletTimes')).toEqual([{ BulletTimes: 50 }]);
  // The player has changed the multiple since entering. The login answer makes `Entrance` remember
  // these 80 before the next scene comes.
  GameSceneData.setPaoTimes(0, 80);
  hear('LoginResp');
  sitDown();
  expect(told('ChangeBulletTimes').at(-1)).toEqual({ BulletTimes: 80 });
});

test('a player who has chosen a lower multiple than at the start keeps it if the server sends another scene', () => {
  enter({ BulletTimes: 50 });
  sitDown();
  hear('ChangeBulletTimes', { ChairID: 0, BulletTimes: 10 });
  // The wish for 50 was cleared once it had been sent, so the second scene sends nothing and the
  // 10 stays.
  sitDown();
  expect([told('ChangeBulletTimes'), GameSceneData.getPaoTimes(0)]).toEqual([[{ BulletTimes: 50 }], 10]);
});

test('a player who already got a seat for a window in the lobby still enters with the wanted multiple', () => {
  // This scene comes before `enter`, so `Entrance` has no parameters and doesn't count as inside.
  // The later login answer therefore doesn't replace the 50 with the multiple of the seat.
  sitDown();
  enter({ BulletTimes: 50 });
  hear('LoginResp');
  sitDown();
  expect(told('ChangeBulletTimes')).toEqual([{ BulletTimes: 50 }]);
});

test('a freeze that was already running continues for its remaining time, and the player can still use a freeze', () => {
  enter();
  sitDown({ FreezeTime: 5 });
  const { items } = room.room;
  // The sea is frozen, but no freeze item runs for the player and no freeze time is booked for
  // them.
  expect([items.chkIsBingDong(), items.runs('freeze'), GameSceneData.getFreezeTime()]).toEqual([true, false, 0]);
  // 4.9 seconds are just short of the five that were left, and the next 0.2 go past them.
  clock.play(4.9, 20);
  expect(room.room.items.chkIsBingDong()).toBe(true);
  clock.play(0.2, 20);
  expect(room.room.items.chkIsBingDong()).toBe(false);
});

test('if the server sends no scene, the player gives up the seat and is led back to the lobby, also after a lost connection', () => {
  // In this state the client may not send as a seated player, so `Entrance` also gives up a seat
  // that the server may have assigned.
  gamestate.changeState(GameState.notInFishing);
  enter();
  // The wait ends after 8 seconds and is checked once a second. Within 20 seconds the player is
  // led back once, because the request is then forgotten.
  clock.play(20, 20);
  expect([told('to the lobby').length, told('LogoutResp').length]).toEqual([1, 1]);
  // The scene has arrived, so nothing is awaited and the count stays at 1.
  sitDown();
  clock.play(20, 20);
  expect(told('to the lobby')).toHaveLength(1);
  // A restored connection starts a new wait, and without a scene it ends in the lobby again.
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketConnected').key, {});
  clock.play(20, 20);
  expect(told('to the lobby')).toHaveLength(2);
});

test("a catch that is still being shown when the time temple sends the balance isn't paid again", () => {
  ({ room, clock } = openRoom({ GameName: 'temple' }));
  enter();
  sitDown();
  hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo: [{ ID: 1, KindID: 1550, Score: 80 }] });
  // The 80 of the catch aren't in the balance yet, because they are still being shown.
  expect(GameSceneData.getPlayerTimeBulletCnt(0)).toBe(500);
  // The server's 700 already include the catch. If it were paid again when its show ends, the
  // balance would rise above 700.
  hear('BulletCountsPush', { ChairID: 0, Counts: 700 });
  clock.play(100, 20);
  expect(GameSceneData.getPlayerTimeBulletCnt(0)).toBe(700);
});
