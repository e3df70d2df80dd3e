/*
 * Checks which offers the leave window lists, what a row shows, where its button leads, and what
 * leaving or staying does. The tests build the window from its prefab and the loaded tables
 * through `open`, then touch it through `tap`. A mocked `send` records the requests instead of
 * passing them on. The cached room, the switches and the game state are global, so a test sets
 * what it needs, and the hooks put back most of it.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { LoadRes } from '#cfg/LoadRes';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { assets } from '#engine/assets/Assets';
import { Button } from '#engine/controls/Button';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import Win1ExitGamePrefab from '../../../../resources/Win1/Win1ExitGame';
import { Win1ExitGame } from './Win1ExitGame';
import { Win1ExitGameItemScr } from './Win1ExitGameItemScr';

/**
 * Enough for windows of which the tests read only the name.
 */
const empty = { instantiate: () => new Node() };
const send = vi.spyOn(SocketMananger, 'send').mockImplementation(() => true);
let clock: ManualClock;
let resumed = 0;

beforeAll(async () => {
  await loadTables();
  // The backreference demands the same window kind in folder and name: `Win1/Win1ExitGame` exists,
  // `Win1/Win2OnlineReward` doesn't.
  vi.spyOn(assets, 'hasPrefab').mockImplementation((path) => /^(Win\d)\/\1/.test(path));
  await loadWindows({ 'Win1/Win1ExitGame': Win1ExitGamePrefab, 'Win2/Win2OnlineReward': empty, 'Win1/Win1DownAPK': empty });
});
beforeEach(() => {
  clock = ManualClock.install();
  gamestate.changeState(GameState.fishing);
  // One level below the 2 that a case sets for `exitPhoneBill`, which is why offer 29 is missing
  // there.
  PlayerRecord.setVipLevel(1);
  send.mockClear();
  resumed = 0;
  // The clock is new for each test and serves as the observer's key, by which `afterEach` removes
  // it. An observer left behind would add to the same counter.
  LNotificationCenter.addObserver(clock, NotifyKey.ON_AUTO_SHOOT_RESUME, () => resumed++);
});
afterEach(() => {
  LNotificationCenter.removeObserver(clock, NotifyKey.ON_AUTO_SHOOT_RESUME);
  UserConfigData.SpreaderConfig = null;
  GameSceneData.setSendExitState(null);
  LoadRes.areaSwitches = {};
  stage.scene?.destroy();
});

/**
 * The room must be cached before the window is shown, because the window picks its offers only
 * once, in `onLoad`.
 */
function open(GameName = 'by', Level = 4): Win1ExitGame {
  GameSceneData.cacheRoomInfo({ GameName, Level });
  enterScene('ViewFishing');
  Mgr.showWin1('Win1ExitGame');
  clock.play(0.5);
  return Mgr.getWin1()?.getComponent(Win1ExitGame) as Win1ExitGame;
}

/**
 * Finds a button by its first text. If several match, as the buttons of the offers do, the first
 * one is tapped.
 */
function tap(window: Win1ExitGame, text: string): void {
  const button = window.node.getComponentsInChildren(Button).find(({ node }) => textsOf(node)[0] === text);
  new Finger(clock).tap(button?.node as Node);
}

/**
 * Also expected for a game that the table doesn't know, because the window then falls back on the
 * table's first row.
 */
const level1 = [11, 13, 29, 24, 23, 25, 26, 1, 27];
// The order counts too: it is that of the room's own list. In the third case, `bandPhone` 0
// removes offer 26 and `exitPhoneBill` 2 removes offer 29, so 9 of the 11 offers remain.
test.each<[string, number, Record<string, number>, Record<string, number>, number[]]>([
  ['by', 1, {}, {}, level1],
  ['by', 4, {}, {}, [16, 11, 13, 22, 29, 28, 24, 23, 25, 26, 27]],
  ['by', 4, { bandPhone: 0 }, { exitPhoneBill: 2 }, [16, 11, 13, 22, 28, 24, 23, 25, 27]],
  ['temple', 2, {}, {}, [29, 28, 24, 21, 23, 25, 26, 27]],
  ['match', 1, {}, {}, []],
  ['a new game', 3, {}, {}, level1],
])('in a room of "%s", level %i, with %j and %j it offers %j', (game, level, switches, areas, offers) => {
  UserConfigData.SpreaderConfig = switches;
  Object.assign(LoadRes.areaSwitches, areas);
  const { promtList, list } = open(game, level);
  expect(promtList.map((offer) => offer.Id)).toEqual(offers);
  expect(list?.count).toBe(offers.length);
});

test('an offer shows its title and what it brings', () => {
  const row = open().list?.node.getComponentInChildren(Win1ExitGameItemScr);
  // The title comes first and the button's text last. Between them are three prizes, whose counts
  // pass through `shortNumber`.
  expect(textsOf(row?.node ?? null)).toEqual(['CfgOutPrompt1016', 'x1', 'x1', 'x1M', 'tip_618']);
});

// Room 10001 is in the row's list of rooms, so the player leaves for it. Room 10005 isn't, so the
// download window opens instead. Type 2 opens a window in this room, and type 3 leads to the
// lobby.
test.each<[number, number, string | undefined, boolean]>([
  [1, 10001, undefined, true],
  [1, 10005, 'Win1DownAPK', false],
  [2, 20003, 'Win2OnlineReward', false],
  [3, 30004, undefined, true],
])('the offer [%i, %i] opens %s, and leaves the room first: %s', (GoType, GoTarget, window, leaves) => {
  UserConfigData.SpreaderConfig = { ClewDownUrl: 'https://app.example' };
  const exit = open();
  const offer = { Id: 1, TargetTitle: 'CfgOutPrompt1016' as const, GoType, GoTarget, ShowPrize: [] };
  // Gives the first row another offer, so that the case doesn't depend on what the table holds.
  exit.node.getComponentInChildren(Win1ExitGameItemScr)?.setItemInfo(offer, null);
  tap(exit, 'tip_618');
  // The row closes the exit window before anything else, so no name is left if the player leaves.
  expect((Mgr.getWin1() ?? Mgr.getWin2())?.name).toBe(window);
  expect(send.mock.calls).toEqual(leaves ? [['LogoutResp', {}]] : []);
  expect(GameSceneData.getSendExitState()).toEqual(leaves ? { key: 'jump', value: 1, params: [offer, null] } : null);
  // A player who stays in the room must be able to fire.
  Mgr.closeWin1();
  Mgr.closeWin2();
  clock.play(0.1);
  expect(resumed).toBe(1);
});

// The last number is the count of logout requests. While the game reconnects, the button for
// leaving still closes the window, but it sends nothing and keeps the state.
test.each<[string, GameState, GameState, number]>([
  ['game_779', GameState.fishing, GameState.isexiting, 1],
  ['game_779', GameState.isreconect, GameState.isreconect, 0],
  ['game_780', GameState.fishing, GameState.fishing, 0],
])('%s in the state %i', (text, before, after, logouts) => {
  const window = open();
  gamestate.changeState(before);
  tap(window, text);
  clock.play(0.1);
  expect([window.isValid, gamestate.getstate(), send.mock.calls.length, resumed]).toEqual([false, after, logouts, 1]);
});
