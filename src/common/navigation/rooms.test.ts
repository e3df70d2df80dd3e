/*
 * Checks which server and which cannon multiple a player gets, whom a room refuses and why, and
 * how a player changes from one room to another. The tables are the real ones, while the server's
 * list of rooms is built from them by `tellServers`, with changes where a test needs them.
 * Entering a room, toasts, questions and, in the last test, sent messages all end up in `log`, so
 * one list shows what happened and in what order.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { FuncCfg } from '#data/FuncCfg';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { type Account, PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { Ui } from '#GameUtils/ports/Ui';
import { HttpManager } from '#network/http/HttpManager';
import { CommandManager } from '#network/message/CommandManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { leaveFor } from '#views/fishing/leaving/leaveFor';
import { enterRoom, getBatterCannon, quickGame } from './rooms';

/**
 * The factories of `vi.mock` run before the module's ordinary variables exist, so what they share
 * with the tests has to be hoisted as well.
 */
const log = vi.hoisted((): unknown[] => []);
vi.mock('./places', () => ({ showViewFishing: (params: object) => log.push(params) }));
/**
 * An object, so that the mock reads the current value at each call and a test can change it
 * halfway.
 */
const isAtTable = vi.hoisted(() => ({ now: false }));
vi.mock('./roomController', () => ({ roomController: () => (isAtTable.now ? {} : null) }));
vi.mock('./overlays', () => ({ alertTxt: (text: string, params: number[]) => log.push([text, ...params].join(' ')) }));

/**
 * Replaces the whole record, so nothing of an earlier player remains except what is given here.
 */
const player = (account: Partial<Account>) => PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, ...account });

/** Sends the server's list of rooms. The copies of the "by" rooms have the levels 5 to 8 and 9 to 12. */
function tellServers(changes: (room: { ServerID: number; GameName: string; Level: number }) => object = () => ({})): void {
  // In the list, a "by" room has its ID as its level, which keeps the three copies of each room
  // apart.
  const rooms = FuncCfg.findCfg('CfgStart').map(({ ID, GameName, Level, ServerIDA: ServerID }) => {
    const room = { ServerID, GameName, Level: GameName === 'by' ? ID : Level };
    return { ...room, ...changes(room) };
  });
  // The reversed order makes sure that rooms are found by their values and not by their position
  // in the table.
  GameServiceOptionData.onReceiveData({ Options: rooms.reverse() });
}

/** A campaign in which the player has registered. */
const campaign = () => [[0, 2 * GlobalTimer.getServerTimeM(), 12]];

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  AppConfig.release.SERVER_HOST = 'wss://sea.example';
  Ui.alert = (text) => log.push(`ask ${text}`);
  await loadTables();
});
// Emptying the log is the last step, so that nothing the setup causes can count in a test. The
// array itself must stay, because the mocks hold it.
beforeEach(() => {
  player({});
  UserConfigData.SpreaderConfig = null;
  GameSceneData.cacheRoomInfo(null);
  tellServers();
  log.length = 0;
});

// All three players ask for "by" 1, and only their VIP level or cannon decides between 101, 105
// and 109. `getSerConfByNoChange` ignores the player and stays with 101. Level 5 is in the
// server's list, but can't be asked for directly.
test.each([
  [{ VipLevel: 2 }, 101],
  [{ Cannon: 1000 }, 105],
  [{ Cannon: 900 }, 109],
])('the right one of the three servers is chosen for the player %j', (account, id) => {
  player(account);
  expect(GameServiceOptionData.getSerConf('by', 1)?.ServerID).toBe(id);
  expect(GameServiceOptionData.getSerConfByNoChange('by', 1)?.ServerID).toBe(101);
  expect([GameServiceOptionData.getSerConf('temple', 2)?.ServerID, GameServiceOptionData.getSerConf('by', 5)]).toEqual([114, null]);
});

// Gold sets the multiple and the cannon caps it: 40000 gold gives 100 with a cannon of 500, but 90
// with a cannon of 90.
test.each([
  // gold, highest cannon, expected multiple
  [3000, 500, 10],
  [40000, 500, 100],
  [40000, 90, 90],
  [60000, 500, 100],
  [125000, 500, 200],
  [900_000_000, 310000, 310000],
])('the suitable multiple with %i gold and the cannon %i', (Score, Cannon, multiple) => {
  player({ Score, Cannon });
  expect(getBatterCannon()).toBe(multiple);
});

