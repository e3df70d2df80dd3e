/*
 * Starts real servers and checks that accounts outlast a restart, that two servers never share a
 * data folder, and that clients are held to the numbers in `limits`. The tests act from outside,
 * through visitors, bare sockets and HTTP calls, and judge a server by its answers, its log lines
 * and the files in its folder. Tests that depend on the day pass a `now` of their own, while the
 * one about silence fakes the interval timer instead.
 */
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmdirSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { Worker } from 'node:worker_threads';
import { expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { passes } from '#rules/season';
import { addDays, midnight } from './days';
import type { Feature } from './Feature';
import { limits } from './limits';
import { startServer } from './main';
import { buy } from './testing/buy';
import { call } from './testing/call';
import { leftBy, startTestServer, temporaryFolder, testDay } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

it('keeps all accounts when it is killed', async () => {
  const first = await startTestServer();
  const visitor = await Visitor.connect(first.port);
  visitor.send('LoginFastReq', { UniqueID: 'anna' });
  const record = await visitor.next('LoginFastReq');

  const { port } = await startTestServer({ data: leftBy(first) });
  const again = await Visitor.connect(port);
  again.send('LoginFastReq', { UniqueID: 'anna' });
  // Everything in the first answer must come back. Only `IsNew` differs, because the second login
  // has to find the account instead of making one.
  expect(await again.next('LoginFastReq')).toEqual({ ...record, IsNew: false });
});

it('refuses to use the accounts of another running server', async () => {
  const { data, stop } = await startTestServer();
  // Both servers run within the test's own process, so the lock names that process.
  await expect(startServer({ port: 0, data })).rejects.toThrow(`are in use by another running server, process ${process.pid}`);
  await stop();
  // In a container the server may get the same process number as before the crash.
  writeFileSync(`${data}/lock`, `${process.pid}`);
  await (await startServer({ port: 0, data, log: () => {} })).stop();
  // Another server has found the same old lock, and has taken it.
  const late = startServer({ port: 0, data, log: () => {} });
  // The start above isn't awaited, so this write comes while the server is still starting. It must
  // notice that the lock no longer names its own process.
  writeFileSync(`${data}/lock`, '1');
  await expect(late).rejects.toThrow('are in use by another running server, process 1');
});

it('refuses to use the accounts of a server in another container, whose process it can’t see', async () => {
  const data = temporaryFolder();
  // The worker plays the other server by renewing the times of the lock file twice a second. The
  // number in the lock belongs to no process that can be found here, so only these changing times
  // show that its owner is alive.
  const renew = `const { utimesSync } = require('fs'); setInterval(() => utimesSync('${data}/lock', new Date(), new Date()), 500)`;
  writeFileSync(`${data}/lock`, '999999999');
  const other = new Worker(renew, { eval: true });
  onTestFinished(() => void other.terminate());
  await once(other, 'online');
  await expect(startServer({ port: 0, data })).rejects.toThrow('are in use by another running server, process 999999999');
});

it('players lose nothing when the server’s machine is moved to another time zone', async () => {
  const home = process.env.TZ;
  onTestFinished(() => {
    // Assigning undefined would store the text "undefined" in the environment, so a variable that
    // wasn't set has to be deleted.
    if (home === undefined) delete process.env.TZ;
    else process.env.TZ = home;
  });
  process.env.TZ = 'Asia/Jakarta';
  const now = () => testDay;
  const first = await startTestServer({ director: true, now });
  await Visitor.enter(first.port, 'anna');
  await buy(first.port, 'anna', passes.supreme);
  const data = leftBy(first);
  // New York is eleven or twelve hours behind Jakarta, so midnights that were saved there are no
  // midnights here. `now` stays the same, so only the zone changes.
  process.env.TZ = 'America/New_York';
  const { port } = await startTestServer({ data, now });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('ZhanLingSeasonLevelInfoResp');
  expect((await anna.next('ZhanLingSeasonLevelInfoResp')).GotSuper).toBe(true);
});

it('goes on if the disk can’t be written at midnight', async () => {
  let now = testDay;
  const { data, lines } = await startTestServer({ now: () => now });
  // A folder of this name makes it impossible to write a file there, until it is removed below.
  mkdirSync(`${data}/day.new`);
  now = addDays(now, 1);
  await vi.waitFor(() => expect(lines).toContainEqual(expect.stringContaining('the day is not saved')), 15_000);
  rmdirSync(`${data}/day.new`);
  await vi.waitFor(() => expect(readFileSync(`${data}/day`, 'utf8')).toBe(String(midnight(now))), 15_000);
});

it('refuses connections from pages of another origin', async () => {
  const { port } = await startTestServer();
  const answer = (origin: string) =>
    new Promise((tell) => {
      const socket = new WebSocket(`ws://127.0.0.1:${port}`, { origin });
      socket.on('open', () => tell('open')).on('error', (fault) => tell(fault.message));
    });
  expect(await answer('http://localhost:5173')).toBe('open');
  expect(await answer('https://elsewhere.example')).toBe('Unexpected server response: 401');
});

it('a school with a single address can load the page on all its machines at once', async () => {
  const { port } = await startTestServer({ listen: '0.0.0.0' });
  const network = Object.values(networkInterfaces()).flat();
  const host = network.find((own) => own?.family === 'IPv4' && !own.internal)?.address ?? '127.0.0.1';
  // 1,400 connections at once, just below the 1,500 of `connectionsOfMachine`.
  const sockets = await Promise.all(
    Array.from({ length: 200 * 7 }, async () => {
      const socket = connect(port, host).on('error', () => {});
      await once(socket, 'connect');
      return socket;
    }),
  );
  const answers = sockets.map((socket) => {
    socket.write('OPTIONS / HTTP/1.1\r\nHost: localhost\r\n\r\n');
    // If the server closes the connection without an answer, the race yields the flag of the close
    // event, which contains no 204 and counts as a failure.
    return Promise.race([once(socket, 'data'), once(socket, 'close')]).then(([data]) => String(data).includes('204'));
  });
  expect((await Promise.all(answers)).filter(Boolean)).toHaveLength(sockets.length);
  for (const socket of sockets) socket.destroy();
});

it('no machine can take all connections of players', async () => {
  const { port } = await startTestServer();
  const open = (caller: string) =>
    new Promise((tell) => {
      // The header lets connections from one machine pass for those of several.
      const socket = new WebSocket(`ws://127.0.0.1:${port}`, { headers: { 'X-Forwarded-For': caller } });
      // An open socket could still be closed right away, so only a pong counts as being let in.
      socket.on('open', () => socket.ping()).on('pong', () => tell(true));
      socket.on('close', () => tell(false)).on('error', () => tell(false));
    });
  const strangers = await Promise.all(Array.from({ length: limits.playersOfMachine + 1 }, () => open('9.9.9.9')));
  expect([strangers.filter(Boolean).length, await open('8.8.8.8')]).toEqual([limits.playersOfMachine, true]);
});

it('nobody can fill the log', async () => {
  const { port, lines } = await startTestServer({ now: () => testDay });
  const visitor = await Visitor.connect(port);
  for (let i = 0; i < 2 * limits.logLinesAMinute; i++) visitor.send('MailInfoResp');
  await call(port, '/nothing');
  // The answer to this login shows that the messages sent before it have been handled, so the
  // lines can be counted.
  visitor.send('LoginFastReq', { UniqueID: 'anna' });
  await visitor.next('LoginFastReq');
  // 200 messages leave 100 lines, and one more which says that the rest is left out.
  expect(lines).toHaveLength(limits.logLinesAMinute + 1);
  expect(lines.at(-1)).toContain('its next ones are left out');
});

it('closes the connection of a player who has fallen silent', async () => {
  // Has to come before the server starts, so that its intervals are the faked ones. Other timers
  // stay real.
  vi.useFakeTimers({ toFake: ['setInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const { port, lines } = await startTestServer();
  const [silent, lively] = await Promise.all(['anna', 'bert'].map((name) => Visitor.enter(port, name)));
  // Counts from 0 to 30 inclusive, which makes 31 seconds, one more than `silence` allows.
  for (let second = 0; second <= limits.silence; second++) {
    vi.advanceTimersByTime(1000);
    lively?.send('HeartBeat');
    await lively?.next('HeartBeat');
  }
  await vi.waitFor(() => expect(silent?.socket.readyState).toBe(WebSocket.CLOSED), 15_000);
  expect(lines).toEqual([expect.stringContaining('fell silent')]);
});

it('keeps no more than a few megabytes for a client that doesn’t read', async () => {
  const feature: Feature = {
    messages: {
      OperateError(player) {
        // 300 messages of 60,000 letters make 18 million bytes, far more than the 1,048,576 of
        // `unsentBytes`, so the buffers of the network can't hide the jam.
        for (let i = 0; i < 300; i++) player.send('UserInfo', { NickName: 'x'.repeat(60_000) });
      },
    },
  };
  const { port, lines } = await startTestServer({ features: { feature } });
  const visitor = await Visitor.enter(port, 'anna');
  visitor.socket.pause();
  visitor.send('OperateError');
  await vi.waitFor(() => expect(lines).toContainEqual(expect.stringContaining('takes too long to hear')), 5000);
});
