/*
 * Checks where a pair of `GoType` and `GoTarget` leads, from the lobby and from a room. The
 * functions that open windows, toasts, rooms and places are replaced by ones that write their name
 * and arguments to `log`, and so is the sending of requests. An expected array is thus the exact
 * order of everything a jump has caused. Account, switches, cached room, exit request and scene
 * are shared state, which `beforeEach` resets and a test then changes before it jumps.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { FuncCfg } from '#data/FuncCfg';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { NewHandData } from '#data/NewHandData';
import { type Account, PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { UtilFunc } from '../UtilFunc';
import { SceneBase } from '../windows/SceneBase';
import { type JumpTarget, lobbyAction } from './jump';
import { targets } from './jumpTargets';

/**
 * `vi.mock` is moved above the imports, so what its factories use has to be hoisted too. The
 * closures hold this very array, so it is emptied in place and never replaced.
 */
const log = vi.hoisted((): string[] => []);
/**
 * Makes a function that logs its call and then runs the callbacks it was given, as a window does
 * once it has loaded. For example, `showWin1('Win1Shop', prepare)` logs 'showWin1 Win1Shop', and
 * the `setShowType(6)` inside `prepare` adds 'setShowType 6'.
 */
const heard = vi.hoisted(() => {
  /** Stands for every script of a window, with every method. */
  const script = new Proxy({}, { get: (_, method) => heard(String(method)) });
  const window = { getComponent: () => script };
  const heard =
    (name: string) =>
    (...args: unknown[]): void => {
      // Callbacks are left out, because `join` would print their source code.
      log.push([name, ...args.filter((arg) => typeof arg !== 'function')].join(' '));
      for (const prepare of args) if (typeof prepare === 'function') prepare(window, script);
    };
  return heard;
});
// Only these names exist in the replaced module. A jump that used another of its functions would
// fail instead of going unnoticed.
vi.mock('./windows', () => ({
  ...Object.fromEntries(['showWin', 'showWin1', 'showWin4', 'closeWin1', 'closeWin2'].map((name) => [name, heard(name)])),
}));
vi.mock('./overlays', () => ({ alertTxt: heard('toast') }));
vi.mock('./rooms', () => ({ enterRoom: heard('enterRoom'), quickGame: heard('quickGame') }));
vi.mock('./places', () => ({ showMain: heard('showMain'), showMatch: heard('showMatch'), getMainName: () => 'ViewMain' }));

class ViewFishing extends SceneBase {}
class ViewMain extends SceneBase {}

/**
 * Scene and state are given separately, so that a test can combine the lobby with a state left
 * over from a room.
 */
function show(name: 'ViewMain' | 'ViewFishing', state: GameState): void {
  const canvas = new Node();
  canvas.addComponent(name === 'ViewMain' ? ViewMain : ViewFishing);
  stage.show(name, canvas);
  gamestate.changeState(state);
}
/**
 * Replaces the whole account, so nothing remains from an earlier player. The given fields come
 * last and win over the defaults.
 */
const player = (account: Partial<Account>) => PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, ...account });
const jump = (GoType: number, GoTarget: number) => UtilFunc.gameJump({ GoType, GoTarget });

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(SocketMananger, 'send').mockImplementation((name) => void log.push(`send ${name}`));
  Object.assign(StepPaymentData, { onCompeleteTopup: () => log.push('next pop-up') });
  await loadTables();
});
beforeEach(() => {
  ManualClock.install();
  player({});
  UserConfigData.SpreaderConfig = null;
  NewHandData.saveNewHandTaskInfo(null);
  GameSceneData.cacheRoomInfo(null);
  GameSceneData.setSendExitState(null);
  UtilFunc.EnterMainFunc = null;
  show('ViewMain', GameState.notInFishing);
  // Emptied last, so that nothing the setup may have logged counts as part of a jump.
  log.length = 0;
});

/** Does what the room's menu does when the server has let the player leave. */
function leaveReplied(): void {
  const state = GameSceneData.getSendExitState();
  // Cleared before the jump is repeated, so that the jump no longer finds a request waiting for
  // its answer.
  GameSceneData.setSendExitState(null);
  if (state?.key === 'jump') UtilFunc.gameJump(state.params[0] as JumpTarget);
}

