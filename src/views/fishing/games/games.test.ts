/*
 * Plays the server's part against an open fishing room and checks what the client asks for, what
 * it pays and whether the cannon works afterwards. Messages go in through `hear`, the requests of
 * the client are collected in `sent`, and time passes only when a test plays the manual clock. A
 * test therefore has to play enough time after a message before it looks at the result. The seat
 * starts with 500 coins, so the expected balances are 500 plus what was paid.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import type { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import rocketWait from '../../../../resources/Prefabs/room/rocketWait';
import { BombMenu } from '../bombs/BombMenu';
import { heroStrikes } from '../room/OwnCannon';
import { hear, openRoom, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';

const own = 0;
let clock: ManualClock;
let finger: Finger;
let room: ViewFishing;
/**
 * The requests since the test began, in order. The replaced `send` below fills it, and a test may
 * empty it to look only at what follows.
 */
let sent: [MessageName, object][];

beforeAll(async () => {
  await prepareRooms({ 'Prefabs/room/rocketWait': rocketWait });
  // Nothing is answered by itself: a test that needs an answer has to pass it to `hear`.
  SocketMananger.send = (name, body) => void sent.push([name, body ?? {}]);
  for (const method of ['debug', 'log'] as const) console[method] = () => {};
  reportErrorsTo(() => {});
});

beforeEach(() => {
  ({ room, clock } = openRoom());
  finger = new Finger(clock);
  sent = [];
  room.setParams({ UserID: 7, ServerID: 101 });
  // Five bomb heads, so a throw must leave 4, and the menu's total is '5' until something changes
  // it.
  BagData.setItemCnt(10016, 5);
  sitDown();
  clock.play(0.5, 30);
});
afterAll(() => stage.scene?.destroy());

/** Adds a fish in the middle of its way. Returns its place on the screen. */
function comes(ID: number, KindID: number) {
  // `CreateTime` is in milliseconds and `LifeTime` in seconds: 20 of the 40 seconds have passed.
  hear('FishOut', { Info: { ID, KindID, Path: 20, LifeTime: 40, CreateTime: Math.round(clock.now()) - 20_000 } });
  clock.play(0.1, 30);
  return room.fishLayer.getWorldPos(ID);
}

const asked = (name: MessageName) => sent.filter(([one]) => one === name).map(([, body]) => body);
const coins = (chair: number) => GameSceneData.getPlayerScore(chair);

// Each row has one more pair of brackets, because the whole list is a single argument. The answer
// may name the same fish twice, and the win must still count once.
test.each([[[5, 5]], [[5]]])('a bomb head is thrown at the fish that the player taps, and pays when it arrives at %j', (FishID) => {
  const at = comes(5, 33);
  hear('SelectBomb', { ChairID: own, PID: 10016, SelectType: true });
  finger.down(at);
  finger.up();
  clock.play(0.3, 30);
  expect(asked('SendBomb')).toEqual([{ PID: 10016, FishID: [5], Counts: 1 }]);
  hear('SendBomb', { ChairID: own, PID: 10016, SelectType: false, FishID, Counts: 1, Score: 90_000 });
  clock.play(0.5, 30);
  // The answer takes the bomb head from the bag at once, but the coins wait until the throw
  // arrives.
  expect([coins(own), BagData.getItemCnt(10016)]).toEqual([500, 4]);
  clock.play(5, 30);
  expect([coins(own), room.fishLayer.getFishById(5)]).toEqual([90_500, []]);
  expect(GameSceneData.chkPlayerZhaDanTou(own)).toBe(false);
  expect([...room.room.bombs.won]).toEqual([[10016, 90_000]]);
});

test('a request to put a bomb head away is sent once, and not after a throw, because the server would choose the bomb head again', () => {
  const tap = () => {
    room.node.getComponentInChildren(BombMenu)?.doDanTouClick();
    clock.play(0.5, 30);
  };
  const choose = () => {
    hear('SelectBomb', { ChairID: own, PID: 10016, SelectType: true });
    clock.play(3, 30);
  };
  choose();
  tap();
  // The server hasn't answered the first tap yet, so this one mustn't send the request again.
  tap();
  choose();
  finger.down(comes(5, 33));
  finger.up();
  clock.play(0.3, 30);
  // The throw has been requested but not answered. This tap must add nothing to the one
  // `SelectBomb` from before.
  tap();
  expect([asked('SendBomb').length, asked('SelectBomb')]).toEqual([1, [{ PID: 10016 }]]);
});

