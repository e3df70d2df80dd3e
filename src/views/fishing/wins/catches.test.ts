/*
 * Plays catches through `Shows` in a fake room and checks when the ledger pays them and what the
 * canvas shows meanwhile. `catches` books a score as owed and hands the claim to `shows.play` with
 * the steps from `stepsOf`; the ledger's callback then writes each payment into `paid`. Tests move
 * time with `clock.play` and let loaded content come in with `await arrival()`, so longer shows
 * need both in turn. Some tests leave the shows aside and check coins and numbers directly.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { arrival, useContent } from '#common/testing/content';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import type { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import type { FishRow } from '#rules/Tables';
import bossEnd from '../../../../resources/Prefabs/bossEnd';
import bigWin from '../../../../resources/Prefabs/room/bigWin';
import ZhuanPan from '../../../../resources/Prefabs/ZhuanPan';
import WinSpCardFish from '../../../../resources/Win1/WinSpCardFish';
import { Ledger } from '../catches/Ledger';
import { coinPlaces } from '../payout/coinPlaces';
import { Numbers } from '../payout/Numbers';
import { Payout } from '../payout/Payout';
import { WinSpCardFish as CardGame } from '../prizes/WinSpCardFish';
import type { Turns } from '../room/Turns';
import { fakeRoom } from '../testing/fakeRoom';
import { BigWin } from './BigWin';
import { ModuleQiCaiJinLi } from './ModuleQiCaiJinLi';
import { Shows } from './Shows';
import { stepsOf } from './steps';
import { ZhuanPanAni } from './ZhuanPanAni';

/**
 * The player is user 7, whose entry in `Info` has no `ChairID` and so stands for chair 0.
 */
const own = 0;
const other = 1;
const angel = 310;

let clock: ManualClock;
let canvas: Node;
let paid: [chair: number, score: number][];
let ledger: Ledger;
let shows: Shows;
let turns: Turns;

beforeEach(() => {
  clock = ManualClock.install();
  useContent({
    prefabs: {
      'Prefabs/bossEnd': bossEnd,
      'Prefabs/room/bigWin': bigWin,
      'Prefabs/ZhuanPan': ZhuanPan,
      'Win1/WinSpCardFish': WinSpCardFish,
    },
  });
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7 });
  GameSceneData.clearPlayerData();
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7 }, { ChairID: other, UserID: 8 }] });
  // The callback holds this test's own array. If it pushed to `paid` itself, a late payment from
  // an earlier test would land in the next test's list.
  const booked: typeof paid = [];
  paid = booked;
  ledger = new Ledger((chair, score) => booked.push([chair, score]));
  canvas = new Node();
  stage.show('room', canvas);
  // Signs and plates both go to the canvas, so `counts` finds them with one search. `payOut` does
  // nothing here, because payments are read from the ledger.
  const room = fakeRoom({ high: { payOut: () => {}, signs: canvas, plates: canvas } }, canvas);
  turns = room.turns;
  shows = new Shows(canvas, room);
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

/**
 * Lets a chair catch a fish. `quietUntil` is 1500 ms ahead, as long as the fanfare of a great
 * catch, and a plate that appears before then makes no sound.
 */
function catches(chair: number, score: number, kind = angel, death = 0, inTemple = false, params: number[] = []): void {
  const claim = ledger.owe(chair, score);
  const win = {
    claim,
    chair,
    score,
    runeScore: 0,
    times: 1,
    fishId: 1,
    kind,
    name: 'art_119',
    quietUntil: clock.now() + 1500,
    params,
    at: { x: 0, y: 0 },
  };
  // `isPart` is left out, so the rows for partial payments never match. The tiger's `hitPlate`
  // comes from a row without that flag.
  shows.play(win, stepsOf(kind, death, inTemple));
}
/**
 * Counts the great wins and the plates on the canvas, in this order.
 */
const counts = () => [BigWin, ZhuanPanAni].map((type) => canvas.getComponentsInChildren<Component>(type).length);

