/*
 * Checks how the client reacts to what the server sends about logins, restored connections,
 * refusals, kicks, player data and gift codes. Most tests start a client with `startClient` or
 * `enterLobby`, let a fake server push messages or cut the line, move the clock forward by hand,
 * and then compare the names the server heard with what the screen shows. Nothing arrives until
 * the clock is moved, except where a test delivers a frame directly. The socket classes keep their
 * state in the module, so it outlives a single client, while storage is replaced before each test
 * and the ports are connected anew after it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { credentials } from '#engine/host/credentials';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { reportErrorsTo } from '#engine/report';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { connect } from '#GameUtils/ports/port';
import { Room } from '#GameUtils/ports/Room';
import { Settings } from '#GameUtils/ports/Settings';
import { Ui } from '#GameUtils/ports/Ui';
import { ErrorCodeType as Code } from '#proto/ErrorCodeType';
import { KickPlayerReason as Reason } from '#proto/KickPlayerReason';
import type { AwardItem } from '#rules/AwardItem';
import type { FakeScreen } from '../testing/FakeScreen';
import { enterLobby, startClient } from '../testing/startClient';
import { SocketMananger } from './SocketMananger';
import { SocketMgrHandler } from './SocketMgrHandler';
import { SocketMgrSender } from './SocketMgrSender';

/**
 * Keeps the output quiet and records it at the same time: the test about passwords searches these
 * calls.
 */
const logged = vi.spyOn(console, 'log').mockImplementation(() => {});

// An account stored by one test would otherwise decide who logs in during the next.
beforeEach(() => useStorage(new MemoryStorage()));
afterEach(() => {
  // Tests put their own functions on these ports with `Object.assign` or by assignment, so each
  // port is connected to an empty object before the next test.
  for (const asked of [Ui, Player, Room, Channel, Settings]) connect<object>(asked, {});
});

