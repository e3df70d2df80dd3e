/*
 * Checks how a sea of fish behaves over time by feeding it records like those of the server,
 * playing a hand-driven clock, and reading back places, lists of fish and a log of what the room
 * was told. Before each test a new clock, log, scene and layer are made. The layer joins a fake
 * room whose answers depend on `isFrozen` and whose callbacks write into `calls`. A test may open
 * a second sea, which shares the clock, the frost and the log with the first, to compare early and
 * late players.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { FishItemInfo } from '#cache/proto/schema';
import { arrival, useContent } from '#common/testing/content';
import { PlayerRecord } from '#data/PlayerRecord';
import { cacheRoomInfo } from '#data/room/kinds';
import { type SeatPlayerInfo, state } from '#data/room/state';
import { loadTables } from '#data/testing/content';
import { Collider } from '#engine/collision/Collider';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import fishCoupons from '../../../../resources/Prefabs/room/fishCoupons';
import { fakeRoom } from '../testing/fakeRoom';
import { ModuleFishLayer } from './ModuleFishLayer';

/**
 * Kept in a constant because tests read which tracks were started. `beforeEach` doesn't clear it,
 * so tests that compare the full list of calls clear it first.
 */
const music = vi.spyOn(AudioManager, 'music').mockReturnValue();
vi.spyOn(AudioManager, 'sound').mockReturnValue();

let clock: ManualClock;
/**
 * The fake room reads this at the moment it is asked, so a test starts or ends a frost by
 * assigning it, without building a new sea.
 */
let isFrozen: boolean;
/**
 * Holds what the room was told, in order. Tests compare whole arrays, so the sequence of
 * announcements, music and departures counts too.
 */
let calls: string[];
let layer: ModuleFishLayer;

beforeAll(async () => {
  await loadTables();
  const frames = Array.from({ length: 12 }, (_, i) => `clownfish_${i}`);
  const animations = { run: { duration: 1 }, animation: { duration: 1 } };
  useContent({
    prefabs: { 'Prefabs/room/fishCoupons': fishCoupons },
    atlases: { 'Game/fishuv/fishgroup1': frames },
    skeletons: {
      'SpineFish/dragonfish': { animations } as object,
      'res/ani/newfishani/fish_dragon': { animations } as object,
      'res/ani/newfishani/longshendaj': { animations } as object,
      'res/ani/newfishani/coming': { animations: { animation: { duration: 2 } } } as object,
    },
  });
});

beforeEach(() => {
  clock = ManualClock.install();
  isFrozen = false;
  calls = [];
  // The seats and the background flag outlive a test, because they belong to imported modules.
  // Left as they were, a turned sea or a hidden game would carry over into the next test.
  state.players[2] = null;
  GlobalManager.isEnterBackGround = false;
  cacheRoomInfo({ GameName: 'by', Level: 1 });
  // The scene has to exist before `openSea`, which attaches the layer with `stage.scene?.` and
  // would silently leave it outside without one.
  stage.show('sea', new Node());
  layer = openSea();
});

function openSea(): ModuleFishLayer {
  const made = new Node().addComponent(ModuleFishLayer);
  // `frozenFor` gives back the whole step during a frost and 0 otherwise, so a step is either
  // fully frozen or not at all.
  const room = fakeRoom({
    control: made,
    items: { frozenFor: (last: number) => (isFrozen ? last : 0), chkIsBingDong: () => isFrozen },
    scenery: { chkMusic: () => void calls.push('music of the room') },
    // In this test, the winnings of any catch have been shown after 17 seconds.
    turns: { whenFree: (told: () => void) => made.scheduleOnce(told, 17) },
    high: { onBossComing: ({ kindId }: { kindId: number }) => void calls.push(`boss ${kindId}`), onNianshouComing() {} },
  });
  // The layer drops the lock in `end`, for fish that flee or run out of time, but not in
  // `removeDeadFish`. An entry such as "1 is gone" therefore means that a fish left, not that it
  // was caught.
  room.items.lock.drop = (id) => void calls.push(`${id} is gone`);
  // `join` sets the room and the watch over bosses, which adding a fish and each update rely on,
  // so it comes before both.
  made.join(room);
  stage.scene?.addChild(made.node);
  made.schedule((dt) => made.doUpdate(dt));
  return made;
}

