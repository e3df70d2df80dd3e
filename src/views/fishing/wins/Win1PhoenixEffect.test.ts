/*
 * Plays a phoenix catch through `Shows` and checks the window it opens and the payments that reach
 * a real `Ledger`. Time stands under a manual clock, so each test moves it by hand to the moment
 * it asks about. Each test starts with a new scene, clock, `Shows` and list of payments.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GreatFish } from '#rules/GreatFish';
import Win1PhoenixEffect from '../../../../resources/Win1/Win1PhoenixEffect';
import { Ledger } from '../catches/Ledger';
import { fakeRoom } from '../testing/fakeRoom';
import { Shows } from './Shows';

vi.spyOn(console, 'debug').mockImplementation(() => {});
let clock: ManualClock;
let shows: Shows;
let paid: number[];

beforeAll(() => loadWindows({ 'Win1/Win1PhoenixEffect': Win1PhoenixEffect }));
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7 });
  GameSceneData.clearPlayerData();
  // Both chairs need a player, because `Shows.play` pays without showing anything for an empty
  // one. The entry without a `ChairID` sits at chair 0, the default of `catchPhoenix`.
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7 }, { ChairID: 1, UserID: 8 }] });
  const canvas = enterScene('ViewFishing').node;
  shows = new Shows(canvas, fakeRoom({}, canvas));
  paid = [];
});
afterEach(() => stage.scene?.destroy());

/**
 * With chair 1, `phoenix` pays, and `play` pays again when no steps are left. One entry in `paid`
 * therefore also proves that a claim pays only once.
 */
function catchPhoenix(chair = 0): void {
  const claim = new Ledger((_chair, score) => paid.push(score)).owe(chair, 12345);
  const fish = { times: 1, fishId: 1, kind: GreatFish.FirePhoenix, name: '', quietUntil: 0, params: [], at: { x: 0, y: 0 } };
  shows.play({ claim, chair, score: 12345, runeScore: 345, ...fish }, ['phoenix']);
}
const name = () => Mgr.getWin1()?.name;

// 12345 less the rune's 345 gives the 12,000 shown. The window is still open after 3.3 seconds and
// gone after 3.7.
test('the window shows what a phoenix was worth without the rune, pays the whole win, and closes', () => {
  catchPhoenix();
  expect(paid).toEqual([]);
  clock.play(1.5);
  expect([textsOf(Mgr.getWin1()), paid]).toEqual([['12,000', '+345'], [12345]]);
  clock.play(1.8);
  expect(name()).toBe('Win1PhoenixEffect');
  clock.play(0.4);
  expect([name(), paid]).toEqual([undefined, [12345]]);
});

test.each([
  ['is closed', () => Mgr.closeWin1()],
  ['gives way to another', () => void Mgr.showWin1('plain' as string)],
  ['goes with the room', () => void enterScene()],
])('the win is paid once if the window %s', async (_how, ends) => {
  catchPhoenix();
  clock.play(0.3);
  ends();
  // Runs past the window's normal end, so that a late second payment would show up.
  clock.play(5);
  await arrival();
  expect(paid).toEqual([12345]);
});

test("the window doesn't replace one that the player has opened", async () => {
  Mgr.showWin1('plain' as string);
  catchPhoenix();
  await arrival();
  expect([name(), paid]).toEqual(['plain', [12345]]);
});

test("another player's win is paid at once", () => {
  catchPhoenix(1);
  expect([name(), paid]).toEqual([undefined, [12345]]);
});