test("a great win is paid when it has been counted up, but another player's is paid at once", async () => {
  catches(own, 900);
  catches(other, 500);
  await arrival();
  // The clock hasn't been played yet, so the other player's win doesn't wait for any counting.
  expect(paid).toEqual([[other, 500]]);
  clock.play(2);
  expect(paid).toEqual([
    [other, 500],
    [own, 900],
  ]);
});

test('the win of Lady Skeleton counts up for everybody at the table, after its catcher was paid', async () => {
  catches(other, 500, GreatFish.LadySkeleton);
  // The storm comes before the payment, and its content has to load first. So each round lets
  // content arrive and then plays one second, until the win is paid or 20 rounds are over.
  for (let i = 0; i < 20 && paid.length === 0; i++) {
    await arrival();
    clock.play(1);
  }
  // The steps after `pay` load content of their own. A plate doesn't hold up the next step, so it
  // and the great win are there together.
  await arrival();
  expect([counts(), paid]).toEqual([[1, 1], [[other, 500]]]);
});

test('only one great win is shown at a time; the second one is paid together with its plate', async () => {
  catches(own, 900);
  catches(own, 70);
  await arrival();
  // 900 isn't paid yet because its window is still counting. 70 doesn't queue for that window.
  expect([counts(), paid]).toEqual([[1, 1], [[own, 70]]]);
});

test('the plate of a golden pig appears after the banner in its place has gone', async () => {
  catches(other, 500, GreatFish.GoldenPig);
  const plates = async (seconds: number) => {
    clock.play(seconds);
    await arrival();
    return counts()[1];
  };
  // The elements are evaluated from left to right, so the second call goes on where the first
  // stopped: no plate after 8 seconds, one after 9.
  expect([await plates(8), await plates(1), paid]).toEqual([0, 1, [[other, 500]]]);
});

test.each([
  ['at once has no gong: the fish itself was loud enough', GreatFish.LittleTiger, 0],
  ['later has one', GreatFish.GoldenPig, 1],
])('the plate of a great catch that comes %s', async (_when, kind, gongs) => {
  const sound = vi.spyOn(AudioManager, 'sound');
  catches(other, 500, kind);
  // Eleven seconds are enough for the pig's plate, which takes more than eight. The tiger's plate
  // is its first step and falls into the quiet time.
  for (let i = 0; i < 11; i++) {
    await arrival();
    clock.play(1);
  }
  expect(sound.mock.calls.filter(([name]) => name === AudioManager.GAME_SFX.caiJinPan)).toHaveLength(gongs);
});

test('the day’s surprise is offered once after the plates of bosses, and not after a hit for which a boss pays', () => {
  const surprise = vi.spyOn(LNotificationCenter, 'postNotification');
  // With any configuration returned, every kind counts as a boss here, so only the kind of plate
  // can make the difference.
  vi.spyOn(FuncCfg, 'getBossCfg').mockReturnValue({} as never);
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 3 });
  catches(own, 900, GreatFish.PalaceQueen);
  catches(own, 70, GreatFish.PalaceQueen);
  clock.play(8);
  // The tiger pays for hits, which aren't its end. So they don't bring the surprise.
  catches(own, 20, GreatFish.WhiteTiger);
  clock.play(8);
  expect(surprise.mock.calls).toEqual([[NotifyKey.checkJxLBInfo]]);
  // `restoreAllMocks` doesn't reset the room info, so later tests would otherwise run in this
  // room.
  GameSceneData.cacheRoomInfo(null);
});