// This player's own multiple is 200. The "by" room lowers it to its maximum, 90. The temple raises
// it to its minimum, 1000, even above the player's cannon, and its maximum of 0 means no limit.
// "chess" isn't in the list, so 200 stays.
test("the multiple stays within the room's limits, if the room has any", () => {
  player({ Score: 125000, Cannon: 500 });
  tellServers(({ GameName }) => (GameName === 'by' ? { MinCannon: 10, MaxCannon: 90 } : { MinCannon: 1000, MaxCannon: 0 }));
  expect([getBatterCannon('by', 1), getBatterCannon('temple', 1), getBatterCannon('chess', 1)]).toEqual([90, 1000, 200]);
});

test.each([
  // multiple, player, expected room
  [50, { Cannon: 500 }, 109],
  [50, { Cannon: 500, VipLevel: 2 }, 101],
  [50, { Cannon: 1000 }, 105],
  [900, { Cannon: 900 }, 110],
  [50000, { Cannon: 50000 }, 108],
  // No room allows such a small multiple.
  [5, { Cannon: 10 }, 110],
])('quick start with the multiple %i for the player %j', (multiple, account, ServerID) => {
  player(account);
  // The quick start must not change or reorder the shared table, so its rows are compared with a
  // copy from before.
  const rows = structuredClone(FuncCfg.findCfg('CfgStart'));
  quickGame(multiple);
  expect(log).toEqual([{ UserID: 7, ServerID, BulletTimes: multiple }]);
  expect(GameSceneData.getCacheRoomInfo()).toMatchObject({ ServerID, GameName: 'by' });
  expect(FuncCfg.findCfg('CfgStart')).toEqual(rows);
});

test('each kind of deployment has server numbers of its own', () => {
  const { SERVER_HOST } = AppConfig.release;
  const { ServerIDB } = FuncCfg.findCfg('CfgStart')[8] ?? {};
  Object.assign(addresses, { secondKind: ['wss://second'], thirdKind: ['wss://third'] });
  // The loop assigns each address directly to the setting, so every quick start runs as another
  // kind of deployment.
  for (AppConfig.release.SERVER_HOST of ['wss://second', 'wss://third']) quickGame(50);
  // The setting is shared by all tests, so the usual address has to come back.
  AppConfig.release.SERVER_HOST = SERVER_HOST;
  expect(log).toMatchObject([{ ServerID: ServerIDB }, { ServerID: 309 }]);
});

// The registration date 5 lies between the first two numbers of the campaign, 0 and twice the
// present server time, so the player belongs to it. The usual servers from 101 on are then
// replaced, even for a multiple as small as 5.
test('players of a campaign have rooms of their own', () => {
  player({ RegisterDate: 5, Score: 600000 });
  UserConfigData.SpreaderConfig = { cplSwitch: campaign() };
  quickGame(200);
  quickGame(5);
  enterRoom('by', 1);
  expect(log).toMatchObject([{ ServerID: 132 }, { ServerID: 132 }, { ServerID: 131 }]);
  expect(GameSceneData.isByOrCPL()).toBe(true);
});

/**
 * Has enough cannon and gold for the rows that use it, so only the reason under test can refuse
 * this player.
 */
const rich = { Cannon: 500, Score: 600_000 };

// A text with "ask" in front came through `Ui.alert`, the others are toasts. The gold limits are
// tested one below the border: 4999 for 5,000 and 499,999 for 500,000.
test.each([
  // The reasons in the order in which they are checked: each player also breaks the limits of the rows below.
  ['chess', 1, rich, {}, 'tip_37'],
  ['by', 1, { Cannon: 100, Score: 500_000 }, {}, 'tip_38'],
  ['riches', 1, { VipLevel: 10 }, {}, 'ask tip_39'],
  ['by', 1, {}, { MinVipLimit: 1, MinCannon: 20 }, 'ask tip_39'],
  ['by', 2, { Cannon: 90 }, { MaxScoreLimit: 1 }, 'tip_578100'],
  ['by', 2, { Cannon: 100, Score: 4999 }, { MaxScoreLimit: 1 }, 'tip_41 5,000'],
  ['by', 2, rich, { MaxScoreLimit: 599_999 }, 'tip_42 0'],
  ['temple', 2, { Cannon: 5000, Score: 499_999 }, {}, 'tip_41 500,000'],
])('the room "%s" %i refuses the player %j and tells them why', (kind, level, account, limits, said) => {
  player(account);
  // Every room gets the same limits, so it doesn't matter which copy of the room is chosen for the
  // player.
  tellServers(() => limits);
  expect(enterRoom(kind, level)).toBe(false);
  // A refused player must not be taken for being in the room, so nothing may be cached.
  expect([log, GameSceneData.getCacheRoomInfo()]).toEqual([[said], null]);
});