test('a jump out of a room sends one request, goes to the lobby after its answer, and there opens the latest target', () => {
  show('ViewFishing', GameState.fishing);
  jump(3, 30004);
  jump(3, 30011);
  expect(log).toEqual(['send LogoutResp']);
  leaveReplied();
  expect(log).toEqual(['send LogoutResp', 'showMain']);
  // The replaced `showMain` doesn't change the scene, so the player is still in the room. The jump
  // asks for the lobby again, without a second request, and its target replaces 30011.
  jump(3, 30003);
  expect(log.slice(2)).toEqual(['showMain']);
  show('ViewMain', GameState.notInFishing);
  // Called by hand, as the lobby's scene here has no code of its own. Only the window of the last
  // target, 30003, opens.
  UtilFunc.EnterMainFunc?.();
  expect(log.slice(3)).toEqual(['showWin1 Win1TreasureHunt']);
});

test('a lobby target without a window still leads to the lobby', () => {
  show('ViewFishing', GameState.initialize);
  jump(3, 30012);
  lobbyAction.pending?.();
  expect(log).toEqual(['showMain']);
});

// Types of 0 and below close the windows of layers 1 and 2. A target counts only together with its
// type: 30019 opens the shop for type 3 and does nothing for type 4. An empty list means that the
// jump ends without any effect, as for 40001 while there are no tasks.
test.each([
  [0, 0, ['closeWin1', 'closeWin2']],
  [-1, -1, ['closeWin1', 'closeWin2']],
  [1, 10012, ['enterRoom temple 2']],
  [1, 10011, ['quickGame']],
  [1, 10005, []],
  [2, 20003, ['showWin1 Win2OnlineReward']],
  [2, 20004, []],
  [2, 20008, []],
  [3, 30019, ['showWin1 Win1MyseriousShop']],
  [4, 30019, []],
  [4, 40003, ['showWin1 Win1Shop', 'setShowType 6']],
  [4, 40009, ['showWin1 Win2SevenDayReward']],
  [4, 40001, []],
  [5, 10001, []],
])('the jump of type %i to target %i from the lobby', (type, target, expected) => {
  jump(type, target);
  expect(log).toEqual(expected);
});

// The scene decides, not the state: neither the room's state nor the waiting exit request may keep
// the first jump from opening its window. The second jump adds nothing to the log.
test.each([GameState.fishing, GameState.isexiting])("in the lobby, a room's state %i that was left over doesn't matter", (state) => {
  GameSceneData.setSendExitState('riches');
  show('ViewMain', state);
  jump(3, 30004);
  jump(1, 10005);
  expect(log).toEqual(['showWin1 Win1Task']);
});

test("the first charge's window gets the tasks that aren't over", () => {
  // An `IsGet` of -1 marks a task that is over, so only the ID 2 reaches the window.
  NewHandData.saveNewHandTaskInfo([
    { ID: 1, IsGet: -1 },
    { ID: 2, IsGet: 0 },
  ]);
  jump(4, 40001);
  expect(log).toEqual(['showWin1 Win2FirstCharge', 'setTaskIds 2']);
});

test('a player who has left a room for the download enters it again', () => {
  show('ViewFishing', GameState.isexiting);
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 3 });
  // The cached room is entered with its own kind and level. Without one, the same jump falls back
  // to `quickGame`.
  jump(1, 10006);
  GameSceneData.cacheRoomInfo(null);
  jump(1, 10006);
  expect(log).toEqual(['enterRoom by 3', 'quickGame']);
});

// The offer depends on kind and level together: level 4 has one for 'by' but none for 'cpl'. Where
// there is no offer, the turn passes to the next pop-up, so the queue doesn't stop here.
test.each([
  ['by', 1, ['next pop-up']],
  ['by', 2, ['showWin1 Win2ExampleRechargeZY']],
  ['cpl', 3, ['showWin1 Win2ExampleRechargeLN']],
  ['by', 4, ['showWin1 Win2ExampleRecharge', 'setRechargeInfo 8']],
  ['cpl', 4, ['next pop-up']],
  ['hunter', 1, ['showWin1 Win2ExampleRecharge', 'setRechargeInfo 2']],
  ['match', 2, ['next pop-up']],
])('the jump to the offers of the room "%s" %i', (GameName, Level, expected) => {
  GameSceneData.cacheRoomInfo({ GameName, Level });
  jump(4, 40010);
  expect(log).toEqual(expected);
});

