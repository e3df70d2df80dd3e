import type { Draft, ResponseOf } from '../../proto/messages';
import { type Swimmer, Tides } from './balance/Tides';
import { formations, type Room, roads, timetable } from './balance/tables';
import { typeOf } from './fishTypes';

export type FishRecord = NonNullable<ResponseOf<'FishOut'>['Info']>;

export interface Fish {
  readonly id: number;
  readonly swimmer: Swimmer;
  readonly record: Draft<FishRecord>;
}

/** Milliseconds between two looks at what should come. */
const PACE = 500;

/** The fish of one table. Where they are follows from the server's clock alone. */
export class Sea {
  private readonly fish = new Map<number, Fish>();
  private readonly tides: Tides;
  private lastId = 0;
  private nextLook: number;

  constructor(room: Room, random: () => number, now: number) {
    this.tides = new Tides(room, { timetable, roads, formations }, random, now / 1000);
    for (const swimmer of this.tides.fish) this.add(swimmer);
    this.nextLook = now + PACE;
  }

  /** Answers who came, in the groups that they came in. */
  advance(now: number): Fish[][] {
    if (now < this.nextLook) return [];
    this.nextLook = now + PACE;
    const groups = new Map<string, Fish[]>();
    for (const swimmer of this.tides.advance(now / 1000)) {
      const fish = this.add(swimmer);
      const key = `${swimmer.path} ${swimmer.offset !== undefined || swimmer.kind.kind}`;
      const group = groups.get(key) ?? [];
      group.push(fish);
      groups.set(key, group);
    }
    for (const [id, { swimmer }] of this.fish) if (!this.tides.fish.has(swimmer)) this.fish.delete(id);
    return [...groups.values()];
  }

  /** A fish that lives. */
  find(id: number | undefined, now: number): Fish | undefined {
    const fish = this.fish.get(id ?? 0);
    return fish && fish.swimmer.till * 1000 > now ? fish : undefined;
  }

  has(fish: Fish | undefined, now: number): fish is Fish {
    return fish !== undefined && this.find(fish.id, now) === fish;
  }

  /** Those that can be seen. */
  inView(now: number): Fish[] {
    return this.all().filter(({ swimmer }) => swimmer.from * 1000 <= now && now < swimmer.till * 1000);
  }

  all(): Fish[] {
    return [...this.fish.values()];
  }

  /** One catch of it was paid. */
  caught(fish: Fish): void {
    this.tides.caught(fish.swimmer);
    if (fish.swimmer.lives <= 0) this.fish.delete(fish.id);
  }

  private add(swimmer: Swimmer): Fish {
    const { kind, path, seconds, since, offset } = swimmer;
    const id = ++this.lastId;
    const record = {
      ID: id,
      KindID: kind.kind,
      Type: typeOf(kind.kind),
      Path: path,
      LifeTime: seconds,
      CreateTime: Math.round(since * 1000),
      OutType: offset ? 11 : 0,
      PointX: offset?.x ?? 0,
      PointY: offset?.y ?? 0,
      Params: roads.loop.paths.includes(path) ? [0, ...(roads.loop.legs ?? [])] : [],
    };
    const fish = { id, swimmer, record };
    this.fish.set(id, fish);
    return fish;
  }
}
