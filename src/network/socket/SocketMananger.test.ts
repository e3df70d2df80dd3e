/*
 * Tests the connection as a whole, from login to loss and recovery, against a simulated server,
 * screen and clock. A test starts a client or enters the lobby, disturbs the server, the scene or
 * the visibility of the game, and lets seconds pass with `clock.pass`. It then compares what the
 * server has heard, how many sockets were opened and what the player sees. Observers, the game's
 * visibility and the player's id are shared by the tests, so the order of steps inside a test
 * matters.
 */
import '../../wiring';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { host } from '#engine/host/Host';
import { reportErrorsTo } from '#engine/report';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { Player } from '#GameUtils/ports/Player';
import { observe, stopObserving } from '../message/observe';
import { enterLobby, startClient, type TestClient } from '../testing/startClient';
import { SocketMananger } from './SocketMananger';
import { SocketMgrSender } from './SocketMgrSender';

vi.spyOn(console, 'debug').mockImplementation(() => {});
const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
GlobalManager.init();

afterEach(() => {
  // Some tests end with the game hidden, which would hold back messages and pause the connection
  // in the next one.
  host.events.emit('show');
  warned.mockClear();
});

test.each([
  ['is used for the login', 1, () => {}],
  ['is replaced if it was lost meanwhile', 2, (client: TestClient) => client.server.cut()],
])('a connection that was opened early %s', async (_which, count, happen) => {
  const client = startClient();
  SocketMananger.prepare();
  // The server's first messages arrive before anybody listens.
  client.clock.pass(1);
  happen(client);
  SocketMgrSender.doConnect();
  // `takeSocket` replays the recorded events in a microtask, so the test has to yield once before
  // the clock moves on.
  await Promise.resolve();
  client.clock.pass(1);
  // If the early socket was cut, its `onclose` has already discarded it, and the login opens a
  // second one.
  expect([client.server.sockets.length, client.server.hasPlayer]).toEqual([count, true]);
});

describe('receiving', () => {
  // Copies the bytes into an array of their own, because a Buffer can be a view of a larger,
  // shared piece of memory.
  const join = (...frames: Uint8Array[]) => new Uint8Array(Buffer.concat(frames));

  /** The server's times and the kicks that observers get. */
  function listen(): unknown[] {
    const heard: unknown[] = [];
    observe(heard, 'SyncTime', (reply) => heard.push(reply.ServerTime));
    observe(heard, 'HeartBeat', (reply) => heard.push(reply));
    return heard;
  }

  test('messages in one packet arrive in order, even with an empty body or another header', () => {
    const { server } = enterLobby();
    const heard = listen();
    const strange = server.frame('SyncTime');
    strange[0] = 1;
    server.deliver(join(server.frame('SyncTime', { ServerTime: 5 }), server.frame('HeartBeat'), strange));
    // The last value is undefined because the frame with the changed header is a `SyncTime`
    // without a time.
    expect(heard).toEqual([5, {}, undefined]);
  });

  test('neither an invalid body nor an error in an observer stops later messages', () => {
    const { server } = enterLobby();
    const faults: string[] = [];
    const before = reportErrorsTo((_, where) => faults.push(where));
    const failing = {};
    // Registered before the listeners below, so its error occurs before their turn.
    observe(failing, 'SyncTime', () => {
      throw new Error('a fault');
    });
    const heard = listen();
    // The stated length of 10 is correct, so the frames behind this one are still found. Just its
    // body can't be read, which causes a warning and no report.
    const broken = Uint8Array.from([0x79, 0x62, 10, 0, 1, 0, 10, 0, 0x10, 0x80]);
    server.deliver(join(broken, server.frame('SyncTime', { ServerTime: 5 }), server.frame('HeartBeat')));
    reportErrorsTo(before);
    // A plain object is never destroyed, so without this the observer would go on throwing in
    // later tests.
    stopObserving(failing, 'SyncTime');
    expect([heard, faults]).toEqual([[5, {}], ['observer of 1_10']]);
  });

  test.each([
    ['an unknown message', [0x79, 0x62, 8, 0, 77, 0, 7, 0]],
    ['a length that is too short', [0x79, 0x62, 0, 0, 1, 0, 10, 0]],
    ['a length beyond the end of the packet', [0x79, 0x62, 99, 0, 1, 0, 10, 0]],
  ])('%s ends its packet, but nothing else', (_, bytes) => {
    const { server } = enterLobby();
    const heard = listen();
    const beat = server.frame('HeartBeat');
    server.deliver(join(beat, Uint8Array.from(bytes), beat));
    server.deliver(beat);
    // Of the three heartbeats, the one behind the bad frame is lost with its packet.
    expect(heard).toEqual([{}, {}]);
    expect(warned).toHaveBeenCalled();
  });
});