/** A fish that swims from left to right at 93.6 units a second, and is on the screen from its 3rd to its 16th second. */
const fish = (more: Partial<FishItemInfo> = {}): FishItemInfo => {
  // `CreateTime` is in milliseconds and read at the call, so a fish is new at that moment unless
  // `more` says otherwise. The fixed ID 7 is the one that `place` looks for.
  return { ID: 7, KindID: 1, Path: 75, LifeTime: 20, CreateTime: clock.now(), Params: [], ...more };
};
const place = (sea = layer) => Math.round(sea.getWorldPos(7).x);
/**
 * The expected x after a number of seconds on path 75: after 5 seconds it is -234 + 506 = 272.
 */
const at = (seconds: number) => Math.round(-234 + 101.2 * seconds);

test('players who join later, also after a freeze, and players whose device slept see a fish in the same place', () => {
  const record = fish();
  layer.addFish(record);
  clock.play(5);
  isFrozen = true;
  clock.play(4);
  // After 9 seconds on the clock the fish has swum for only 5, so it still is at 272.
  expect(place()).toBe(at(5));
  isFrozen = false;
  clock.play(1);
  // The server adds the time of a freeze to the time when a fish was created.
  const late = openSea();
  // The late sea knows nothing of the frost. The 4000 ms added to `CreateTime` turn its 10 seconds
  // on the clock into an age of 6, the same as in the first sea.
  late.onSceneInited([{ ...record, CreateTime: (record.CreateTime ?? 0) + 4000 }], () => calls.push('inside'));
  clock.play(1);
  expect([place(), place(late), calls]).toEqual([at(7), at(7), ['inside']]);
  // The time passes without frames here, so the next short play has to make up for all of it: 7 +
  // 5 + 0.1 = 12.1 seconds of swimming.
  clock.pass(5);
  clock.play(0.1);
  expect(Math.abs(place() - at(12.1))).toBeLessThan(3);
});

test("frost doesn't stop a boss that has a place of its own, and doesn't make it stay longer", () => {
  layer.addFish(fish({ KindID: 4000, LifeTime: 10 }));
  clock.play(1);
  const before = place();
  isFrozen = true;
  clock.play(2);
  // 60 units in 2 frozen seconds, so the boss goes on at 30 units a second.
  expect(place() - before).toBe(60);
  // The frost lasts until the end, so 9.5 of these 10.5 seconds are frozen. If they extended the
  // life of 10 seconds, the boss would still be here.
  clock.play(7.5);
  expect(layer.getAllFishes()).toEqual([]);
});

test('a year beast that stands still on its way leaves when its time is over', () => {
  layer.addFish(fish({ KindID: 1450, LifeTime: 30 }));
  clock.play(29.5);
  // `getAllFishes` hands out the list of the shoal itself and not a copy, so the number is taken
  // before the clock moves on.
  const there = layer.getAllFishes().length;
  clock.play(1);
  expect([there, layer.getAllFishes().length]).toEqual([1, 0]);
});

test.each([
  [{ KindID: 1, Type: 56 }, 116],
  [{ KindID: 1, Type: 31 }, 4000],
  [{ KindID: 1, Type: 36 }, 4500],
  [{ KindID: 1650 }, 4300],
  [{ KindID: 1455 }, 1450],
])('a record %j brings kind %i', (record, kind) => {
  layer.addFish(fish(record));
  // `chkFishIsAlone` tells whether no fish of the kind is in the sea, so false means that it has
  // come.
  expect([layer.chkFishIsAlone(kind), layer.getFishByKindId(kind).length]).toEqual([false, 1]);
});

