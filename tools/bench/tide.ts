import type { FishItemInfo } from '#cache/proto/schema';
import { G } from '#GameUtils/G';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import { type Draft, type MessageName, messageAt, type RequestOf, type ResponseOf } from '#proto/messages';
import kinds from '../../server/room/balance/kinds.json';
import roads from '../../server/room/balance/roads.json';
import { seeded } from '../seeded';

/** The player's number, and the price of a shot. */
export const own = 7;
export const price = 100;

export type Arrival = 'boss' | 'formation';

/** What the page sends before each frame. The answer is the packets that reach the page in that frame. */
export interface Turn {
  /** The time on the page's clock. */
  now: number;
  sent: Packet[];
  /** Bosses or formations that must come now. */
  arrivals: Arrival[];
}

/** The kinds of fish in the sea, by the way they are drawn, and how many of the fish are drawn as skeletons. */
export interface Sea {
  strip: Kind[];
  skeleton: Kind[];
  skeletons: number;
}

export type Packet = Uint8Array<ArrayBuffer>;

/** The number of fish in the sea. */
const most = 150;
const chairs = [0, 1, 2, 3];
/** Frames between two shots of each of the other players. */
const cadence = 15;
/** One hit in so many is a catch. */
const luck = 6;
/** Each seat has a range of so many bullet numbers. */
const numbers = 30_000;
/** Milliseconds until the server's answer reaches the page. */
const journey = 50;
const bossKind = 1100;

type Kind = (typeof kinds)[number];

/**
 * A server with three other players who fire. New fish come as others leave, and some hits are catches. It runs in a thread of its own,
 * because in the real game it runs on another machine.
 */
class Tide {
  private readonly random = seeded(1);
  /** The fish in the sea, with the moments when they leave. */
  private readonly fish = new Map<number, { kind: Kind; until: number }>();
  private readonly onTheWay: { at: number; packet: Packet }[] = [];
  private now = 0;
  private lastId = 0;
  private lastShot = 0;
  private frames = 0;

  constructor(
    private readonly codec: Codec,
    private readonly sea: Sea,
  ) {}

  /** Returns the packets that reach the page in its next frame. */
  turn({ now, sent, arrivals }: Turn): Packet[] {
    this.now = now;
    if (this.frames++ === 0) this.open();
    for (const packet of sent) this.hear(packet);
    for (const [id, { until }] of this.fish) if (until <= now) this.fish.delete(id);
    for (const what of arrivals) this[what]();
    if (this.fish.size < most) this.send('FishOut', { Info: this.come(this.next(), 0) });
    for (const chair of [1, 2, 3]) if ((this.frames + chair * 5) % cadence === 0) this.shoot(chair);
    const due = this.onTheWay.filter(({ at }) => at <= now);
    this.onTheWay.splice(0, this.onTheWay.length, ...this.onTheWay.filter(({ at }) => at > now));
    return due.map(({ packet }) => packet);
  }

  private open(): void {
    this.send('PlayerSitDown', {
      Info: chairs.map((chair) => ({ ChairID: chair, UserID: own + chair, NickName: `Player${chair}`, Score: 1e7 })),
    });
    this.send('GameScene', {
      BulletType: chairs.map(() => 0),
      BulletTimes: chairs.map(() => price),
      UserScore: chairs.map(() => 1e7),
      GameType: chairs.map(() => 0),
      BombPID: chairs.map(() => 0),
      FishInfo: Array.from({ length: most }, () => this.come(this.next(), 0.1 + 0.7 * this.random())),
    });
  }

  private hear(packet: Uint8Array): void {
    for (const { main, sub, body } of readFrames(packet).frames) {
      const name = messageAt(main, sub);
      if (name === 'GameFire') {
        const { BulletID, Speed, Angle } = this.codec.readRequest(name, body);
        this.send(name, { ResCode: 0, ChairID: 0, UserScore: price, BulletID, Speed, Angle, FishID: 0 }, journey);
      } else if (name === 'GameCrash') this.hit(this.codec.readRequest(name, body));
    }
  }

  private hit({ BulletID = 0, FishID = 0 }: RequestOf<'GameCrash'>): void {
    const { kind, worth } = this.fish.get(FishID)?.kind ?? {};
    if (!kind || this.random() * luck > 1) return;
    this.fish.delete(FishID);
    const Times = worth?.[0] ?? 10;
    const DeadInfo = [{ ID: FishID, KindID: kind, Type: 0, Times, Score: Times * price }];
    this.send('GameCrash', { ChairID: Math.max(0, Math.floor(BulletID / numbers) - 1), Cannon: price, DeadInfo }, journey);
  }

  private shoot(chair: number): void {
    const BulletID = [numbers * (chair + 1) + (++this.lastShot % numbers)];
    const Angle = (270 + 120 * (this.random() - 0.5)) * G.BulletAngleConverTo;
    const Speed = G.BulletSpeed * G.BulletSpeedConverTo;
    this.send('GameFire', { ResCode: 0, ChairID: chair, UserScore: price, BulletID, Speed, Angle, FishID: 0, Help: true });
  }

  private boss(): void {
    const kind = kinds.find((one) => one.kind === bossKind);
    if (kind) this.send('FishOut', { Info: this.come(kind, 0) });
  }

  private formation(): void {
    this.send('FishArrayPre');
    const kind = this.pick(this.sea.strip);
    this.send('FishArrayOut', { ArrayType: 2, Info: Array.from({ length: 40 }, () => this.come(kind, 0)) });
  }

  private next(): Kind {
    const { strip, skeleton, skeletons } = this.sea;
    let swim = 0;
    for (const { kind } of this.fish.values()) if (skeleton.includes(kind)) swim++;
    return this.pick(swim < skeletons ? skeleton : strip);
  }

  /** Adds a fish that has already swum this part of its way. */
  private come(kind: Kind, part: number): FishItemInfo {
    const { road, seconds } = kind;
    const CreateTime = Math.round(this.now - part * seconds * 1000);
    const Path = this.pick((roads as Record<string, { paths: number[] }>)[road]?.paths ?? [75]);
    this.fish.set(++this.lastId, { kind, until: CreateTime + seconds * 1000 });
    return { ID: this.lastId, KindID: kind.kind, Type: 0, Path, LifeTime: seconds, CreateTime, Params: [] } as unknown as FishItemInfo;
  }

  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)] as T;
  }

  private send<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>, after = 0): void {
    this.onTheWay.push({ at: this.now + after, packet: this.codec.writeResponse(name, body) });
  }
}

let tide: Tide | undefined;
self.onmessage = async ({ data }: MessageEvent<Sea | Turn>) => {
  if ('skeletons' in data) tide = new Tide(await Codec.load(), data);
  self.postMessage('skeletons' in data ? [] : tide?.turn(data));
};
