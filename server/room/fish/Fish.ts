import type { Draft, ResponseOf } from '#proto/messages';
import { roleOf } from '#rules/room/FishRole';
import { OutType } from '#rules/room/OutType';
import { rush } from '#rules/room/templeBosses';
import { behindWhenCalled, type Course, stageOf } from '#rules/sea/stages';
import type { Pose } from '#rules/sea/ways';
import type { Swimmer } from '../balance/Tides';
import { roads } from '../balance/tables';
import { screen } from '../balance/ways';
import { leastCoupons } from '../rewards/drops';
import { kindNow, swells } from './swelling';

export type FishRecord = Draft<NonNullable<ResponseOf<'FishOut'>['Info']>>;

/** How many milliseconds late a hit may be reported. */
const LATE = 1500;
/** The width of the widest screen, and how far outside of it the middle of a fish can be while its body is still seen. */
const WIDEST = 1625;
const EDGE = 150;

/** One fish of a table's sea. */
export class Fish {
  /** A boss's place on the stage, 0 for the usual one. For the tortoise: the age at which it began to walk. */
  station = 0;
  /** Further fields of the record that clients get. */
  more: FishRecord = {};
  /** While it is true, nothing can hit the fish. */
  isSealed = false;
  /** How many bullets have hit it. */
  hits = 0;
  /** The ids of the players who have knocked a treasure box off it. */
  readonly boxes: number[] = [];

  constructor(
    readonly id: number,
    readonly swimmer: Swimmer,
    /** The chair of the player whose lamp or horn has called it. */
    private readonly caller?: number,
  ) {}

  /** Whether the fish can be seen on every screen. */
  isInView(now: number): boolean {
    return !this.isSealed && this.swimmer.from * 1000 <= now && now < this.swimmer.till * 1000;
  }

  hasEnded(now: number): boolean {
    return now >= this.swimmer.ends * 1000 + LATE;
  }

  /** Whether a hit that is reported now can be true: the fish must have been on somebody's screen a moment ago. */
  canBeHit(now: number): boolean {
    if (this.isSealed) return false;
    return [0, LATE / 2, LATE].some((ago) => {
      const { x, y } = this.placeAt(now - ago);
      return x > -EDGE && x < WIDEST + EDGE && y > -EDGE && y < screen.height + EDGE && now - ago >= this.swimmer.since * 1000;
    });
  }

  /** To be called when it has stood still for so many seconds. */
  delay(seconds: number): void {
    this.swimmer.since += seconds;
    this.swimmer.from += seconds;
    this.swimmer.till += seconds;
    this.swimmer.ends += seconds;
  }

  /** Its position as players at the lower seats see it. The origin is the lower left corner. */
  placeAt(now: number): Pose {
    const place = { x: 0, y: 0, angle: 0 };
    const { since, rushes = Number.POSITIVE_INFINITY } = this.swimmer;
    const ahead = this.behind + (rush - 1) * Math.max(0, now / 1000 - rushes);
    this.course.at(now / 1000 - since + ahead, place);
    return place;
  }

  /** How many seconds of its life a called fish skips, so that it appears in view. */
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

  /** For bosses who must be beaten several times: how often they were beaten, how often it takes, and where they stand. */
  private get fight(): number[] {
    const { kind, lives } = this.swimmer;
    return kind.lives ? [kind.lives - lives, kind.lives, 0, 0, this.station] : [];
  }

  /** What clients are told of the fish. */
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