test('players on the other side of the table see the sea turned by 180 degrees', () => {
  layer.addFish(fish({ PointY: 50 }));
  clock.play(4);
  const { x, y } = layer.getWorldPos(7);
  state.players[2] = { UserID: PlayerRecord.UserID(), ChairID: 2 } as SeatPlayerInfo;
  // The turn takes effect with the next update, so one frame is played. The fish swims about 1.7
  // units in it, which is why x is compared with a tolerance of 5 while y has to match closely.
  clock.play(1 / 60);
  expect(layer.getWorldPos(7).x).toBeCloseTo(stage.width - x, -1);
  expect(layer.getWorldPos(7).y).toBeCloseTo(stage.height - y);
});

test('fish loop in the middle of wide screens, too', () => {
  // The stage is shared by all tests, so its size is remembered here and restored at the end.
  const { width, height } = stage.frame;
  stage.resize(2000, 1000);
  layer.addFish(fish({ Path: 135, LifeTime: 60, Params: [0, 8, 44, 8, 2, 667, 1000, 417, 400, 917, 400, 667, 1000] }));
  clock.play(8);
  const places = Array.from({ length: 44 }, () => {
    clock.play(1);
    return layer.getWorldPos(7).x;
  });
  // The middle between the leftmost and the rightmost of 44 places, taken a second apart, shows
  // where the loop is centred without knowing its shape.
  const middle = (Math.min(...places) + Math.max(...places)) / 2;
  expect(Math.abs(middle - stage.width / 2)).toBeLessThan(10);
  stage.resize(width, height);
});

test('a fish leaves when its time is over, and a caught fish dies only once', () => {
  layer.onSceneInited([fish({ ID: 1, LifeTime: 2 }), fish({ ID: 2 })], () => {});
  clock.play(2.1);
  expect([layer.getAllFishes().length, calls]).toEqual([1, ['1 is gone']]);
  const [caught] = layer.getFishById(2);
  if (!caught) throw new Error('the fish must still be alive');
  // Takes the fish out of the shoal, so lookups by id find nothing from here on, but its node
  // lives on in `going` until its dying is over. That is why it is still valid after 0.5 seconds
  // and destroyed 2 seconds later.
  layer.removeDeadFish(caught);
  caught.onDead(3);
  // A second death must change nothing: the owner stays at chair 3.
  caught.onDeadSelf();
  expect([caught.chkIsLive(), caught.ownerChairId, caught.node.getComponents(Collider)]).toEqual([false, 3, []]);
  expect([layer.getFishById(2), layer.getWorldPos(2)]).toEqual([[], { x: -1000, y: -1000 }]);
  clock.play(0.5);
  expect(caught.isValid).toBe(true);
  clock.play(2);
  expect([caught.isValid, layer.node.children]).toEqual([false, []]);
});

test('a called fish waits for its show, and then catches up with its time', () => {
  layer.addFish(fish({ OutType: 4, ChairID: 1 }));
  const [called] = layer.getFishById(7);
  clock.play(3);
  // The called fish waits hidden at the place of 20/3 seconds, a third of its life of 20, and
  // doesn't move during these 3 seconds.
  expect([called?.chkIsSpecialCallFish(), called?.node.active, place()]).toEqual([true, false, at(20 / 3)]);
  layer.setSpecialCallFishToNormal(7);
  clock.play(0.5);
  expect([called?.chkIsSpecialCallFish(), called?.node.active]).toEqual([false, true]);
  clock.play(7);
  // The 3 seconds of waiting count as well: 3 + 0.5 + 7 = 10.5 seconds on top of the 20/3 that it
  // was ahead.
  expect(Math.abs(place() - at(20 / 3 + 10.5))).toBeLessThan(3);
});