// Each row fails or passes one condition. For 30015, a cannon of 90 is too low; with 100 the VIP
// level is compared with the switch, where a missing level fails against 1 and level 1 passes. For
// 20002, level 11 isn't enough without the switch, nor the switch with level 10.
test.each([
  [3, 30007, {}, {}, 'showWin1 Win1BindTel'],
  [4, 40015, { Phone: '138' }, {}, 'toast tip_26'],
  [3, 30015, { Cannon: 90 }, {}, 'toast tip_213'],
  [3, 30015, { Cannon: 100 }, { matchSwitchVip: 1 }, 'toast tip_482'],
  [3, 30015, { Cannon: 100, VipLevel: 1 }, { matchSwitchVip: 1 }, 'showMatch'],
  [2, 20002, { VipLevel: 11 }, {}, 'toast tip_25'],
  [2, 20002, { VipLevel: 10 }, { yybfEntry: 1 }, 'toast tip_25'],
])('the jump of type %i to target %i for the player %j with the switches %j', (type, target, account, switches, expected) => {
  player(account);
  UserConfigData.SpreaderConfig = switches;
  jump(type, target);
  expect(log).toEqual([expected]);
});

test('the jump to the riches sends one request, and only if that room has a server', () => {
  show('ViewFishing', GameState.fishing);
  player({ VipLevel: 11 });
  UserConfigData.SpreaderConfig = { yybfEntry: 1 };
  jump(2, 20002);
  // `splice(0)` returns the entries and empties the log, so the second half of the test starts
  // from nothing.
  expect(log.splice(0)).toEqual(['toast tip_482']);
  vi.spyOn(GameServiceOptionData, 'getSerConf').mockReturnValue({ GameName: 'riches' });
  jump(2, 20002);
  // The room is remembered in the exit state under its own key, not as a 'jump', while the player
  // waits for the answer to the request.
  expect([log, GameSceneData.getSendExitState()]).toEqual([['send LogoutResp'], { key: 'riches', value: 1, params: [] }]);
});

// The window opens over the running room: no request to leave is logged, although the state is
// `fishing`.
test.each(['by', 'cpl'])("in the fourth room of the kind %s, a jump opens the dragon king's eggs", (GameName) => {
  show('ViewFishing', GameState.fishing);
  GameSceneData.cacheRoomInfo({ GameName, Level: 4 });
  jump(2, 20006);
  expect(log).toEqual(['showWin1 Win1DragonKingbirthAndKeystand', 'init 1']);
});

test('a jump needs both numbers of its pair', () => {
  // The first three pairs lack one or both numbers and leave no trace, so the single entry comes
  // from the last.
  for (const pair of [null, [], [4], [4, 40016]]) UtilFunc.jump(pair);
  expect(log).toEqual(['showWin1 Win1VipPower']);
});

test.each([
  [1, 10004, true],
  [1, 10005, false],
  [1, 10011, true],
  [1, 10012, false],
  [2, 20007, true],
  [2, 20008, false],
  [3, 30012, false],
  [3, 30011, true],
  [3, 30016, false],
  [3, 30019, true],
  [4, 40001, true],
])('if there is no app to download, a jump of type %i to target %i may be offered: %s', (GoType, GoTarget, isOffered) => {
  // The switches are still null here, so no address for a download is known. Once there is one,
  // even targets without a feature may be offered.
  expect(UtilFunc.checkGameJumpState({ GoType, GoTarget })).toBe(isOffered);
  UserConfigData.SpreaderConfig = { ClewDownUrl: 'https://sea.example' };
  expect(UtilFunc.checkGameJumpState({ GoType, GoTarget })).toBe(true);
});

/** Rows may lead to features that this version doesn't have. */
const leadNowhere = ['2 20008', '2 20009', '3 30012', '3 30013', '3 30014', '3 30018', '4 30019', '4 40018', '4 40019'];

test('every row of the tables leads somewhere', () => {
  const rows = [
    ...FuncCfg.findCfg('CfgOutPrompt').map(({ GoType, GoTarget }) => [GoType, GoTarget]),
    ...FuncCfg.findCfg('CfgPopupUi').map(({ GoType, GoTarget }) => [GoType, GoTarget]),
    ...FuncCfg.findCfg('CfgCannonAndWing').map((row) => row.Get),
    ...FuncCfg.findCfg('CfgInvitationTask').map((row) => row.GoID),
  ];
  // A type of 0 stands for no jump, and the defaults give empty pairs the same meaning. A type
  // without any targets counts as missing instead of throwing.
  const missing = rows.filter(([type = 0, target = 0]) => type > 0 && !targets[type]?.[target]).map((row) => row.join(' '));
  // Compares the leftover pairs themselves, each once, so a failure names the rows that lead
  // nowhere.
  expect([...new Set(missing)].filter((row) => !leadNowhere.includes(row))).toEqual([]);
});