describe('messages that wait for the player', () => {
  const away: [string, () => void, () => void][] = [
    ['the game is hidden', () => host.events.emit('hide'), () => host.events.emit('show')],
    ['the connection is lost', () => SocketMananger.disconnect(), () => {}],
  ];

  test.each(away)('are held back while %s, but other messages aren’t', (_, leave, comeBack) => {
    const { clock, server } = enterLobby();
    leave();
    SocketMananger.send('GoodLuckGoldAwardReq', { Type: 3 });
    SocketMananger.send('DailyRecharge');
    SocketMananger.send('CriticalGiftScoreResp');
    clock.pass(1);
    // A hidden game keeps its connection, so the ordinary message leaves at once. Without a
    // connection it is lost, and it doesn't turn up after the return either.
    expect(server.takeNames()).toEqual(SocketMananger.getConnectState() ? ['DailyRecharge'] : []);
    comeBack();
    clock.pass(10);
    expect(server.takeNames().filter((name) => !['ReconnectLoginFastReq', 'LogoutResp', 'SyncTime'].includes(name))).toEqual([
      'GoodLuckGoldAwardReq',
      'CriticalGiftScoreResp',
    ]);
  });

  test('stay held back if the game is hidden again', () => {
    const { clock, server } = enterLobby();
    host.events.emit('hide');
    SocketMananger.send('CriticalGiftScoreResp');
    // Even an explicit request to send the held messages must do nothing while the game is hidden.
    SocketMananger.sendHeld();
    clock.pass(1);
    expect(server.takeNames()).toEqual([]);
    host.events.emit('show');
    clock.pass(1);
    expect(server.takeNames()).toEqual(['SyncTime', 'CriticalGiftScoreResp']);
  });

  test.each([
    [7, ['LoginFastReq', 'SyncTime', 'CriticalGiftScoreResp']],
    [8, ['LoginFastReq', 'SyncTime']],
  ])('are only sent for the player who has caused them: player %d', (player, sent) => {
    // The message is held in the name of the player who entered the lobby, number 7. After a login
    // as 8 it must not be sent.
    const { clock, server, screen } = enterLobby();
    screen.showLogin();
    SocketMananger.send('CriticalGiftScoreResp');
    Player.id = () => player;
    SocketMgrSender.doConnect();
    clock.pass(1);
    expect(server.takeNames()).toEqual(sent);
  });
});