test('the Rock Star appears after his announcement each time that he comes, but at once for players who join later', async () => {
  cacheRoomInfo({ GameName: 'by', Level: 4 });
  const star = { KindID: 1100, Path: 0, LifeTime: 6 };
  const seen = () => layer.getFishByKindId(1100).map((king) => [king.node.active, king.chkIsSpecialCallFish()]);
  const story = [];
  for (let i = 0; i < 2; i++) {
    layer.addFish(fish(star));
    await arrival();
    // The states are taken 1.8, 2.2, 5.9 and 6.2 seconds after the arrival: hidden, visible, still
    // visible, and gone after a life of 6.
    for (const seconds of [1.8, 0.4, 3.7, 0.3]) {
      clock.play(seconds);
      story.push(seen());
    }
  }
  const once = [[[false, true]], [[true, false]], [[true, false]], []];
  expect(story).toEqual([...once, ...once]);
  // `onSceneInited` adds fish without `bring`, which `addFish` calls for a newcomer, so nothing
  // holds the king back here.
  layer.onSceneInited([fish(star)], () => {});
  expect(seen()).toEqual([[true, false]]);
});

test('players who join while a beaten boss strikes see it without an announcement, and their shots fly through it', () => {
  cacheRoomInfo({ GameName: 'by', Level: 4 });
  const star = (hit: number) => fish({ KindID: 1100, Path: 0, CreateTime: clock.now() - 9000, LifeTime: 60, Params: [hit, 3, 0, 0, 0] });
  const story = [2, 3].map((hit) => {
    const sea = openSea();
    sea.onSceneInited([star(hit)], () => {});
    // `splice(0)` empties the log while reading it, so the second sea doesn't see the announcement
    // of the first.
    return [sea.getFishByKindId(1100).map((king) => king.chkInVisible()), calls.splice(0)];
  });
  expect(story).toEqual([
    [[false], ['boss 1100']],
    [[true], []],
  ]);
});

test('a boss that a player calls is announced like any other, and stays as long', async () => {
  cacheRoomInfo({ GameName: 'by', Level: 4 });
  layer.addFish(fish({ KindID: 1100, Path: 0, LifeTime: 6, OutType: 4, ChairID: 1 }));
  await arrival();
  clock.play(1);
  layer.setSpecialCallFishToNormal(7);
  clock.play(1.5);
  // `calls` is one growing array, so its length is noted now, 2.5 seconds after the arrival. The
  // announcement comes in the 3 seconds that follow, and at 5.5 seconds the boss is still within
  // its life of 6.
  const early = calls.length;
  clock.play(3);
  expect([early, calls, layer.getFishById(7).length]).toEqual([0, ['boss 1100'], 1]);
});

test('the tags of a called fish appear and grow together with it', async () => {
  // Kind 39 gets its tag only with `Times` above 0.
  layer.addFish(fish({ KindID: 39, Times: 3, OutType: 4, ChairID: 1 }));
  await arrival();
  // The first size is 0 and not undefined, so the tag already exists while its fish waits. The
  // fish is released before the second step, and half a second later the tag has a quarter of its
  // size.
  const sizes = [0.1, 0.5, 3].map((seconds, i) => {
    if (i === 1) layer.setSpecialCallFishToNormal(7);
    clock.play(seconds);
    return layer.node.children.find(({ name }) => name === 'coupons')?.scaleX;
  });
  expect(sizes).toEqual([0, expect.closeTo(0.25), 1]);
});

test('when the marshal comes, the other fish swim on along their ways ten times as fast, but not those that come later', () => {
  cacheRoomInfo({ GameName: 'temple', Level: 1 });
  layer.addFish(fish());
  layer.addFish(fish({ ID: 8, KindID: 4200 }));
  clock.play(5);
  layer.addFish(fish({ ID: 9, Type: 16 }));
  clock.play(0.5);
  // Fish 7 swam normally for 5 seconds, and then half a second at ten times the pace: 5 + 0.5 × 10
  // = 10.
  expect(Math.abs(place() - at(10))).toBeLessThan(25);
  layer.addFish(fish({ ID: 10 }));
  // Another 1.2 seconds count as 12 for fish 7, which brings it to 22 and past its life of 20.
  // Fish 8 came before the marshal too, but its kind isn't hurried, and fish 10 stands behind him
  // in the list.
  clock.play(1.2);
  expect([layer.getAllFishes().map(({ fishId }) => fishId), calls]).toEqual([
    [8, 9, 10],
    ['boss 4200', '7 is gone'],
  ]);
  expect(Math.abs(layer.getWorldPos(10).x - at(1.2))).toBeLessThan(3);
});