describe('the login', () => {
  // Starts a new client and returns the body of the first `LoginFastReq` heard within a second.
  // The cast hides that the result is undefined if none was sent.
  function logIn(): Record<string, unknown> {
    const { clock, server } = startClient();
    SocketMgrSender.doConnect();
    clock.pass(1);
    return server.heard.find(({ name }) => name === 'LoginFastReq')?.body as Record<string, unknown>;
  }

  test('of a guest sends the device’s id, which is always the same', () => {
    const first = logIn();
    expect(first.MachineID).toMatch(/^[0-9A-Za-z]{32}$/);
    expect(first).toMatchObject({ UniqueID: first.MachineID, LoginPass: '0', Platform: 1, LoginType: 2, Language: 1 });
    // The second `logIn()` runs before the two reads, because array elements are evaluated from
    // left to right. The accounts are thus compared after two logins, and the whole second request
    // must equal the first.
    expect([logIn(), LS.get(G.cur_login_account), LS.get(G.last_login_account)]).toEqual([first, first.MachineID, first.MachineID]);
  });

  test('with an account sends its name and password, which appear neither in the log nor in the storage', () => {
    const storage = new MemoryStorage();
    useStorage(storage);
    // The spy must be in place before the account is stored, so that the keys of those writes are
    // covered too.
    const stored = vi.spyOn(storage, 'set');
    LS.set(G.cur_login_type, 1);
    LS.set(G.cur_login_account, 'anna');
    credentials.set(G.cur_login_pwd, 'open sesame');
    AppConfig.release.DE_BUG = true;
    // The setting is shared by the module, so it is switched back even if an expectation fails.
    onTestFinished(() => {
      AppConfig.release.DE_BUG = false;
    });
    const request = logIn();
    expect(request).toMatchObject({ UniqueID: 'anna', LoginPass: 'open sesame' });
    // The password and the device's id are put into fields of another message here, to show that
    // they stay out of the log there as well.
    SocketMananger.send('LogoffAccountReq', { IDCard: 'open sesame', Code: String(request.MachineID) });
    const faults: unknown[] = [];
    // Faults are turned into strings because `JSON.stringify` writes an `Error` as `{}`, which
    // would hide a password in its message. The previous reporter is returned and put back
    // afterwards.
    const before = reportErrorsTo((...fault) => faults.push(fault.map(String)));
    // An array where a string belongs provokes one fault, and the report of it must not quote the
    // value. `as never` gets the wrong type past the compiler.
    SocketMananger.send('BindAuth', { IDCard: ['open sesame'] as never });
    reportErrorsTo(before);
    expect(faults).toHaveLength(1);
    const written = JSON.stringify([logged.mock.calls, faults]);
    // Shows that something was written at all. The two checks for absence would also pass on an
    // empty log.
    expect(written).toContain('0_0');
    expect(written).not.toContain('open sesame');
    expect(written).not.toContain(request.MachineID);
    // Takes the keys that were written and reads them back through `LS`, so the values are
    // compared as the game sees them.
    expect(JSON.stringify(stored.mock.calls.map(([key]) => [key, LS.get(key)]))).not.toContain('open sesame');
  });

  test('on a restored connection uses the same account, even if another tab has stored a different one', () => {
    const { clock, server } = enterLobby();
    const visitor = LS.get(G.cur_login_account);
    // Stands for the other tab: the storage changes while this client is still logged in as the
    // visitor. The restored login must neither use the new account nor overwrite it.
    LS.set(G.cur_login_type, 1);
    LS.set(G.cur_login_account, 'bert');
    server.cut();
    clock.pass(4);
    expect(server.heard.find(({ name }) => name === 'ReconnectLoginFastReq')?.body).toMatchObject({ UniqueID: visitor });
    expect(LS.get(G.cur_login_account)).toBe('bert');
  });

  // Here `getConnectState()` and `loggedIn` are both true, so `doConnect` doesn't count a login as
  // under way. It calls `do_login` directly, and the number of sockets stays 1.
  test('is sent at once if the connection is open', () => {
    const { server } = enterLobby();
    SocketMgrSender.doConnect();
    expect([server.takeNames(), server.sockets.length]).toEqual([['LoginFastReq'], 1]);
  });

  test.each([
    ['same player', 'anna', ['LoginFastReq', 'SyncTime'], 1],
    ['different player', 'bert', ['LoginFastReq', 'LoginFastReq', 'SyncTime'], 2],
  ])('that is answered late: if the %s taps again meanwhile, the game is entered only once', (_what, account, sent, sockets) => {
    // After 0.12 seconds the first request is out but not yet answered. A second tap for anna
    // returns early in `doConnect`. For bert, the line is closed without being restored and a
    // second socket is opened, which explains two requests and two sockets. The main screen must
    // still be shown once, since an answer to the first login must not count.
    const { clock, server, screen } = startClient();
    const entered = vi.spyOn(screen, 'showMain');
    LS.set(G.cur_login_type, 1);
    LS.set(G.cur_login_account, 'anna');
    SocketMgrSender.doConnect();
    clock.pass(0.12);
    LS.set(G.cur_login_account, account);
    SocketMgrSender.doConnect();
    clock.pass(4);
    expect([server.takeNames(), server.sockets.length, entered.mock.calls.length]).toEqual([sent, sockets, 1]);
    expect(LS.get(G.last_login_account)).toBe(account);
  });

  test.each([
    [1, true, 'ViewFishing'],
    [1, false, 'ViewMain'],
    [2, true, 'ViewMain'],
  ])('with the setting %d and a new player (%s) opens %s', (state, isNew, scene) => {
    const { clock, server, screen } = startClient();
    Settings.findCfg = (name, fallback) => (name === 'NewUserGoFish' ? state : fallback);
    Object.assign(Player, { isNew: () => isNew });
    SocketMgrSender.doConnect();
    clock.pass(4);
    // Despite its name, `BackPackResp` is a message that the client sends. In these cases it goes
    // out only when the new player is taken straight to fishing.
    expect([screen.name, server.takeNames().includes('BackPackResp')]).toEqual([scene, scene === 'ViewFishing']);
  });
});