describe('the connection', () => {
  test('is closed and restored if heartbeats aren’t answered, even if other messages arrive', () => {
    const { clock, server, screen } = enterLobby();
    server.silent = true;
    const time = server.frame('SyncTime', { ServerTime: 5 });
    for (let second = 0; second < 25; second++) {
      clock.pass(1);
      server.deliver(time);
    }
    // After 25 seconds the limit of 30 for an unanswered heartbeat hasn't passed; 8 seconds later
    // it has. The times delivered each second don't extend it.
    expect([SocketMananger.getConnectState(), screen.restoring]).toEqual([true, false]);
    clock.pass(8);
    server.silent = false;
    expect([SocketMananger.getConnectState(), screen.restoring]).toEqual([true, true]);
    clock.pass(60);
    expect([server.hasPlayer, screen.restoring]).toEqual([true, false]);
  });

  test('is tried nine times in thirty seconds, and then the player must log in', () => {
    const { clock, server, screen } = enterLobby();
    server.refuses = true;
    server.cut();
    clock.pass(29.9);
    // Checks take place every 3 seconds. Those at 3 to 27 seconds open a socket each, and the
    // tenth, at 30, gives up.
    expect([server.sockets.length, screen.said]).toEqual([1 + 9, []]);
    clock.pass(0.2);
    expect([screen.said, screen.restoring]).toEqual([['tip_208'], false]);
    clock.pass(60);
    expect(server.sockets).toHaveLength(1 + 9);
  });

  test.each(['ViewLogin', 'ViewWecome', ''])('isn’t restored in the scene "%s"', (scene) => {
    const { clock, server, screen } = enterLobby();
    const shown = vi.spyOn(screen, 'showReconnectTip');
    vi.spyOn(screen, 'scene').mockReturnValue(scene);
    server.cut();
    clock.pass(60);
    expect([server.sockets.length, shown.mock.calls]).toEqual([1, []]);
  });

  test.each([
    [true, 2],
    [false, 1],
  ])('that the client has closed with reconnect = %s leads to %d sockets in total', (reconnect, sockets) => {
    const { clock, server } = enterLobby();
    SocketMananger.disconnect(reconnect);
    clock.pass(60);
    expect(server.sockets).toHaveLength(sockets);
  });

  test('that fails in the login scene leaves the buttons usable', () => {
    const { clock, server, screen } = startClient();
    server.refuses = true;
    SocketMgrSender.doConnect();
    expect(screen.masked).toBe(true);
    clock.pass(1);
    expect([screen.masked, screen.said]).toEqual([false, ['tip_208']]);
    server.refuses = false;
    SocketMgrSender.doConnect();
    clock.pass(4);
    expect(screen.name).toBe('ViewMain');
  });

  test('pauses while the game is hidden, and then requests the time, because the device’s clock may have changed', () => {
    const { clock, server } = enterLobby();
    host.events.emit('hide');
    server.heard.length = 0;
    clock.pass(60);
    // A minute is twice the heartbeat limit, so the wait for an answer must pause as well, not
    // just the sending.
    expect([server.heard, server.hasPlayer]).toEqual([[], true]);
    host.events.emit('show');
    clock.pass(1);
    expect(server.heard.map(({ name }) => name)).toEqual(['HeartBeat', 'SyncTime']);
  });

  test('that is lost while the game is hidden uses up no attempt until the player is back', () => {
    const { clock, server, screen } = enterLobby();
    host.events.emit('hide');
    server.refuses = true;
    server.cut();
    // Enough time for 200 checks, but while the game is hidden they return before counting.
    clock.pass(600);
    server.refuses = false;
    host.events.emit('show');
    clock.pass(4);
    expect([server.hasPlayer, screen.said]).toEqual([true, []]);
  });

  test('that is lost before the lobby has opened isn’t restored, but starts again with the next login', () => {
    const { clock, server, screen } = startClient();
    // The login succeeds, but the scene stays the login, where a lost connection isn't restored.
    const failing = vi.spyOn(screen, 'showMain').mockImplementation(() => {});
    SocketMgrSender.doConnect();
    clock.pass(1);
    server.cut();
    clock.pass(4);
    failing.mockRestore();
    server.takeNames();
    SocketMgrSender.doConnect();
    clock.pass(4);
    // `LoginFastReq` in place of `ReconnectLoginFastReq` shows that this is a fresh login.
    expect([server.takeNames(), screen.name]).toEqual([['LoginFastReq', 'SyncTime'], 'ViewMain']);
  });

  test('can be closed by the page', () => {
    const { clock, server } = enterLobby();
    (host.globals.closeHeart as () => void)();
    expect(server.hasPlayer).toBe(false);
    // Long enough for the first check, after 3 seconds, to open a new connection.
    clock.pass(4);
    expect(server.hasPlayer).toBe(true);
  });
});

/**
 * TypeScript looks for surplus fields just in object literals, so for a variable the error has to
 * come from the type of `send` itself.
 */
const misnamed = { TaskID: 5, Counts: 1 };
// @ts-expect-error: a request has only the fields of its message, also if its body comes from a variable
void (() => SocketMananger.send('TaskRewardInfo', misnamed));
