/*
 * Plays the great fish's fights from the server's messages to what the player sees, with a real
 * room but a clock that is moved by hand. The messages are handed to the room through `hear`.
 * Pictures and prefabs load asynchronously, so `arrival` has to be awaited before the clock runs
 * on. The room and its clock are shared by the helpers and renewed before each test, which is why
 * the fish can have ID 1 throughout.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { testSkeleton } from '#engine/testing/testSkeleton';
import type { ManualClock } from '#engine/time/ManualClock';
import { FishRole } from '#rules/room/FishRole';
import worthSign from '../../../../../resources/Prefabs/room/worthSign';
import { hear, openRoom, own, prepareRooms, sitDown } from '../../testing/openRoom';
import type { ViewFishing } from '../../ViewFishing';
import { ModuleBossDragon } from './ModuleBossDragon';
import { WorthSign } from './WorthSign';

let room: ViewFishing;
let clock: ManualClock;

beforeAll(() => prepareRooms({ 'Prefabs/room/worthSign': worthSign }));
beforeEach(() => {
  ({ room, clock } = openRoom({ Level: 4 }));
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
});
afterAll(() => stage.scene?.destroy());

/**
 * Brings fish 1 into the sea with an age of zero, and returns it when it is 0.1 seconds old. Tests
 * that count in ages must subtract this tenth.
 */
const comes = async (KindID: number, Params: number[]) => {
  hear('FishOut', { Info: { ID: 1, KindID, Path: 75, LifeTime: 90, CreateTime: clock.now(), Params } });
  // The show that brings the boss has no pictures in this test.
  await arrival();
  clock.play(0.1, 20);
  return room.fishLayer.getFishById(1)[0];
};
/**
 * `Params` begins with the number of this hit and the number of hits that the boss takes, so [3,
 * 3] is the last one.
 */
const isBeaten = (KindID: number, Params: number[]) => {
  hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo: [{ ID: 1, KindID, Type: 62, Score: 100, Times: 10, Params }] });
  clock.play(0.5, 20);
};

test.each([1100, 1121, 1810])('boss %i pays each time that it is beaten, and is gone after the last time', async (kind) => {
  await comes(kind, [0, 3, 0, 0, 0]);
  const lives = [1, 2, 3].map((hit) => {
    isBeaten(kind, [hit, 3]);
    return room.fishLayer.getFishById(1).length;
  });
  // Loading and timed steps can follow one another at the end of a fight, so waiting and playing
  // alternate.
  for (let i = 0; i < 7; i++) {
    await arrival();
    clock.play(1, 20);
  }
  expect([lives, GameSceneData.getPlayerData(0)?.Score]).toEqual([[1, 1, 0], 800]);
});

test('the Rock Star stands where the server says, and leaps to his next place', async () => {
  const king = await comes(1100, [0, 3, 0, 0, 2]);
  const place = () => Math.round((king?.node.x ?? 0) - stage.width / 2);
  expect(place()).toBe(300);
  hear('FishInfoChangeResp', { FishInfo: { ID: 1, Type: 44, Params: [0, 3, 0, 0, 1] }, OtherType: 2 });
  // After 0.4 seconds he must still be on his way from 300 to -300, and be alive meanwhile.
  clock.play(0.4, 20);
  expect([Math.abs(place()) < 300, king?.chkIsLive()]).toEqual([true, true]);
  clock.play(1, 20);
  expect(place()).toBe(-300);
  hear('FishInfoChangeResp', { FishInfo: { ID: 1, Type: 44, Params: [0, 3, 0, 0, 0] }, OtherType: 1 });
  clock.play(1, 20);
  expect([place(), king?.chkInVisible()]).toEqual([0, false]);
});

