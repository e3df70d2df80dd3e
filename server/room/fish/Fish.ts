import type { Draft, ResponseOf } from '#proto/messages';
import { roleOf } from '#rules/room/FishRole';
import { rush } from '#rules/room/templeBosses';
import { behindWhenCalled, type Course, stageOf } from '#rules/sea/stages';
import type { Pose } from '#rules/sea/ways';
import type { Swimmer } from '../balance/Tides';
import { roads } from '../balance/tables';
import { screen } from '../balance/ways';
import { leastCoupons } from '../rewards/drops';
import { kindNow, swells } from './swelling';

export type FishRecord = Draft<NonNullable<ResponseOf<'FishOut'>['Info']>>;

/** How a fish has come, as records tell it. */
enum OutType {
  Alone = 0,
  InSchool = 1,
  InRow = 2,
  Called = 4,
}

/** Milliseconds that a hit may be on its way. */
const LATE = 1500;
/** The widest screen, and by how much of its body a fish is seen whose middle is outside. */
const WIDEST = 1625;
const EDGE = 150;

/** One fish of a table's sea. */
export class Fish {
  /** Where on the stage a boss stands, 0 for its usual place; the age at which the tortoise has begun to walk. */
  station = 0;
  /** What else clients need to know of it. */
  more: FishRecord = {};
  /** Nothing can hit it. */
  isSealed = false;
  /** Bullets that it has taken. */
  hits = 0;
  /** Players who have knocked a treasure box off it. */
  readonly boxes: number[] = [];

  constructor(
    readonly id: number,
    readonly swimmer: Swimmer,
    /** Whose lamp or horn has called it. */
    private readonly caller?: number,
  ) {}

  /** On every screen. */
  isInView(now: number): boolean {
    return !this.isSealed && this.swimmer.from * 1000 <= now && now < this.swimmer.till * 1000;
  }

  hasEnded(now: number): boolean {
    return now >= this.swimmer.ends * 1000 + LATE;
  }

  /** A hit that is told now can have met it: it was lately on somebody's screen. */
  canBeHit(now: number): boolean {
    if (this.isSealed) return false;
    return [0, LATE / 2, LATE].some((ago) => {
      const { x, y } = this.placeAt(now - ago);
      return x > -EDGE && x < WIDEST + EDGE && y > -EDGE && y < screen.height + EDGE && now - ago >= this.swimmer.since * 1000;
    });
  }

  /** It stood still for so many seconds. */
  delay(seconds: number): void {
    this.swimmer.since += seconds;
    this.swimmer.from += seconds;
    this.swimmer.till += seconds;
    this.swimmer.ends += seconds;
  }

  /** Where it is, as those at the lower seats see it; the origin is the lower left corner. */
  placeAt(now: number): Pose {
    const place = { x: 0, y: 0, angle: 0 };
    const { since, rushes = Number.POSITIVE_INFINITY } = this.swimmer;
    const ahead = this.behind + (rush - 1) * Math.max(0, now / 1000 - rushes);
    this.course.at(now / 1000 - since + ahead, place);
    return place;
  }

  /** Seconds of its life that it didn't spend here. */
  get behind(): number {
    return this.caller === undefined ? 0 : behindWhenCalled(this.course, this.swimmer.swim.life);
  }

  private get course(): Course {
    return stageOf(this.swimmer.kind.kind, false, this.station) ?? this.swimmer.swim;
  }

  private get outType(): OutType {
    if (this.caller !== undefined) return OutType.Called;
    if (this.swimmer.company === 'formation') return OutType.InRow;
    return this.swimmer.company > 1 ? OutType.InSchool : OutType.Alone;
  }

  /** How often a boss was beaten that takes it several times, of how many; and where he stands. */
  private get fight(): number[] {
    const { kind, lives } = this.swimmer;
    return kind.lives ? [kind.lives - lives, kind.lives, 0, 0, this.station] : [];
  }

  /** What clients need to show it. */
  get record(): FishRecord {
    const { kind, path, swim, since, offset, signed } = this.swimmer;
    return {
      ID: this.id,
      KindID: kind.kind,
      Type: roleOf(kind.kind),
      Path: path,
      LifeTime: swim.life,
      CreateTime: Math.round(since * 1000),
      OutType: this.outType,
      ChairID: this.caller,
      Times: swells(this) || signed ? kindNow(this).worth[0] : leastCoupons(kind),
      PointX: offset.x,
      PointY: offset.y,
      Params: roads.loop.paths.includes(path) ? [0, ...(roads.loop.legs ?? [])] : this.fight,
      ...this.more,
    };
  }
}