test('a great win waits until the one before has been shown; of another seat only the first is shown', async () => {
  const cases = () => canvas.getComponentsInChildren(ModuleQiCaiJinLi).length;
  const duck = GreatFish.LuckyDuck;
  catches(own, 900, duck);
  catches(own, 70, duck);
  catches(other, 500, duck);
  catches(other, 50, duck);
  const told: typeof paid = [];
  // Each callback copies what its chair has been paid by then. A callback that came too early
  // would miss a win, and `told` would differ from `paid` at the end.
  for (const chair of [own, other]) turns.whenFree(() => told.push(...paid.filter(([one]) => one === chair)), { chair });
  await arrival();
  // One show runs for each seat. The own 70 waits for its turn, while the other player's 50 is
  // paid without a show.
  expect([cases(), paid]).toEqual([2, [[other, 50]]]);
  for (let i = 0; i < 50; i++) {
    clock.play(1);
    await arrival();
    expect(cases()).toBeLessThanOrEqual(2);
  }
  // `sort` without a comparison orders numbers as text, which is why 500 stands before 70.
  expect(paid.map(([, score]) => score).sort()).toEqual([50, 500, 70, 900]);
  // A callback that waits for a seat's turn comes after all earlier wins of that seat.
  expect(told.sort()).toEqual(paid.sort());
});

test('if a window opens while the marshal is fed, his multiple is shown when the window has closed', async () => {
  const [fed, inTemple] = [16, true];
  const window = new Node();
  catches(own, 900, GreatFish.Marshal, fed, inTemple);
  // The window comes after the catch, so the feast has already begun and only the step after it is
  // held back.
  turns.holdWinsFor(window);
  const multiples = async () => {
    clock.play(2);
    await arrival();
    return canvas.getComponentsInChildren(ModuleQiCaiJinLi).length;
  };
  const before = await multiples();
  window.destroy();
  expect([before, await multiples()]).toEqual([0, 1]);
});

test.each([
  ['is taken away', () => canvas.destroyAllChildren()],
  ['goes with its scene', () => stage.show('lobby', new Node())],
])('a show that %s still pays, and only once', async (_how, breaks) => {
  catches(own, 900);
  await arrival();
  breaks();
  // Ten more seconds give a leftover timer the chance to pay again, which the exact list would
  // reveal.
  clock.play(10);
  expect(paid).toEqual([[own, 900]]);
});

test("a show that can't be loaded still pays", () => {
  // `done` is called at once with an error, so this test needs no `arrival`.
  vi.spyOn(assets, 'load').mockImplementation((_kind, _path, done) => done(new Error('no such file'), null));
  catches(own, 900);
  clock.play(1);
  expect(paid).toEqual([[own, 900]]);
});

// The numbers rise by one along a row, and each new row starts one higher than the last. Rows have
// five coins, or ten in the temple: the sixth of 6 coins gets 3, as does the eleventh of 12 in the
// temple. Outside the temple, 20 coins are cut to 10.
test.each([
  [3, false, [2, 3, 4]],
  [6, false, [2, 3, 4, 5, 6, 3]],
  [20, false, [2, 3, 4, 5, 6, 3, 4, 5, 6, 7]],
  [12, true, [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 3, 4]],
])('%i coins, in the temple: %s, fly in this order', (count, isTemple, order) => {
  expect(coinPlaces(count, isTemple).map(({ index }) => index)).toEqual(order);
});

const fish = (effect1: number) => ({ effect1, coinsfont: 1 }) as FishRow;