test('a formation drives away all fish but a few kinds', () => {
  layer.addFishGroup({ Info: [fish({ ID: 1 }), fish({ ID: 2, KindID: 46 }), fish({ ID: 3, OutType: 9 })] });
  // Two of the three records become fish. Their kinds have to be outside of `fearless` for the
  // formation to empty the sea.
  expect(layer.getAllFishes()).toHaveLength(2);
  layer.onYuZhenLaiXi();
  expect(layer.getAllFishes()).toEqual([]);
  layer.addFishSpread({ Info: [1, 2, 3, 4].map((ID) => fish({ ID, CircleX: 600, CircleY: 400 })) });
  clock.play(3);
  // Only the direction from the centre at 600, 400 counts. Rounding first turns tiny deviations
  // into 0, so the four fish show up a quarter turn apart.
  const spread = [1, 2, 3, 4]
    .map((id) => layer.getWorldPos(id))
    .map(({ x, y }) => [Math.sign(Math.round(x - 600)), Math.sign(Math.round(y - 400))]);
  expect(spread).toEqual([
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ]);
});

test('a boss is announced with its music, and when the last boss has gone, the music of the room returns', () => {
  layer.addFish(fish({ KindID: 46, ID: 1 }));
  layer.addFish(fish({ KindID: 22, ID: 2 }));
  expect([calls, music.mock.lastCall]).toEqual([['boss 46'], ['effect/bbgm4']]);
  const [boss] = layer.getFishById(1);
  if (boss) layer.removeDeadFish(boss);
  // Fish 22 is still in the sea, but it isn't a boss and doesn't hold the music back.
  expect(calls).toEqual(['boss 46', 'music of the room']);
  music.mockClear();
  // Players who join while the boss is there see its announcement, too.
  layer.addFish(fish({ KindID: 46, ID: 3, CreateTime: clock.now() - 9000 }));
  expect([calls.at(-1), music.mock.lastCall]).toEqual(['boss 46', ['effect/bbgm4']]);
});

test.each([
  ['a Kirin', 1400, 5, 7, 5],
  ['the black tortoise', 6200, 5, 7, 0],
  ['Lady Skeleton', 4500, 4, 6, 5],
  ['the monkey king', 4300, 16, 18, 0],
])('%s keeps its music until its show is over, and then the music of the room returns', (_name, KindID, before, after, fled) => {
  // Selects the room for the row: these two kinds are tested in the temple, the others at level 4.
  const isInTemple = KindID === 4500 || KindID === 4300;
  cacheRoomInfo(isInTemple ? { GameName: 'temple', Level: 1 } : { GameName: 'by', Level: 4 });
  const told = () => calls.filter((call) => call.startsWith('music')).length;
  layer.addFish(fish({ KindID, ID: 1 }));
  const [caught] = layer.getFishById(1);
  if (caught) layer.removeDeadFish(caught);
  clock.play(before);
  expect(told()).toBe(0);
  clock.play(after - before);
  expect(told()).toBe(1);
  layer.addFish(fish({ KindID, ID: 2 }));
  // The second one flees instead of being caught, which `end` passes on to the watch over bosses.
  // `fled` is the number of seconds that the music then still lasts. With 0 it changes at once, so
  // the count is already 2 before the clock moves.
  layer.onYuZhenLaiXi();
  expect(told()).toBe(fled > 0 ? 1 : 2);
  clock.play(fled);
  expect(told()).toBe(2);
});

