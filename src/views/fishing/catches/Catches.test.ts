/*
 * Plays server messages into an opened room and checks which fish are still alive and what the
 * balance of chair 0 becomes. A new room is opened before each test, and the balance starts at 500
 * coins. A win only counts once its claim is paid, so the manual clock has to run on before the
 * coins are read, unless the show has failed.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ManualClock } from '#engine/time/ManualClock';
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
});

const comes = (ID: number, more = {}) =>
  hear('FishOut', { Info: { ID, KindID: 1, Path: 75, LifeTime: 20, CreateTime: Math.round(clock.now()) - 8000, ...more } });
const caught = (...DeadInfo: object[]) => hear('GameCrash', { ChairID: 0, Cannon: 10, DeadInfo });
const alive = () => room.fishLayer.getAllFishes().map(({ fishId }) => fishId);
/** The player's coins when all shows have ended. */
const coins = async () => {
  await arrival();
  clock.play(10, 20);
  return GameSceneData.getPlayerScore(0);
};

// The parameters decide whether the fish lives on: hit 1 of 3 leaves the tree alive, 3 of 3 kills
// it. The bowl stays while its last parameter is 0. The dragon stays despite 3 of 3, because it
// has a third parameter.
test.each([
  ['a money tree', 42, [1, 3], [1]],
  ['a money tree at its last hit', 42, [3, 3], []],
  ['a treasure bowl', 46, [7, 0], [1]],
  ['an emptied treasure bowl', 46, [7, 1], []],
  ['a dragon that strikes before it dies', 62, [3, 3, 8], [1]],
])('%s that was hit is paid for, and stays if there is more to win', async (_, Type, Params, left) => {
  comes(1);
  caught({ ID: 1, Type, Params, Score: 30 });
  expect(alive()).toEqual(left);
  expect(await coins()).toBe(530);
});

test.each([
  ['a bomb fish', 5],
  ['a charged fish', 12],
])('%s shows the worth of all fish that were caught with it, and each of them is paid once', async (_, Type) => {
  const shown: unknown[] = [];
  const show = room.effectLayer.onFishDead.bind(room.effectLayer);
  room.effectLayer.onFishDead = (dead, quiet) => {
    shown.push([dead.ID, dead.Score, quiet]);
    show(dead, quiet);
  };
  comes(1);
  comes(2, { Type });
  caught({ ID: 1, Score: 100 }, { ID: 2, Score: 200 });
  // The leader's entry shows 100 + 200 = 300, but the claims were made before that sum was set, so
  // 300 is paid and not 400.
  expect(shown).toEqual([
    [1, 100, true],
    [2, 300, false],
  ]);
  expect([alive(), await coins()]).toEqual([[], 800]);
});

test('a fish that was caught before it arrived dies when it arrives', async () => {
  // No fish has this id yet, so the catch is kept for ten seconds and tried again whenever the
  // room tidies up.
  caught({ ID: 1, Score: 5 });
  clock.play(2, 20);
  comes(1);
  comes(2);
  clock.play(2, 60);
  expect([alive(), await coins()]).toEqual([[2], 505]);
});

test('a fish that has got the number of a caught one can be caught, too, but no fish is caught twice', async () => {
  for (const Score of [30, 40]) {
    comes(1);
    // The room must tidy up while the new fish is alive. Only then is its id taken off the list of
    // caught ones, and the second round can pay 40 after the first has paid 30.
    clock.play(2, 60);
    caught({ ID: 1, Score }, { ID: 1, Score });
    caught({ ID: 1, Score });
  }
  expect([alive(), await coins()]).toEqual([[], 570]);
});

test('if a show fails, the win is still paid and the fish dies', () => {
  room.effectDownLayer.onFishDead = () => {
    throw new Error('no show');
  };
  comes(1);
  caught({ ID: 1, Score: 40 });
  // The balance is read without moving the clock, because a failing show pays the claim at once.
  expect([alive(), GameSceneData.getPlayerScore(0)]).toEqual([[], 540]);
});

test('the white tiger pays gold and an item for a hit', async () => {
  const before = BagData.getItemCnt(ItemId.Lamp);
  hear('WorldBossCrashReq', { ChairID: 0, AwardScore: 50, Award: { ID: ItemId.Lamp, Counts: 2 } });
  expect([BagData.getItemCnt(ItemId.Lamp) - before, await coins()]).toEqual([2, 550]);
});