test('every coin makes a sound at the purse, the first one shows the gain, and coins are used again', () => {
  const heard: string[] = [];
  const template = (type: typeof Label | typeof Sprite) => {
    const node = new Node();
    node.addComponent<Label | Sprite>(type);
    node.active = false;
    return node;
  };
  const [numbers, coins] = [new Node(), new Node()];
  canvas.addChild(numbers);
  canvas.addChild(coins);
  const looks = { gold: template(Label), silver: template(Label), coin: template(Sprite), numbers, coins };
  const payout = new Payout(looks, {
    getIconWorldPos: () => ({ x: 40, y: 40 }),
    doCoinAni: (chair) => heard.push(`ring ${chair}`),
    doCoinAddAni: (gain, chair) => heard.push(`+${gain} ${chair}`),
  });
  const settle = () => {
    // `Payout` moves by its own `update` and not by the clock. 200 frames are a little more than
    // three seconds.
    for (let i = 0; i < 200; i++) payout.update(1 / 60);
  };
  payout.show({ x: 600, y: 300 }, other, 240, fish(6));
  settle();
  expect(heard).toEqual(['ring 1', '+240 1', ...Array(5).fill('ring 1')]);
  for (let i = 0; i < 12; i++) payout.show({ x: 600, y: 300 }, own, 240, fish(10));
  settle();
  // Twelve gains of ten coins ask for 120, but the layer ends with 51 nodes. Coins that have
  // arrived stay there, inactive.
  expect([coins.children.length, coins.children.some(({ active }) => active)]).toEqual([51, false]);
  payout.show({ x: 600, y: 300 }, 3, 240, fish(2));
  settle();
  expect(heard.filter((one) => one.endsWith('3'))).toEqual([]);
});

test.each([0, 1])("a number at the edge of the screen is moved, so that the buttons don't cover it: side %i", (side) => {
  const [layer, template] = [new Node(), new Node()];
  template.addComponent(Label);
  const numbers = new Numbers(layer, template, 1);
  numbers.pop(2_430_000, side * stage.width, 300, 1);
  // Returns how far the number's outer edge is from the middle of the screen. The scale may change
  // while the number pops up, so the largest of 20 values counts. It must come right up to the
  // limit, 180 from the edge.
  const reach = () => {
    numbers.update(0.1);
    const { x, width, scaleX } = layer.children[0] as Node;
    return Math.abs(x - stage.width / 2) + (width * scaleX) / 2;
  };
  expect(Math.max(...Array.from({ length: 20 }, reach))).toBeCloseTo(stage.width / 2 - 180);
});

test('a game of cards closes by itself soon after its last card, and then its win is shown', async () => {
  catches(own, 900, 750, 53);
  await arrival();
  const [game] = canvas.getComponentsInChildren(CardGame);
  for (const card of game?.cards.keys() ?? []) game?.btnOpenBeike(null, `${card}`);
  clock.play(5.5);
  // If no game had opened, this would be undefined and not false, so the test would fail then,
  // too.
  expect(game?.isValid).toBe(false);
  await arrival();
  expect(counts()).toEqual([0, 1]);
});

test('when the last heart is lost in a game of cards, all other cards are shown at once and bring nothing', async () => {
  const [joker, coins] = [3, 1];
  // The parameters are pairs, one for each of twelve cards: two jokers, then ten cards with 50
  // coins. The jokers cost the hearts, so the ten others turn grey and the score stays 0.
  catches(own, 0, 750, 53, false, [joker, 0, joker, 0, ...Array.from({ length: 10 }, () => [coins, 50]).flat()]);
  await arrival();
  const [game] = canvas.getComponentsInChildren(CardGame);
  for (const card of ['0', '1']) game?.btnOpenBeike(null, card);
  clock.play(1.3);
  expect([game?.cards.filter(({ node }) => node.color === 0x9a9aa8).length, game?.fenLb.string]).toEqual([10, '0']);
});

test('a game only opens when the one before has ended and shown its win, and then it has its full time', async () => {
  catches(own, 900, GreatFish.JokerFish, FishRole.JokerFish);
  catches(own, 70, GreatFish.JokerFish, FishRole.JokerFish);
  const times: string[] = [];
  for (let i = 0; i < 90; i++) {
    await arrival();
    // The time is noted before the second is played, so entry 20 shows 60 - 20 = 40. Two games
    // open at once would give a text with a comma, and no game gives an empty one.
    times.push(
      canvas
        .getComponentsInChildren(CardGame)
        .map(({ time }) => time.string)
        .join(),
    );
    clock.play(1);
  }
  expect([times[0], times[20], times.indexOf('60', 1) > 60, times.filter((time) => time.includes(','))]).toEqual(['60', '40', true, []]);
});