test.each([
  [[0, 3], 'bg/L_Bgm1'],
  [[2, 3], 'bg/L_Bgm2'],
])('the dragon that was beaten %j times has the music of its current shape', async (Params, track) => {
  cacheRoomInfo({ GameName: 'by', Level: 4 });
  music.mockClear();
  layer.onSceneInited([fish({ KindID: 1810, Params, CreateTime: clock.now() - 9000 })], () => {});
  await arrival();
  // Comparing the whole list also rules out that another track was started first.
  expect(music.mock.calls).toEqual([[track]]);
});

test('a boss that is caught before its announcement is still announced, but the room keeps its own music', () => {
  cacheRoomInfo({ GameName: 'by', Level: 3 });
  layer.addFish(fish({ KindID: 313, ID: 1 }));
  clock.play(2);
  const [boss] = layer.getFishById(1);
  if (boss) layer.removeDeadFish(boss);
  music.mockClear();
  clock.play(6);
  // The music of the room is told at the catch, and the announcement follows later without
  // starting a track of its own.
  expect([calls, music.mock.calls]).toEqual([['music of the room', 'boss 313'], []]);
});

test('fish keep coming while the game is hidden, and none is kept longer than its time', () => {
  GlobalManager.isEnterBackGround = true;
  for (let i = 0; i < 100; i++) {
    layer.addFish(fish({ ID: i }));
    // No frames pass, so only the sweep in `addFish` can remove fish. With one fish a second and a
    // life of 20 seconds, about 20 remain.
    clock.pass(1);
  }
  expect(layer.getAllFishes().length).toBeLessThan(22);
  layer.addFish(fish({ ID: 100, KindID: 46, OutType: 4 }));
  // While the game is hidden, a called boss is neither announced nor made to wait for a show.
  expect([calls.filter((call) => call.startsWith('boss')), layer.getFishById(100)[0]?.chkIsSpecialCallFish()]).toEqual([[], false]);
  GlobalManager.isEnterBackGround = false;
  clock.play(0.1);
  expect(layer.getWorldPos(95).x).toBeCloseTo(at(5.1), -1);
});

test.each([
  [[1, 2, 3], 61],
  [[1, 2, 3, 8], 62],
  [[1, 2, 3, 11], 63],
  [[1, 2, 3, 4, 5], 64],
  [[5, 1], 5],
  [[], 0],
])('fish %j with one id count as kind %i', (kinds, whole) => {
  // The records keep the default ID 7, so they count as one catch. Kinds 5 and 1 form no
  // combination and give 5, and an id without fish gives 0.
  layer.addFishGroup({ Info: kinds.map((KindID) => fish({ KindID })) });
  expect(layer.getFishKindIdById(7)).toBe(whole);
});

test('automatic aim takes the most valuable fish that can be seen', () => {
  // Fish 3 is 5 seconds old and on the screen, while the others start left of it at -234. Five
  // seconds later fish 2 can be seen as well and is worth more.
  layer.addFishGroup({ Info: [fish({ ID: 1 }), fish({ ID: 2, KindID: 46 }), fish({ ID: 3, KindID: 34, CreateTime: clock.now() - 5000 })] });
  expect(layer.getMaxFishById()?.fishId).toBe(3);
  clock.play(5);
  expect(layer.getMaxFishById()?.fishId).toBe(2);
});

test('outside shells are told which fish are bosses, which can be seen, and which are caught together', () => {
  layer.addFishGroup({
    Info: [fish({ ID: 1 }), fish({ ID: 2, KindID: 22 }), fish({ ID: 3, KindID: 46 }), fish({ ID: 4, KindID: 12, Type: 12 })],
  });
  expect([layer.checkIsBoss(46)?.kindId, layer.checkIsBoss(22), layer.getBossFishesInScreen()]).toEqual([46, null, 0]);
  clock.play(5);
  expect([layer.getBossFishesInScreen(), layer.chkFishByType(12), layer.chkFishByType(5)]).toEqual([1, true, false]);
  // Both lists hold ids, not kinds. The net takes kinds up to 9, which leaves fish 1, and the
  // other list has no limit.
  expect([layer.getNewYiWangDaJin(), layer.getShenShuiZhadan()]).toEqual([[1], [1, 2, 3, 4]]);
});
