/*
 * Runs the client against a test server over real WebSockets, through one long visit whose steps
 * build on each other: login, time request, two lost connections, a second login with the same
 * account, and a refused return. Only the screen is a fake. The client's timers are shortened by
 * `haste`, while the waiting in the test itself uses real time.
 */
import { expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { useClock } from '#engine/time/Clock';
import { direct } from '../../../server/testing/call';
import { startTestServer } from '../../../server/testing/startTestServer';
import { Visitor } from '../../../server/testing/Visitor';
import { AppConfig } from '../../cfg/AppConfig';
import { G } from '../../GameUtils/G';
import { GlobalTimer } from '../../GameUtils/GlobalTimer';
import { LS } from '../../GameUtils/LS';
import { observe } from '../message/observe';
import { FakeScreen } from '../testing/FakeScreen';
import { type GameSocket, useSockets } from './GameSocket';
import { SocketMananger } from './SocketMananger';
import { SocketMgrSender } from './SocketMgrSender';

vi.spyOn(console, 'debug').mockImplementation(() => {});

/** Timers run so many times as fast as life: no more, or a busy machine would answer too late. */
const haste = 15;
/** For what needs the server. */
const soon = { timeout: 20_000, interval: 20 };

test('over real sockets a player logs in, is brought back, and is thrown out', async () => {
  const { port, now } = await startTestServer({ director: true });
  Object.assign(AppConfig.release, { SERVER_HOST: 'ws://127.0.0.1', SERVER_PORT: port });
  useSockets((url) => new WebSocket(url) as unknown as GameSocket);
  // The client takes its time from the server, so the offset measured below must stay under a
  // second.
  useClock({
    now,
    after: (milliseconds, call) => Number(setTimeout(call, milliseconds / haste)),
    every: (milliseconds, call) => Number(setInterval(call, milliseconds / haste)),
    cancel: (timer) => clearTimeout(timer),
  });
  const screen = new FakeScreen();
  // Both conditions are needed: while a connection is being restored, the scene is still ViewMain,
  // and only the login shows that the player is back.
  const arrive = (scene: string) => vi.waitFor(() => expect([screen.scene(), SocketMananger.loggedIn]).toEqual([scene, true]), soon);

  SocketMgrSender.doConnect();
  await arrive('ViewMain');
  const times: (number | undefined)[] = [];
  observe(times, 'SyncTime', (reply) => times.push(reply.ClientTime));
  SocketMananger.send('SyncTime', { ClientTime: 5 });
  await vi.waitFor(() => expect(times).toEqual([5]), soon);
  expect(Math.abs(GlobalTimer.offsetTimer)).toBeLessThan(1000);

  for (const fault of ['drop', 'silence']) {
    await direct(port, fault, {});
    // Without waiting for the loss to be noticed, `arrive` could succeed at once with the state
    // from before the fault.
    await vi.waitFor(() => expect(screen.restoring).toBe(true), soon);
    await arrive('ViewMain');
  }

  const other = await Visitor.enter(port, LS.get(G.cur_login_account, ''));
  await vi.waitFor(() => expect(screen.dialog?.text).toBe('server_16'), soon);
  // Long enough for several tries to come back.
  await new Promise((resolve) => setTimeout(resolve, 20000 / haste));
  // The answer shows that the other device is still logged in, so the client hasn't come back and
  // thrown it out.
  other.send('SyncTime');
  await other.next('SyncTime');
  expect(SocketMananger.connected).toBe(false);

  // Confirming leads to the login scene, so that reaching ViewMain afterwards proves a new login.
  screen.confirm();
  SocketMgrSender.doConnect();
  await arrive('ViewMain');
  // The refusal must be set up before the connection is dropped, or the client might get back in
  // first.
  await direct(port, 'refuse', {});
  await direct(port, 'drop', {});
  await vi.waitFor(() => expect(screen.dialog?.text).toBe('tip_208'), soon);
});
