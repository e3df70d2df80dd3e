import { expect, test } from 'vitest';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import { reportErrorsTo } from '#engine/report';
import { writeFrame } from '#proto/frame';
import { type MessageName, messages } from '#proto/messages';
import { observe } from '../message/observe';
import { enterLobby } from '../testing/startClient';
import { SocketMananger } from './SocketMananger';

/** `PACKETS=1000000 npx vitest run hostile` runs a long test. */
const packets = Number(process.env.PACKETS ?? 5000);
const random = pseudoRandom(Number(process.env.SEED ?? 1));
const below = (end: number) => Math.floor(((random() + 1) / 2) * end);
const pick = <Item>(items: readonly Item[]) => items[below(items.length)] as Item;
const noise = () => Uint8Array.from({ length: below(60) }, () => below(256));

const names = Object.keys(messages) as MessageName[];

/** Messages whose bodies the client itself evaluates. With a changed byte, they are still partly valid. */
const sensible = {
  OperateError: { ErrorCode: 24 },
  KickPlayer: { Reason: 1 },
  LoginFastReq: { UserID: 7, NickName: 'anna', PropInfo: [{ ID: 10016, Counts: 3 }] },
  UserInfo: { Score: 9000310305, NickName: 'anna' },
  SyncTime: { ServerTime: 1767225600000 },
  ActivityUseCode: { Award: { Info: [{ ID: 10016, Counts: 2, Expire: 60 }] } },
};

test('whatever a server sends, the client keeps working', () => {
  console.debug = console.warn = () => {};
  const faults: unknown[] = [];
  reportErrorsTo((error) => faults.push(error));
  let beats = 0;
  observe({}, 'HeartBeat', () => beats++);
  let client = enterLobby();

  /** Returns a message with random bytes as its body, a valid one with a few changed bytes, or complete nonsense. */
  function packet(): Uint8Array {
    const kind = below(3);
    if (kind === 0) return noise();
    const [main, sub] = messages[pick(names)];
    if (kind === 1) return writeFrame(main, sub, noise());
    const name = pick(Object.keys(sensible) as (keyof typeof sensible)[]);
    const frame = client.server.frame(name, sensible[name]);
    for (let changes = below(4); changes > 0; changes--) frame[below(frame.length)] = below(256);
    return frame;
  }

  for (let count = 0; count < packets; count++) {
    const parts = Array.from({ length: 1 + below(3) }, packet);
    client.server.deliver(new Uint8Array(Buffer.concat(parts)));
    // For some messages, it is right to close the connection.
    if (!SocketMananger.getConnectState()) client = enterLobby();
    const before = beats;
    client.server.deliver(client.server.frame('HeartBeat'));
    expect([beats, faults], parts.map((part) => Buffer.from(part).toString('hex')).join(' ')).toEqual([before + 1, []]);
  }
}, 0);