test('the laser hits the fish in its line when the player fires, even while a lock is active, and the seat gets its cannon back after the last shot', () => {
  const at = comes(5, 1);
  hear('UseProp', { ChairID: own, PID: 10001, Duration: 30 });
  hear('SpecialGameRespX', { ChairID: own, GameType: 13, GameCounts: 2 });
  clock.play(0.5, 30);
  // The lock has found its fish, but that alone mustn't fire the laser.
  expect([room.room.items.lock.fish?.fishId, asked('ThunderCrashReq')]).toEqual([5, []]);
  finger.down(at);
  clock.play(0.5, 30);
  finger.up();
  expect(asked('GameFire')).toEqual([]);
  const shot = { Attach: [5] };
  // The beam goes through the touched fish, so each request names it. No answer has come yet that
  // would lower the count of shots.
  expect(asked('ThunderCrashReq')).toMatchObject([shot, shot, shot]);
  // The balance doesn't include the fish, which are paid by their own shows.
  const DeadInfo = [{ ID: 5, KindID: 1, Score: 20 }];
  hear('ThunderCrashReq', { ChairID: own, Angle: 0, Score: 1500, GameCounts: 0, DeadInfo });
  hear('SpecialGameRespX', { ChairID: own, GameType: 13, GameOver: 1, GameScore: 520 });
  clock.play(3, 30);
  // 1500 is the new balance from the answer, and the fish adds its 20. The 520 in the last message
  // isn't paid again, since the laser's entry in `SpecialGames` doesn't set `pays`.
  expect([coins(own), GameSceneData.getSpecialPaoId(own), room.fishLayer.getFishById(5)]).toEqual([1520, 0, []]);
});

test('the automatic lock is switched off by the laser, and stays off', () => {
  // With locks in the bag, a missing `UseProp` can't be due to an empty stock.
  BagData.setItemCnt(ItemId.Lock, 5);
  G.SUODINGAUTO = true;
  hear('SpecialGameRespX', { ChairID: own, GameType: 13, GameCounts: 2 });
  hear('SpecialGameRespX', { ChairID: own, GameType: 13, GameOver: 1 });
  finger.tap(room.node);
  clock.play(1, 30);
  expect([asked('UseProp'), G.SUODINGAUTO]).toEqual([[], false]);
});

test('a rocket waits while a hero strikes, isn’t launched by automatic fire when a window closes, starts by itself, meets fish on its way, and is paid when it has burst', async () => {
  const goOn = room.room.cannon.pause(heroStrikes);
  hear('SpecialGameRespX', { ChairID: own, GameType: 14, GameTime: 3, GameTimes: 1, Cannon: 10 });
  finger.tap(room.node);
  clock.play(1, 30);
  expect(asked('RocketFire')).toEqual([]);
  goOn();
  room.room.cannon.doAutoShoot(true);
  LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
  clock.play(1, 30);
  expect(asked('RocketFire')).toEqual([]);
  // Four seconds have now passed since the message with a `GameTime` of 3, so the rocket has
  // launched without a touch.
  clock.play(2, 30);
  expect(asked('RocketFire')).toHaveLength(1);
  // Each call also plays 0.1 seconds, so the fifty fish are spread along their path and the rocket
  // can hardly miss them all.
  for (let id = 10; id < 60; id++) comes(id, 1);
  hear('RocketFire', { ChairID: own, Angle: 5.5, GameTime: 6 });
  clock.play(8, 30);
  expect(asked('RocketCrash').length).toBeGreaterThan(0);
  expect(asked('RocketAward')).toHaveLength(1);
  hear('RocketAward', { ChairID: own, VarScore: 700 });
  hear('SpecialGameRespX', { ChairID: own, GameType: 14, GameOver: 1, GameScore: 700 });
  await arrival();
  clock.play(3, 30);
  // Both messages name the 700, but it is paid once: 500 + 700 = 1200.
  expect([coins(own), room.room.cannon.isPaused, GameSceneData.getRocketSwitch()]).toEqual([1200, false, false]);
});

test.each([13, 14])('a player who comes back to game %i, but is told no more about it, can fire the own cannon again', (GameType) => {
  sitDown({ GameType: [GameType, 0, 0, 0] });
  // Longer than the 2 seconds of `toldWithin`, after which `endLost` gives up a game that only the
  // scene has told of.
  clock.play(2.5, 30);
  finger.down({ x: 700, y: 400 });
  clock.play(0.5, 30);
  finger.up();
  expect(asked('GameFire').length).toBeGreaterThan(0);
});

