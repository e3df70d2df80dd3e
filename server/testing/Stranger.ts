import { EventEmitter } from 'node:events';
import type { WebSocket } from 'ws';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import { type MessageName, messageAt, messages } from '#proto/messages';
import { buildProto } from '../../tools/proto/build';
import type { Account } from '../accounts/Account';
import type { Features } from '../Features';
import { Line } from '../Line';
import { Dice } from '../room/Dice';
import type { World } from '../World';

const schema = await buildProto();
const codec = new Codec(schema);

/** How many values from the server are remembered for each field. */
const REMEMBERED = 60;
/** The longest body, as JSON. Anything longer doesn't fit into a frame. */
const LONGEST = 50_000;

const edges = [0, -1, 1, 2 ** 31, -(2 ** 31), 2 ** 32 + 1, 2 ** 53 - 1, 1 - 2 ** 53, 1e9, 9999];
const fractions = [0, -0.5, 0.1, 1e300, -1e300, 5e-324, Number.NaN, Number.POSITIVE_INFINITY];
const texts = [
  '',
  '0',
  '-1',
  '__proto__',
  'constructor',
  '<img src=x onerror=alert(1)>',
  '<color=#f00>',
  '{}',
  '[]',
  'null',
  '1e999',
  '💰',
];

/** Ignores the order of letters, because some fields of the protocol are the same except for a typing error. */
const keyOf = (field: string, kind: string) => [...field.toLowerCase()].sort().join('') + kind;

/**
 * A client that sends anything that the protocol allows: values that it has heard from the server, values that belong to others, and
 * nonsense.
 */
export class Stranger {
  private readonly socket = Object.assign(new EventEmitter(), {
    bufferedAmount: 0,
    send: (packet: Uint8Array) => this.hear(packet),
    terminate: () => this.socket.emit('close'),
  });
  private readonly line: Line;
  private readonly dice: Dice;
  /** The values that the server has sent, by the names of their fields. */
  private readonly known = new Map<string, unknown[]>();
  private beats = 0;

  constructor(
    readonly name: string,
    private readonly world: World,
    features: Features,
    /** Groups of numbers that have a meaning, such as the ids of items. */
    private readonly numbers: readonly (readonly number[])[],
  ) {
    this.dice = new Dice(world.random);
    this.line = new Line(this.socket as unknown as WebSocket, world, features);
  }

  get account(): Account {
    return this.world.accounts.find(this.name) as Account;
  }

  /** Whether this client is still logged in with its own account. */
  get isThere(): boolean {
    return this.line.player?.account === this.account;
  }

  /** Sends a message, and resolves when it and everything before it have been handled. */
  async say(name: MessageName, body: object = {}, times = 1): Promise<void> {
    const frame = Buffer.from(codec.writeRequest(name, body as never));
    const beat = Buffer.from(codec.writeRequest('HeartBeat'));
    this.socket.emit('message', Buffer.concat([...Array<Buffer>(times).fill(frame), beat]), true);
    const { beats } = this;
    while (this.beats === beats && this.world.lines.has(this.line)) await new Promise(setImmediate);
  }

  leave(): void {
    this.socket.terminate();
  }

  /** Creates a random body for that message. */
  invent(name: MessageName): object {
    const type = messages[name][2 as never] as string | undefined;
    for (;;) {
      const body = type ? this.body(type) : {};
      if (JSON.stringify(body).length < LONGEST) return body;
    }
  }

  private chance(part: number): boolean {
    return this.dice.random() < part;
  }

  private body(type: string, depth = 0): object {
    return Object.fromEntries(
      (schema[type] ?? []).flatMap(([field, , kind, list]) => {
        if (depth > 3 || this.chance(0.1)) return [];
        const one = () => this.value(field, kind, depth);
        if (!list) return [[field, one()]];
        const length = depth === 0 && this.chance(0.03) ? 1000 : Math.floor(5 * this.dice.random());
        // Often the same value several times.
        const first = one();
        return [[field, Array.from({ length }, () => (this.chance(0.4) ? first : one()))]];
      }),
    );
  }

  private value(field: string, kind: string, depth: number): unknown {
    const heard = this.known.get(keyOf(field, kind));
    if (kind === 'flag') return this.chance(0.5);
    if (kind === 'fraction') return this.dice.pick(fractions);
    if (heard && this.chance(0.5)) return this.dice.pick(heard);
    if (kind === 'text') return depth === 0 && this.chance(0.03) ? 'x'.repeat(20_000) : this.dice.pick(texts);
    if (kind !== 'number' && kind !== 'wideNumber') return this.body(kind, depth + 1);
    const others = this.chance(0.3) ? this.dice.pick([...this.known].filter(([key]) => key.endsWith('number')))?.[1] : undefined;
    const any = (others as number[] | undefined) ?? this.dice.pick([edges, ...this.numbers]) ?? [];
    const value = this.chance(0.5) ? Math.floor(12 * this.dice.random()) : this.dice.pick(any);
    return kind === 'number' ? value : `${value}`;
  }

  private hear(packet: Uint8Array): void {
    for (const { main, sub, body } of readFrames(packet).frames) {
      const name = messageAt(main, sub);
      if (name === 'HeartBeat') this.beats++;
      else if (name) this.learn(codec.readResponse(name, body));
    }
  }

  private learn(body: object): void {
    for (const [field, value] of Object.entries(body)) {
      for (const one of Array.isArray(value) ? value.slice(0, 20) : [value]) {
        if (typeof one === 'object') this.learn(one);
        else if (typeof one === 'string') this.remember(keyOf(field, 'text'), one);
        else if (Number.isSafeInteger(one)) this.remember(keyOf(field, 'number'), one);
      }
    }
  }

  private remember(key: string, value: unknown): void {
    const all = this.known.get(key) ?? [];
    if (all.includes(value)) return;
    if (all.length < REMEMBERED) all.push(value);
    else all[Math.floor(REMEMBERED * this.dice.random())] = value;
    this.known.set(key, all);
  }
}
