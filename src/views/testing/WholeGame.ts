import '../../wiring';
import { rmSync, writeFileSync } from 'node:fs';
import { setTimeout as realTimeout } from 'node:timers';
import { onTestFailed, onTestFinished, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import { NoHost, useHost } from '#engine/host/Host';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { useSockets } from '#network/socket/GameSocket';
import { SocketMananger } from '#network/socket/SocketMananger';
import { Codec } from '#proto/codec';
import { type Frame, readFrames } from '#proto/frame';
import { type MessageName, messageAt } from '#proto/messages';
import type { ActivityName } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import type { Account } from '../../../server/accounts/Account';
import { Accounts } from '../../../server/accounts/Accounts';
import { bag } from '../../../server/accounts/bag';
import { Clock } from '../../../server/Clock';
import { calendarOf } from '../../../server/calendar';
import { Features } from '../../../server/Features';
import { Line } from '../../../server/Line';
import { purseOf } from '../../../server/room/seats/purses';
import { type Place, tablesOf } from '../../../server/room/Tables';
import { temporaryFolder, testDay } from '../../../server/testing/startTestServer';
import { World } from '../../../server/World';
import type { HtmlPage } from '../../../server/web/HtmlPage';
import { HttpError } from '../../../server/web/HttpError';
import { buildProto } from '../../../tools/proto/build';
import { seeded } from '../../../tools/seeded';
import { ForeignCodec, type Habit } from './ForeignCodec';
import { useRealContent } from './realContent';
import { type Way, Wire } from './Wire';

/** With `STORY=/tmp/story`, everything that happened in a failed game is written to the file `/tmp/story.SEED`. */
const story = process.env.STORY;

/** Frames per second, fewer than a player sees. */
const pace = 20;

/** Seconds after which all coins of a catch are paid, even if its show has failed. */
const longestShow = 100;

/** The fields of the player's record that the client shows. */
const shown = ['Score', 'Diamond', 'Lottery', 'SMoney', 'YiLingCounts', 'FishScore', 'VipLevel', 'Cannon', 'Level'] as const;

/** Items that are gained by recharging or playing, without a message. Only their own pages show how many there are. */
const { LuckyFood, EggMallet, WealthExperience, SeasonExperience, CeremonyExperience } = ItemId;
const toldByPages = [LuckyFood, EggMallet, WealthExperience, SeasonExperience, CeremonyExperience];

/** Messages that pay, buy or change something. A connection that breaks right after one of them is the hardest test. */
const vital =
  /^(Game(Crash|Exit)|Charge|SpecialGame|LogoutResp|LoginResp|.*(Award|Reward|Gain|Exchange|Convert|Sign|Buy|Sell|Use|Claim).*)$/;

const schema = await buildProto();
const codec = new Codec(schema);
const features = new Features(await Features.load());

/** Every second game is played with a server that has the habits of others. `FOREIGN=1` gives them to all servers, `FOREIGN=0` to none. */
function habitsIn(seed: number): readonly Habit[] {
  const { FOREIGN = seed % 2 === 0 ? '1' : '0' } = process.env;
  return FOREIGN === '1' ? ['zeros', 'order'] : [];
}

type Amounts = Record<string, number>;

/** The whole client and a whole server in one process and on one clock. The connection between them has a delay and can break. */
export class WholeGame {
  readonly clock = ManualClock.install(testDay);
  readonly finger = new Finger(this.clock);
  /** Decides what the player does. */
  readonly random: () => number;
  /**
   * The random numbers of the client, of the server and of both directions between them. Each has its own, so that a difference in one
   * place doesn't change everything else.
   */
  readonly luck: Readonly<Record<'client' | 'server' | Way, () => number>>;
  /** The probability that the connection breaks after a message that pays, buys or changes something. */
  breaks = 0;
  /** Whether the player pays whenever the game opens a payment page. */
  isGenerous = false;
  /** Number of shots that the client has reported to the server. */
  shots = 0;
  private readonly data = temporaryFolder();
  private readonly story: (() => string)[] = [];
  private readonly traps = new Map<string, () => void>();
  private readonly reported = new Set<string>();
  /** The callbacks of the server's intervals, which are called by the test's clock. */
  private readonly clockworks = new Set<() => void>();
  /** Modules and web pages that are being loaded, in the order in which they were requested. */
  private modules: { isRead: Promise<unknown>; arrive: () => void }[] = [];
  /** Whether the server's tables are paused. */
  private isHeld = false;
  private world: World;
  private wire?: Wire;

  /** Begins a game, which ends with the test. Each copy of the client's modules can have only one: see `newGame`. */
  static async begin(seed = 1, habits = habitsIn(seed)): Promise<WholeGame> {
    const game = new WholeGame(seed, habits.length > 0 ? new ForeignCodec(schema, habits) : codec);
    onTestFinished(() => game.end());
    onTestFailed(() => {
      if (story) writeFileSync(`${story}.${seed}`, game.tell());
    });
    await useRealContent(async (read) => {
      await game.arrival(read);
      return read;
    });
    vi.stubGlobal('fetch', (url: string) => game.fetch(new URL(url, 'http://localhost')));
    return game;
  }

  private constructor(
    seed: number,
    private readonly serverCodec: Codec,
  ) {
    const dice = (number: number) => seeded(1000 * seed + number);
    this.random = dice(0);
    this.luck = { client: dice(1), server: dice(2), up: dice(3), down: dice(4) };
    const { client } = this.luck;
    vi.spyOn(Math, 'random').mockImplementation(client);
    // The client makes its device id from random values.
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((numbers) => (numbers as Uint32Array).map(() => client() * 2 ** 32) as never);
    // The server measures with `performance.now` how long it has worked without a pause.
    vi.spyOn(performance, 'now').mockImplementation(() => this.clock.now());
    const { clockworks } = this;
    vi.spyOn(globalThis, 'setInterval').mockImplementation(((advance: () => void) => {
      clockworks.add(advance);
      return advance;
    }) as never);
    vi.spyOn(globalThis, 'clearInterval').mockImplementation(((advance: () => void) => clockworks.delete(advance)) as never);
    // The client hands some answers on in a timer. On a busy machine that could take longer than the test waits.
    vi.spyOn(globalThis, 'setTimeout').mockImplementation(((call: () => void, ...how: [number?]) =>
      how[0] ? realTimeout(call, ...how) : setImmediate(call)) as never);
    reportErrorsTo((error, where) => this.reported.add(`${where}: ${error instanceof Error ? error.stack : error}`));
    this.world = this.startServer();
    useStorage(new MemoryStorage());
    useHost(Object.assign(new NoHost(), { open: (page: string) => this.isGenerous && this.payAt(page) }));
    useSockets(() => {
      this.wire = new Wire(this);
      return this.wire.client;
    });
  }

  /** All errors that the client and the server have reported. */
  get faults(): string[] {
    return [...this.reported];
  }

  get account(): Account {
    return this.world.accounts.find(PlayerRecord.UserID()) as Account;
  }

  get place(): Place | undefined {
    return tablesOf(this.world).placeOf({ account: this.account });
  }

  /** Lets time pass until an hour after the next beginning of a festival. To be called before the player arrives. */
  skipTo(festival: ActivityName): void {
    const now = this.clock.now() / 1000;
    const next = calendarOf(this.world.clock)
      .periods(festival)
      .find(({ start }) => start > now);
    this.clock.pass((next?.start ?? now) - now + 3600);
  }

  async pass(seconds: number): Promise<void> {
    for (let tenth = 1; tenth <= seconds * 10; tenth++) {
      this.clock.play(0.1, pace);
      if (!this.isHeld) for (const advance of this.clockworks) advance();
      if (tenth % 10 === 0) {
        for (const line of this.world.lines) line.tick();
        features.everySecond(this.world);
      }
      await this.settle();
    }
  }

  /**
   * Waits until everything that was loaded or sent has arrived. Loading takes no time on the test's clock, so a seed gives the same game
   * even on a busy machine.
   */
  private async settle(): Promise<void> {
    do {
      const due = this.modules;
      this.modules = [];
      await Promise.all(due.map(({ isRead }) => isRead));
      for (const { arrive } of due) arrive();
      // A message is handled in the first turn of the event loop, and its answer leaves in the next one.
      for (let turn = 0; turn < 4; turn++) await new Promise(setImmediate);
    } while (assets.loads.begun > assets.loads.ended);
  }

  /** Resolves when the game may go on with something that was loaded. Things arrive in the order in which they were requested. */
  private arrival(read: Promise<unknown>): Promise<void> {
    return new Promise((arrive) => this.modules.push({ isRead: Promise.allSettled([read]), arrive }));
  }

  private async fetch({ pathname, searchParams }: URL): Promise<Response> {
    await this.arrival(Promise.resolve());
    const answer = await this.call(`GET ${pathname}`, Object.fromEntries(searchParams));
    const text = typeof answer === 'string' ? answer : JSON.stringify(answer ?? {});
    // A real response takes some time to be read, which the test's clock can't wait for.
    return Object.assign(new Response(), { text: async () => text, json: async () => JSON.parse(text) });
  }

  /** Calls the web backend. */
  call(path: string, fields: Record<string, string>): unknown {
    return features.web.get(path)?.(
      { path: path.split(' ')[1] ?? '', address: '', query: fields, body: fields, origin: 'http://localhost' },
      this.world,
    );
  }

  /** Pays on the payment page. Returns whether the page says that it is paid. */
  pay(goods: number, order: string): boolean {
    this.note(`pays for ${goods}`);
    try {
      const page = this.call('POST /pay', { user: `${this.account.id}`, goods: `${goods}`, order, result: 'pay' });
      return (page as HtmlPage).html.includes('Paid');
    } catch (fault) {
      // Not everything is for sale at any time.
      if (fault instanceof HttpError) return false;
      throw fault;
    }
  }

  private payAt(page: string): boolean {
    const { searchParams } = new URL(page, 'http://localhost');
    // Most channels order first. The number of such an order contains the goods.
    const order = searchParams.get('order');
    const goods = order?.split('-')[1] ?? searchParams.get('storeId');
    if (goods) this.clock.after(700, () => this.pay(Number(goods), order ?? `${this.random()}`));
    return true;
  }

  /** Orders a game, a fish or a catch for this player from the server's director. */
  direct(name: 'game' | 'fish' | 'catch', order: object): void {
    this.note(`director: ${name} ${JSON.stringify(order)}`);
    features.director.get(name)?.({ who: this.account.id, ...order }, this.world);
  }

  /** Calls `happens` once, just before the next such message is delivered. */
  when(way: Way, message: MessageName, happens: () => void): void {
    this.traps.set(`${way} ${message}`, happens);
  }

  /** Logs in as the same player on another device. */
  logInElsewhere(): void {
    const { client } = new Wire(this);
    client.onopen = () => client.send(codec.writeRequest('LoginFastReq', { UniqueID: this.account.name }) as Uint8Array<ArrayBuffer>);
  }

  /** Breaks the connection. The client and the server notice after so many seconds. */
  cut(client = 1, server = 1): void {
    this.note('the line breaks');
    this.wire?.cut(client * 1000, server * 1000);
  }

  /** From now on the server refuses every connection. */
  closeServer(): void {
    this.world.refuses = true;
    this.cut();
  }

  /** The server crashes without closing its connections. A new one starts with the accounts that were saved. */
  killServer(): void {
    this.note('the server dies');
    this.wire?.cut(1000, Number.POSITIVE_INFINITY);
    this.clockworks.clear();
    this.world = this.startServer();
  }

  /** For everything that the player owns: by how much the server's number exceeds the client's. Equal numbers are left out. */
  get missing(): Amounts {
    const { profile } = this.account;
    const { items } = bag(this.account);
    const all = new Set([...Object.keys(items).map(Number), ...BagData.getAllItems().keys()]);
    for (const id of toldByPages) all.delete(id);
    return differing([
      ...shown.map((key) => [key, profile[key] - PlayerRecord[key]()] as const),
      ...[...all].map((id) => [`item ${id}`, (items[id] ?? 0) - BagData.getItemCnt(id)] as const),
    ]);
  }

  /** The same for the gold or jade that everybody at the table can shoot with. */
  get missingAtTable(): Amounts {
    const table = this.place?.table;
    if (!table) return {};
    const shownAt = (chair: number) =>
      GameSceneData.isTimeTemple() ? GameSceneData.getPlayerTimeBulletCnt(chair) : GameSceneData.getPlayerScore(chair);
    return differing(
      [...table.seats.values()].map(({ chair, account }) => [`chair ${chair}`, purseOf(account, table.room).amount - shownAt(chair)]),
    );
  }

  /** The differences that remain when all messages have arrived and all shows have ended. The tables are paused meanwhile. */
  async stillMissing(where: 'missing' | 'missingAtTable'): Promise<Amounts> {
    this.isHeld = true;
    await this.pass(4);
    for (let passed = 0; passed < longestShow && Object.keys(this[where]).length > 0; passed += 3) await this.pass(3);
    this.isHeld = false;
    return this[where];
  }

  note(what: string): void {
    const time = ((this.clock.now() - testDay) / 1000).toFixed(2);
    this.story.push(() => `${time} ${what}`);
  }

  /** Everything that has happened in the game, to look for the cause of a failure. */
  tell(): string {
    return this.story.map((line) => line()).join('\n');
  }

  private end(): void {
    SocketMananger.disconnect(false);
    tablesOf(this.world).stop();
    stage.scene?.destroy();
    rmSync(this.data, { recursive: true, force: true });
  }

  // The methods below are called by the wire.

  accept(socket: WebSocket): boolean {
    if (!this.world.refuses) new Line(socket, this.world, features);
    return !this.world.refuses;
  }

  arrives(way: Way, packet: Uint8Array): number | undefined {
    const [frame] = readFrames(packet).frames;
    const name = frame && messageAt(frame.main, frame.sub);
    if (!frame || !name) return undefined;
    this.remember(way, name, frame);
    const trap = this.traps.get(`${way} ${name}`);
    this.traps.delete(`${way} ${name}`);
    trap?.();
    if (!vital.test(name) || this.random() >= this.breaks) return undefined;
    this.note('the line is going to break');
    return 150 * this.random();
  }

  private remember(way: Way, name: MessageName, { body }: Frame): void {
    if (way === 'up' && name === 'GameFire') this.shots++;
    const time = ((this.clock.now() - testDay) / 1000).toFixed(2);
    this.story.push(() => {
      const read = way === 'up' ? codec.readRequest(name, body) : codec.readResponse(name, body);
      return `${time} ${way === 'up' ? '>' : '<'} ${name} ${JSON.stringify(read).slice(0, 300)}`;
    });
  }

  private startServer(): World {
    const log = (line: string) => {
      this.note(`# ${line}`);
      if (line.includes('failed')) this.reported.add(line);
    };
    return new World(this.serverCodec, new Accounts(this.data, log), new Clock(() => this.clock.now()), this.luck.server, log);
  }
}

function differing(amounts: (readonly [string, number])[]): Amounts {
  return Object.fromEntries(amounts.filter(([, amount]) => amount !== 0));
}