test('before its last fight the dragon is a god, also for players who join later', async () => {
  // Looks the dragon up anew each time, so that it also reads the one that comes with the second
  // `sitDown`.
  const level = () => (room.fishLayer.getFishById(1)[0] as ModuleBossDragon).bossDragonLevel;
  expect([(await comes(1810, [0, 3])) instanceof ModuleBossDragon, level()]).toEqual([true, 1]);
  isBeaten(1810, [1, 3]);
  expect(level()).toBe(1);
  isBeaten(1810, [2, 3]);
  expect(level()).toBe(2);
  sitDown({ FishInfo: [{ ID: 1, KindID: 1810, Path: 75, LifeTime: 90, CreateTime: clock.now(), Params: [2, 3] }] });
  expect(level()).toBe(2);
});

test('a dragon that turns into the god before its skeleton has loaded causes no error', async () => {
  const dragon = (await comes(1810, [0, 3])) as ModuleBossDragon;
  const faults: unknown[] = [];
  const before = reportErrorsTo((fault) => faults.push(fault));
  isBeaten(1810, [2, 3]);
  dragon.picture.data = testSkeleton({});
  // Comes before the check, so that a failing check doesn't leave the collector in place for later
  // tests.
  reportErrorsTo(before);
  expect(faults).toEqual([]);
});

test('a year beast can be hit after its arrival, and stands still while it roars', async () => {
  const beast = await comes(1400, []);
  // The Kirin is hidden for 2 + 51 × 0.15 = 9.65 seconds, then walks for 18, until 27.65. Its roar
  // takes 26 × 0.15 = 3.9 seconds, until 31.55. So 28 and 31 fall into the same roar, and at 36 it
  // walks again.
  const seen = [5, 12, 28, 31, 36].map((age, i, ages) => {
    clock.play(age - (ages[i - 1] ?? 0.1), 20);
    return { isHidden: beast?.chkInVisible(), x: Math.round(beast?.node.x ?? 0) };
  });
  expect(seen.map(({ isHidden }) => isHidden)).toEqual([true, false, false, false, false]);
  expect([seen[3]?.x, seen[4]?.x === seen[3]?.x]).toEqual([seen[2]?.x, false]);
});

test.each([
  ['Kirin strikes in the middle', 1400, FishRole.Kirin, [0, 0, 0]],
  ['fire Kirin leaps to the left, to the right, and after its last strike to the middle', 1430, FishRole.FireKirin, [-1, 1, -1]],
])('a beaten %s', async (_how, kind, FishType, sides) => {
  const beast = await comes(kind, []);
  // By now both kinds have finished arriving, which takes 9.65 and 8.45 seconds.
  clock.play(12, 20);
  const reach = stage.width / 2 - 300;
  const struck = sides.map((_, CurHitCount) => {
    hear('GhostKingOnDeadResq', { ChairId: 0, FishType, CurHitCount, TotalHitCount: sides.length, Params: [0, kind], FishInfo: [] });
    // Long enough for the fire Kirin's leap, which takes 0.9 + 0.5 = 1.4 seconds.
    clock.play(2, 20);
    return Math.round((beast?.node.x ?? 0) - stage.width / 2) / reach;
  });
  clock.play(8, 20);
  expect([struck, Math.round(beast?.node.x ?? 0), beast?.chkInVisible()]).toEqual([sides, stage.width / 2, true]);
});

test('the sign of the raging bull shows its new worth, also if the message doesn’t say which bull it is', async () => {
  hear('FishOut', { Info: { ID: 1, KindID: 1200, Path: 75, LifeTime: 90, CreateTime: clock.now(), Times: 100 } });
  await arrival();
  // A message without an ID counts for the bull, but one for fish 2 doesn't, so the sign stays at
  // x201 instead of showing x202.
  const told = [{ ID: 1 }, {}, { ID: 2 }].map((more, i) => {
    hear('FishInfoChangeResp', { FishInfo: { ...more, Type: FishRole.RagingBull, Times: 200 + i } });
    return room.fishLayer.node.getComponentInChildren(WorthSign)?.worth.string;
  });
  expect(told).toEqual(['x200', 'x201', 'x201']);
});