const other = 1;
// The columns are the type of the game, the chair, what it pays at its start and what its last
// message pays. Type 11 is one of the `unseen` games: it only pauses the cannon.
test.each([
  [6, own, 0, 700],
  [6, other, 0, 700],
  [9, own, 0, 700],
  [9, other, 0, 700],
  [11, own, 0, 0],
  [23, own, 700, 0],
  [23, other, 700, 0],
  [32, own, 700, 0],
  [32, other, 700, 0],
])(
  'game %i of chair %i pays once and leaves the room as it was, although none of its windows opens',
  async (GameType, chair, atOnce, atEnd) => {
    hear('PlayerSitDown', { Info: [{ ChairID: other, UserID: 8, Score: 500 }] });
    // Games that pay nothing at the start still get a score of 300 here, which must not reach the
    // balance.
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameScore: atOnce || 300, GameTimes: 30 });
    await arrival();
    // Outlasts `pigPatience`, the longest wait at 25 seconds, so that wins whose windows never
    // open are paid by their timers.
    clock.play(26, 30);
    hear('SpecialGameRespX', { ChairID: chair, GameType, GameOver: 1, GameScore: atEnd });
    await arrival();
    clock.play(3, 30);
    expect([coins(chair), room.room.cannon.isPaused, GameSceneData.getSpecialGameType(chair)]).toEqual([500 + atOnce + atEnd, false, 0]);
    sent = [];
    finger.down({ x: 600, y: 400 });
    clock.play(0.5, 30);
    finger.up();
    expect(asked('GameFire').length).toBeGreaterThan(0);
  },
);

test.each([20, 22, 23, 32])('after game %i, which pays at once, bomb heads can be chosen, even if no message ends it', async (GameType) => {
  hear('SpecialGameRespX', { ChairID: own, GameType, GameScore: 300, GameIntegral: 5 });
  await arrival();
  clock.play(26, 30);
  // If the menu or its button were missing, nothing would be called and the expectation below
  // would fail.
  room.node.getComponentInChildren(BombMenu)?.buttons.at(-1)?.callFunc?.();
  expect(asked('SelectBomb')).toEqual([{ PID: 10016 }]);
});

test('a rain of fire falls where the player taps, and is paid when it has ended', async () => {
  const at = comes(5, 1);
  hear('SpecialGameRespX', { ChairID: own, GameType: 15, GameTime: 12 });
  clock.play(1, 30);
  finger.down(at);
  finger.up();
  finger.down(at);
  finger.up();
  // Two taps, but one request: `toMatchObject` also compares the length of the list.
  expect(asked('FireRain')).toMatchObject([{ FishID: [5], PosX: at.x }]);
  hear('FireRain', {
    ChairID: own,
    FishID: [5],
    DeadInfo: [{ ID: 5, KindID: 1, Score: 20 }],
    // The number of bullets in the time temple
    Score: 0,
    AwardScore: 800,
    PosX: at.x,
    PosY: at.y,
  });
  clock.play(2, 30);
  // The fish is gone, but the 800 is still to come with the message that ends the game.
  expect([coins(own), room.fishLayer.getFishById(5)]).toEqual([500, []]);
  hear('SpecialGameRespX', { ChairID: own, GameType: 15, GameOver: 1, GameScore: 800 });
  await arrival();
  clock.play(6, 30);
  expect([coins(own), room.room.cannon.isPaused, GameSceneData.getSpecialPaoId(own)]).toEqual([1300, false, 0]);
});

test('the closed row of bombs is hidden', () => {
  // Long enough without a touch for the row to close. The total stays readable.
  clock.play(8, 30);
  const bombs = room.node.getComponentInChildren(BombMenu);
  expect([bombs?.row.active, bombs?.total.string]).toEqual([false, '5']);
});

test('bombs that a friend has sent appear at once', () => {
  clock.play(8, 30);
  const present = { Info: { Info: [{ ID: 10016, Counts: 12 }] } };
  // The bag takes the message in before the room hears it, so the menu finds the new number there.
  BagData.onReceiveData({ ...present, CannonID: 0 } as never);
  hear('BackPackResp', present);
  const bombs = room.node.getComponentInChildren(BombMenu);
  // No time is played in between. The 12 replaces the 5 and isn't added to it.
  expect([bombs?.row.active, bombs?.total.string]).toEqual([true, '12']);
});
