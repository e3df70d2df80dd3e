/*
 * Tests connections from the outside: each test starts a server, lets visitors connect over a
 * WebSocket, and checks what they receive and what the server logs. Messages have to be answered
 * in order, and bad ones must not harm those around them. Where a test needs special behaviour, it
 * brings a small feature, often with a handler for `OperateError`, which no other feature answers.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { writeFrame } from '#proto/frame';
import { kept } from './accounts/Account';
import type { Feature } from './Feature';
import { limits } from './limits';
import { Refusal } from './Refusal';
import { startTestServer } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

describe('Line', () => {
  it('answers several messages that arrive in one packet, in their order', async () => {
    const { port } = await startTestServer({ now: () => 9000310305 });
    const visitor = await Visitor.enter(port, 'anna');
    // The times are not in ascending order, so the check below would notice if the answers were
    // sorted or swapped.
    const frames = [1, 0, 2].map((ClientTime) => visitor.frame('SyncTime', { ClientTime }));
    visitor.socket.send(Buffer.concat([...frames, visitor.frame('HeartBeat')]));
    await visitor.next('HeartBeat');
    for (const ClientTime of [1, 0, 2]) expect(await visitor.next('SyncTime')).toMatchObject({ ClientTime, ServerTime: 9000310305 });
  });

  it('answers a message that arrives in fragments', async () => {
    const { port } = await startTestServer();
    const visitor = await Visitor.connect(port);
    const frame = visitor.frame('HeartBeat');
    // The cut after three bytes goes through the header, so not even the frame's length can be
    // relied on before the second fragment is there.
    visitor.socket.send(frame.subarray(0, 3), { fin: false });
    visitor.socket.send(frame.subarray(3), { fin: true });
    await visitor.next('HeartBeat');
  });

  const sync = writeFrame(1, 10, new Uint8Array());
  it.each([
    ['a cut frame', Uint8Array.from([0x79, 0x62, 20, 0, 1, 0, 10, 0]), 'refused a frame of 20 bytes where 8 are left'],
    ['a length below the header', Uint8Array.from([0x79, 0x62, 0, 0, 1, 0, 10, 0]), 'refused a frame of 0 bytes where 8 are left'],
    ['half a header', Uint8Array.from([0x79, 0x62, 8]), 'refused 3 bytes are no frame'],
    ['a text', 'hello', 'refused a text'],
    ['an unknown message', writeFrame(77, 7, new Uint8Array()), 'refused the unknown message 77_7'],
    ['a message that only the server sends', writeFrame(99, 0, new Uint8Array()), 'no feature answers OperateError'],
    ['a broken body', writeFrame(0, 0, Uint8Array.from([0x12, 9, 65])), 'refused a broken LoginFastReq'],
    ['a message before the login', sync, 'refused SyncTime before the login'],
  ])('refuses %s and loses nothing else', async (_, packet, complaint) => {
    const { port, lines } = await startTestServer();
    const visitor = await Visitor.connect(port);
    // A binary packet follows a good frame in the same message, which must still be answered. A
    // text can't be joined to a frame, so it is sent alone.
    visitor.socket.send(typeof packet === 'string' ? packet : Buffer.concat([visitor.frame('HeartBeat'), packet]));
    // This one shows that the connection is still open after the refusal. So there are two answers
    // in the binary cases, and one after a text.
    visitor.send('HeartBeat');
    if (typeof packet !== 'string') await visitor.next('HeartBeat');
    await visitor.next('HeartBeat');
    // Compares the whole log, so a second complaint about the same packet would fail, too.
    expect(lines).toEqual([expect.stringContaining(`guest: ${complaint}`)]);
  });

  it('saves an account before its player is told of a change, however early the handler sends it', async () => {
    const visits = kept('visits', () => ({ codes: [] as number[] }));
    const feature: Feature = {
      messages: {
        OperateError(player, { ErrorCode = 0 }) {
          // Sent before the change on purpose: the answer has to wait until the handler is done
          // and the account is saved.
          player.send('OperateError', { ErrorCode });
          visits(player.account).codes.push(ErrorCode);
        },
      },
    };
    const { port, data } = await startTestServer({ features: { feature } });
    const visitor = await Visitor.enter(port, 'anna');
    visitor.send('OperateError', { ErrorCode: 7 });
    await visitor.next('OperateError');
    // Read as soon as the answer is there, without any waiting, so that a save which comes after
    // the answer can be noticed.
    expect(JSON.parse(readFileSync(`${data}/10000001.json`, 'utf8')).features).toMatchObject({ visits: { codes: [7] } });
  });

  it('handles messages one after the other, and goes on after one that fails or is refused', async () => {
    const feature: Feature = {
      messages: {
        async OperateError(player, { ErrorCode }) {
          // The first message takes longest. If the handlers ran side by side, the answers to the
          // other three would overtake it.
          if (ErrorCode === 1000) await new Promise((resolve) => setTimeout(resolve, 30));
          if (ErrorCode === 1001) throw new Error('a fault');
          if (ErrorCode === 1002) throw new Refusal(ErrorCodeType.Gold_Min_Limit);
          player.send('OperateError', { ErrorCode });
        },
      },
    };
    const { port, lines } = await startTestServer({ features: { feature } });
    const visitor = await Visitor.enter(port, 'anna');
    for (const ErrorCode of [1000, 1001, 1002, 1003]) visitor.send('OperateError', { ErrorCode });
    const codes = [];
    while (codes.length < 4) codes.push((await visitor.next('OperateError')).ErrorCode);
    // An unexpected error reaches the client as `Retry`, a `Refusal` with its own code. Both are
    // logged, but only the error as a failure.
    expect(codes).toEqual([1000, ErrorCodeType.Retry, ErrorCodeType.Gold_Min_Limit, 1003]);
    const complaints = ['failed at OperateError: Error: a fault', 'refused OperateError: Gold_Min_Limit'];
    expect(lines).toEqual(complaints.map((complaint) => expect.stringContaining(`player 10000001: ${complaint}`)));
  });

  it('serves others in between, cuts clients that send too much, and drops the rest when they hang up', async () => {
    let handled = 0;
    const feature: Feature = {
      lineMessages: {
        OperateError(line) {
          handled++;
          // Blocks the whole process for a millisecond, so the 300 messages below need at least
          // 300 milliseconds, and other clients only get a turn if the server pauses between them.
          for (const end = performance.now() + 1; performance.now() < end; );
          line.send('OperateError');
        },
      },
    };
    const { port, lines, stop } = await startTestServer({ features: { feature } });
    const [busy, greedy, wordy, calm] = await Promise.all([0, 1, 2, 3].map(() => Visitor.connect(port)));
    if (!busy || !greedy || !wordy || !calm) throw new Error('nobody came');
    const many = (count: number, bytes = 0) => Buffer.concat(Array(count).fill(writeFrame(99, 0, new Uint8Array(bytes))));
    busy.socket.send(many(300));
    await busy.next('OperateError');
    calm.send('HeartBeat');
    await calm.next('HeartBeat');
    // The calm visitor came later but was answered before the busy one's 300 messages were
    // through.
    expect(busy.heardOf('OperateError').length).toBeLessThan(200);
    busy.socket.terminate();
    // One client sends a single message too many; the other sends 1000 frames in two packets, with
    // 300,000 bytes in their bodies.
    greedy.socket.send(many(limits.waitingMessages + 1));
    for (let packet = 0; packet < 2; packet++) wordy.socket.send(many(500, 300));
    for (const { socket } of [greedy, wordy]) await vi.waitFor(() => expect(socket.readyState).toBe(WebSocket.CLOSED), 15_000);
    expect(lines).toEqual(['guest: says too much at once', 'guest: says too much at once']);
    await stop();
    // Counts the messages of all clients. The busy one's 300 alone would reach this number if the
    // server went on with them after the connection had ended.
    expect(handled).toBeLessThan(300);
  });

  it('tells features when players come and go, even if one of the features fails', async () => {
    const told: string[] = [];
    const faulty: Feature = {
      left() {
        throw new Error('a fault');
      },
    };
    const listening: Feature = {
      entered: (player) => told.push(`+${player.account.name}`),
      left: (player) => told.push(`-${player.account.name}`),
    };
    // The faulty feature comes first, so its error would keep the listening one from hearing that
    // a player left.
    const { port } = await startTestServer({ features: { faulty, listening } });
    const visitor = await Visitor.enter(port, 'anna');
    // A second login on the same connection: anna has to leave before bert enters.
    visitor.send('LoginFastReq', { UniqueID: 'bert' });
    await visitor.next('LoginFastReq');
    visitor.socket.close();
    await vi.waitFor(() => expect(told).toEqual(['+anna', '-anna', '+bert', '-bert']), 15_000);
  });

  it('throws if two features answer the same message', async () => {
    // The server's own features are loaded besides the given ones, so this handler meets the one
    // in `connection.ts`, and the start fails.
    const copy: Feature = { lineMessages: { HeartBeat: () => {} } };
    await expect(startTestServer({ features: { copy } })).rejects.toThrow('connection.ts and copy both answer HeartBeat');
  });
});