test("a room that is missing in the server's list can't be entered", () => {
  GameServiceOptionData.onReceiveData({ Options: [{ ServerID: 101, GameName: 'by', Level: 1 }] });
  expect([enterRoom('match', 1), log]).toEqual([false, ['tip_37']]);
});

test("a room can't be entered if the table doesn't know its server, and this is reported", () => {
  const report = vi.spyOn(HttpManager, 'ossUpLoadError').mockResolvedValue();
  // With 1000 added, none of the server's numbers occurs in the table any more.
  tellServers(({ ServerID }) => ({ ServerID: ServerID + 1000 }));
  expect(enterRoom('by', 2)).toBe(false);
  expect(log).toEqual(['tip_37']);
  const [lines] = report.mock.calls[0] as [string[]];
  // The first line names the room that was wanted and the server that was found, 110 + 1000 =
  // 1110. One line for each row of the table follows.
  expect([lines[0], lines.length]).toEqual(['aim_by_2,tuijian_by_1110', FuncCfg.findCfg('CfgStart').length + 1]);
});

// The first two players have either the cannon or the gold that closes "by" 1 to strong players,
// but not both: 100 with 500,000 gold was refused above. The match passes its type on, while the
// temple gets neither a type nor a multiple.
test.each([
  ['by', 1, { Cannon: 90, Score: 9_000_000 }, 109, { BulletTimes: 90 }],
  ['by', 1, { Cannon: 100, Score: 499_999 }, 109, { BulletTimes: 100 }],
  ['match', 1, { Cannon: 100 }, 119, { BulletTimes: 10, MatchType: 3 }],
  ['temple', 1, {}, 113, {}],
])('the room "%s" %i lets the player %j in', (kind, level, account, ServerID, how) => {
  player(account);
  // A wish to go elsewhere that is left from before has to be gone once the player has entered, or
  // it would take effect at the next exit.
  GameSceneData.setSendExitState('riches');
  expect(enterRoom(kind, level, kind === 'by' ? undefined : { MatchType: 3 })).toBe(true);
  expect(GameSceneData.getSendExitState()).toBeNull();
  expect(log).toEqual([{ UserID: 7, ServerID, ...how }]);
  expect(GameSceneData.getCacheRoomInfo()).toMatchObject({ GameName: kind, Level: level });
});

// Follows one player through several changes: first to the room they are in, then to another room,
// and at last out of the festivals' room. `splice(0)` reads the log and empties it, so each step
// is checked by itself.
test("the player leaves any other room first, also the festivals' room", () => {
  const send = vi.spyOn(SocketMananger, 'send').mockImplementation((name) => log.push(name));
  player({ Score: 60000, Cannon: 500 });
  gamestate.changeState(GameState.fishing);
  isAtTable.now = true;
  GameSceneData.cacheRoomInfo(GameServiceOptionData.getSerConf('by', 1));
  enterRoom('by', 1);
  expect(log).toEqual([]);
  // A player who is in the room already may have lost too much gold to enter it. They can stay.
  player({ Cannon: 500 });
  GameSceneData.cacheRoomInfo(GameServiceOptionData.getSerConf('by', 2));
  expect([enterRoom('by', 2), log]).toEqual([true, []]);
  player({ Score: 60000, Cannon: 500 });
  GameSceneData.cacheRoomInfo(GameServiceOptionData.getSerConf('by', 1));
  enterRoom('temple', 1);
  // The first request has already sent the message for leaving. This one sends no second message,
  // but replaces the destination, so the player ends up in 110 and not in the temple.
  quickGame(100);
  expect(log.splice(0)).toEqual(['LogoutResp']);
  const next = GameSceneData.getSendExitState();
  leaveFor(next);
  expect(log.splice(0)).toMatchObject([{ ServerID: 110, BulletTimes: 100 }]);
  // From here on there is no controller of a fishing room. Only the special login tells that the
  // player has to leave a room.
  isAtTable.now = false;
  GameSceneData.isSpecialLogin = true;
  vi.spyOn(SocketMananger, 'loggedIn', 'get').mockReturnValue(true);
  enterRoom('temple', 1);
  expect(log.splice(0)).toEqual(['LogoutResp']);
  // The listener has to be registered before the server's answer is posted, otherwise nobody would
  // react to it and the temple's server 113 would never be entered.
  SpecialGameSceneData.init();
  LNotificationCenter.postNotification(CommandManager.findMsg('LogoutResp').key, {});
  expect(log).toMatchObject([{ ServerID: 113 }]);
  send.mockRestore();
});