describe('a restored connection', () => {
  const room = { GameName: 'by', ServerID: 5, Level: 1 };

  test.each([
    ['brings the player back to the seat', room, GameState.fishing, ['LoginResp', 'SyncTime']],
    [
      'brings the player back into a room that was being left, and out of it again',
      room,
      GameState.isexiting,
      ['LoginResp', 'SyncTime', 'LogoutResp'],
    ],
    ['does nothing if there was no room', {}, GameState.fishing, []],
    ['does nothing in a contest', { ...room, GameName: 'match' }, GameState.fishing, []],
    ['does nothing after the result of a contest', room, GameState.result, []],
    ['shows a dialog if the room has no id', { GameName: 'by' }, GameState.fishing, []],
  ])('%s', (_, cached, state, sent) => {
    // Each case gives the cached room, the state at the moment of the loss, and the messages
    // expected after `ReconnectLoginFastReq`. With `isexiting`, the client first takes the seat
    // again with `LoginResp` and then leaves it with `LogoutResp`.
    const { clock, server, screen } = enterLobby();
    screen.quickGame();
    clock.pass(4);
    Object.assign(Room, { cached: () => cached });
    gamestate.changeState(state);
    const delivered = vi.fn();
    Object.assign(Channel, { compensationOrder: delivered });
    server.cut();
    // Discards what was sent while entering the game, so that the later comparison covers just the
    // restored connection.
    server.takeNames();
    clock.pass(5);
    expect(server.takeNames()).toEqual(['ReconnectLoginFastReq', ...sent]);
    // `compensationOrder` must be called once in each case, even if there is no room to return to.
    expect([screen.restoring, SocketMananger.isReconecting, delivered.mock.calls.length]).toEqual([false, false, 1]);
    // A dialog is expected exactly when a game is cached without its `ServerID`. An empty cache
    // has neither key, so it gives false and no dialog.
    expect(Boolean(screen.dialog)).toBe(!('ServerID' in cached) && 'GameName' in cached);
  });

  test('updates the balances, even to 0, and the profile, because the answer to a purchase or to a new name may have been lost', () => {
    const { server } = enterLobby();
    const update = vi.fn();
    Object.assign(Player, { update });
    // Some servers don't repeat the player's data here.
    server.deliver(server.frame('ReconnectLoginFastReq', { UserID: 7 }));
    // Balances missing from this answer count as 0, unlike in `UserInfo`, where a 0 means no
    // change. The earlier answer, with nothing but a `UserID`, must not lead to an update, or it
    // would wipe every balance.
    server.deliver(server.frame('ReconnectLoginFastReq', { UserID: 7, Score: 90, NickName: 'Anna' }));
    expect(update.mock.calls).toEqual([
      [{ Score: 90, Diamond: 0, Lottery: 0, SMoney: 0, YiLingCounts: 0, FishScore: 0, NickName: 'Anna' }],
    ]);
  });

  test('leaves a small game', () => {
    const { clock, server, screen } = enterLobby();
    screen.quickGame();
    clock.pass(4);
    // The cached room is the one that brings the player back in the cases above. Only
    // `isLittleGame` differs, and it sends the player to the main screen instead.
    Object.assign(Room, { cached: () => room, isLittleGame: () => true });
    server.cut();
    clock.pass(8);
    expect(screen.name).toBe('ViewMain');
  });
});

