import type { Draft, ResponseOf } from '../../proto/messages';
import type { Swimmer } from './balance/Tides';
import { roads } from './balance/tables';
import { typeOf } from './fishTypes';

export type FishRecord = Draft<NonNullable<ResponseOf<'FishOut'>['Info']>>;

/** How a fish has come, as records tell it. */
enum OutType {
  Alone = 0,
  InRow = 2,
  Called = 4,
}

/** One fish of a table's sea. */
export class Fish {
  constructor(
    readonly id: number,
    readonly swimmer: Swimmer,
    /** Whose lamp or horn has called it. */
    private readonly caller?: number,
  ) {}

  isInView(now: number): boolean {
    return this.swimmer.from * 1000 <= now && this.lives(now);
  }

  lives(now: number): boolean {
    return now < this.swimmer.till * 1000;
  }

  /** What clients need to show it. */
  get record(): FishRecord {
    const { kind, path, seconds, since, offset } = this.swimmer;
    return {
      ID: this.id,
      KindID: kind.kind,
      Type: typeOf(kind.kind),
      Path: path,
      LifeTime: seconds,
      CreateTime: Math.round(since * 1000),
      OutType: this.caller !== undefined ? OutType.Called : offset ? OutType.InRow : OutType.Alone,
      ChairID: this.caller,
      PointX: offset?.x ?? 0,
      PointY: offset?.y ?? 0,
      Params: roads.loop.paths.includes(path) ? [0, ...(roads.loop.legs ?? [])] : [],
    };
  }
}