describe('a refusal', () => {
  /** Returns what the player reads, the scene in which the player ends, and whether the connection stays open. */
  function refuse(code: number, begin = enterLobby) {
    const { clock, server, screen } = begin();
    server.push('OperateError', { ErrorCode: code });
    // A minute leaves time for a lost connection to be restored, so the state returned at the end
    // is the lasting one.
    clock.pass(60);
    // Copies and empties the list before the dialog is confirmed, so texts that follow the
    // confirmation aren't counted.
    const said = screen.said.splice(0);
    screen.confirm();
    clock.pass(4);
    return [said, screen.name, SocketMananger.getConnectState()];
  }

  // Leaves the client with a login request that has no answer yet, so that the refusal meets a
  // player who isn't logged in.
  const inLogin = () => {
    const client = startClient();
    client.server.silent = true;
    SocketMgrSender.doConnect();
    client.clock.pass(1);
    client.server.silent = false;
    return client;
  };

  test.each<[Code | 999, string[], string, boolean]>([
    [Code.Retry, ['server_1'], 'ViewMain', true],
    [999, ['server_94 999'], 'ViewMain', true],
    [Code.MonthCard_Award_Got, [], 'ViewMain', true],
    [Code.ServerClosed, ['server_5'], 'ViewMain', true],
    [Code.Version_Update, ['server_94 9'], 'ViewMain', true],
    [Code.RepeatLogin, ['您的账号在其他设备上登陆'], 'ViewLogin', false],
    [Code.OtherMachineLogin, ['server_16'], 'ViewLogin', false],
    [Code.Player_Max_Limit, ['server_94 102', 'server_36'], 'ViewMain', true],
    [Code.Match_Full_Table, ['server_94 305', 'server_69'], 'ViewMain', true],
    [Code.Gold_Min_Limit, ['server_35', 'server_94 100'], 'ViewMain', true],
    [Code.Vip_Min_Limit, ['server_35', 'server_37'], 'ViewMain', true],
  ])('with the code %d in the lobby says %j and leaves the player in %s', (code, said, scene, connected) => {
    // The text `server_94` carries the number of the code, so the unknown code 999 gives
    // `server_94 999`. Some codes produce two texts, and their order is checked as well.
    expect(refuse(code)).toEqual([said, scene, connected]);
  });

  test('of the local server always has a text', () => {
    const sources = readdirSync('server', { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.ts$/.test(file));
    // Collects each name that follows `ErrorCodeType.` in the server's sources, without
    // duplicates. Tests are left out by the file filter, and the path is relative to the working
    // directory.
    const thrown = new Set(sources.flatMap((file) => readFileSync(`server/${file}`, 'utf8').match(/(?<=\bErrorCodeType\.)\w+/g) ?? []));
    // The card's own page shows that the award was claimed.
    thrown.delete('MonthCard_Award_Got');
    // If the search found nothing, the final comparison would pass without checking a single code.
    expect(thrown.size).toBeGreaterThan(30);
    // One text other than `server_94` is enough: `Player_Max_Limit` passes thanks to `server_36`,
    // whereas `Version_Update`, with just `server_94 9`, would not. The names that fail are listed
    // in the comparison below.
    const isTold = (name: string) => (refuse(Code[name as keyof typeof Code])[0] as string[]).some((text) => !text.startsWith('server_94'));
    expect([...thrown].filter((name) => !isTold(name))).toEqual([]);
  });

  test.each<[Code, string, boolean]>([
    [Code.Passwd_Incorrect, 'server_3', true],
    [Code.RegisterLimit, 'server_7', true],
    [Code.BlackList, 'server_10', false],
    [Code.OP_Times_Frequent, 'server_17', false],
  ])('with the code %d at a login says "%s" (the stored account is forgotten: %s)', (code, text, forgotten) => {
    LS.set(G.cur_login_type, 1);
    LS.set(G.cur_login_account, 'anna');
    credentials.set(G.cur_login_pwd, 'secret');
    expect(refuse(code, inLogin)).toEqual([[text], 'ViewLogin', false]);
    // The account lies in `LS` and the password in `credentials`, so both are checked: they must
    // be forgotten together or kept together.
    expect([LS.get(G.cur_login_account), credentials.get(G.cur_login_pwd)]).toEqual(forgotten ? ['', null] : ['anna', 'secret']);
  });

  test('for an account that is being deleted says until when this can be cancelled', () => {
    // Months count from 0, so 2 is March. The division turns milliseconds into the seconds that
    // the port returns.
    Player.deletionEnds = () => new Date(2026, 2, 5).getTime() / 1000;
    const [said] = refuse(Code.BlackList_20, inLogin);
    expect(said).toEqual([expect.stringContaining('2026-03-05')]);
  });

  test.each([
    [Code.Retry, 'is followed by another attempt', [false, true, undefined]],
    [Code.BlackList, 'ends the attempts', [false, false, 'server_10']],
    [Code.Version_Update, 'ends the attempts', [false, false, 'server_94']],
  ])('with the code %d at the login on a restored connection %s', (code, _, outcome) => {
    const { clock, server, screen } = enterLobby();
    // The silent server leaves the login on the new connection unanswered, so the refusal arrives
    // while the restoring is still going on. After `Retry` the player is logged in within the next
    // six seconds; the other codes end the restoring and show a dialog.
    server.silent = true;
    server.cut();
    clock.pass(4);
    server.silent = false;
    server.push('OperateError', { ErrorCode: code });
    clock.pass(6);
    expect([screen.restoring, server.hasPlayer, screen.dialog?.text]).toEqual(outcome);
  });
});

describe('a kick', () => {
  function kick(reason: Reason, cannon = 100): FakeScreen {
    const { clock, server, screen } = enterLobby();
    // `setKicked` is replaced by a toast, so its call appears in `screen.said` in order with the
    // real texts. That is how `kicked tip_204` comes before `tip_204`.
    Object.assign(Room, { cached: () => ({ Level: 1 }), isByOrCPL: () => true, setKicked: (why: string) => Ui.toast(`kicked ${why}`) });
    Object.assign(Player, { cannon: () => cannon });
    gamestate.changeState(GameState.fishing);
    screen.quickGame();
    clock.pass(4);
    server.push('KickPlayer', { Reason: reason });
    clock.pass(5);
    return screen;
  }

  test.each([
    [Reason.ServerClose, 100, ['tip_202'], 'ViewFishing', GameState.unknown],
    [Reason.GameOperateError, 100, ['tip_203'], 'ViewMain', GameState.unknown],
    [Reason.WinLimit, 100, ['kicked tip_204', 'tip_204'], 'ViewFishing', GameState.fishing],
    [Reason.WinLimit, 50, [], 'ViewFishing', GameState.fishing],
    [Reason.LoseLimit, 100, [], 'ViewFishing', GameState.fishing],
  ])('for the reason %d with the cannon %d says %j', (reason, cannon, said, scene, state) => {
    const screen = kick(reason, cannon);
    // The cannon matters for `WinLimit`: with 100 the player is told, with 50 nothing is said. In
    // both cases the scene and the state stay as they were.
    expect([screen.said, screen.name, gamestate.getstate()]).toEqual([said, scene, state]);
  });

  test('out of the lobby logs in again when the player confirms', () => {
    const { clock, server, screen } = enterLobby();
    const lines = vi.fn();
    Channel.sendLogToServer = lines;
    server.push('LobbryKickPlayer');
    clock.pass(1);
    // The nested brackets mean one call with one argument, which is a list holding a single line.
    expect([screen.said, lines.mock.calls]).toEqual([['tip_202'], [[['玩家UserId = 7收到服务器大厅踢人的消息']]]]);
    screen.confirm();
    clock.pass(4);
    expect([server.takeNames(), screen.name]).toEqual([['ReconnectLoginFastReq', 'LogoutResp'], 'ViewMain']);
  });
});

test('an update of the player’s data only changes the values that were sent', () => {
  const { clock, server } = enterLobby();
  const update = vi.fn();
  Object.assign(Player, { update });
  // The handler of `UserInfo` drops falsy values, so the score of 0 and the empty name are left
  // out and only the diamonds reach `update`.
  server.push('UserInfo', { Score: 0, Diamond: 5, NickName: '' });
  clock.pass(1);
  expect(update.mock.calls).toEqual([[{ Diamond: 5 }]]);
});

describe('a gift code', () => {
  test.each([
    [{ ResCode: 1 }, 'server_70'],
    [{ ResCode: 4, CanUseVip: 3 }, 'tip_22 3'],
    [{ ResCode: 5 }, 'tip_23'],
  ])('with the answer %j says "%s"', (reply, said) => {
    const { clock, server, screen } = enterLobby();
    server.push('ActivityUseCode', reply);
    clock.pass(1);
    expect(screen.said).toEqual([said]);
  });

  test('adds to the remaining time of an item, and doesn’t limit an item that the player has for ever', () => {
    const { clock, server, screen } = enterLobby();
    const now = GlobalTimer.getServerTimeM();
    // Times at which the items expire, by id. Item 1 is held for ever, which is written as 0, item
    // 2 has 50 left, and item 3 ran out 50 ago. Item 4 isn't held and gives null.
    const held: Record<number, number> = { 1: 0, 2: now + 50, 3: now - 50 };
    Object.assign(Player, { itemExpire: (id: number) => held[id] ?? null });
    let shown: AwardItem[] = [];
    screen.showAwards = (items: AwardItem[]) => {
      shown = items;
    };
    const kinds: unknown[] = [];
    LNotificationCenter.addObserver(kinds, G.NotifyKey.ActivityUseCodeRes, (kind) => kinds.push(kind));
    SocketMgrHandler.activityUseCodeType = 1;
    const Info = [1, 2, 3, 4].map((ID) => ({ ID, Counts: 1, Expire: 100 }));
    server.push('ActivityUseCode', { Award: { Info: [...Info, { ID: 0, Counts: 9 }] } });
    clock.pass(1);
    // `Expire &&` keeps 0 and undefined as they are and turns other times into what remains. Item
    // 2 gets 50 + 100 = 150, while the expired item 3 starts again from now with 100. `ShowExpire`
    // stays at the 100 of the gift itself.
    expect(shown.map(({ Expire, ShowExpire }) => [Expire && Expire - now, ShowExpire])).toEqual([
      [0, 100],
      [150, 100],
      [100, 100],
      [100, 100],
      [undefined, undefined],
    ]);
    // The observer must receive the 1 that was set before the answer, so the handler has to post
    // it before resetting it to 0.
    expect([kinds, SocketMgrHandler.activityUseCodeType]).toEqual([[1], 0]);
  });
});
