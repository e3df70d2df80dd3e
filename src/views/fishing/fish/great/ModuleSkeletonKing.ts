import type { FishItemInfo } from '#cache/proto/schema';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { type Course, Stand } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import { dying, type End } from '../ends';
import { playOver } from '../playOver';
import type { SeaClock } from '../SeaClock';
import { ModuleStagedFish } from './ModuleStagedFish';

/** The `OtherType` of a message for which he vanishes and comes up in another place. For all others he leaps there. */
const vanishes = 1;
const leap = { seconds: 0.8 };
/** His scale. He grows each time that he is beaten, and with every strike. */
const size = { first: 0.8, more: 0.01, last: 0.9, strike: 0.02 };
/** The number of guitar licks. Each is higher than the one before. */
const licks = 10;
/** The lamps of his stage: as usual, when he is nearly beaten, and while he strikes. */
const [usual, hot, wild] = [0, 1, 2];
const sound = (name: string) => AudioManager.sound(`effect/kulou/${name}`);
const light = (mood: number) => LNotificationCenter.postNotification(NotifyKey.ON_SEA_MOOD, mood);

/** The parameters say how often he was beaten, and how often he must be. */
const isNearlyBeaten = ([hit = 0, hits = 0]: readonly number[]) => hit + 1 === hits;

/** The Rock Star, king of the skeletons. He plays in five places of his stage. */
export class ModuleSkeletonKing extends ModuleStagedFish {
  protected readonly roles = [FishRole.RockStar, FishRole.RockStarEncore];

  override init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    super.init(row, record, course, sea);
    if (isNearlyBeaten(record.Params ?? [])) light(hot);
  }

  protected override changes({ FishInfo, OtherType = 0 }: ResponseOf<'FishInfoChangeResp'>): void {
    this.upHumanSkeleonPos(FishInfo?.Params[4] ?? 0, OtherType);
  }

  upHumanSkeleonPos(station: number, how: number): void {
    const { course } = this.motion;
    if (!this.isLive || !(course instanceof Stand)) return;
    if (how !== vanishes) {
      sound('rock_tiao');
      course.goTo(station, leap);
      this.act(['tianyue']);
      return;
    }
    sound('rock_chu');
    this.act(['xiaoshi'], () => {
      course.goTo(station);
      this.appears();
    });
  }

  override playStruck(params: readonly number[]): void {
    const isLast = isNearlyBeaten(params);
    this.fishCfg = { ...this.fishCfg, scale: isLast ? size.last : size.first + size.more * (params[0] ?? 0) };
    sound('rock_baoji');
    this.act(['tanzou2']);
    if (!isLast) return;
    AudioManager.music('bg/scene1/bgm2');
    light(hot);
  }

  override strike(blow: number, chair: number): void {
    super.strike(blow, chair);
    this.fishCfg = { ...this.fishCfg, scale: size.last + size.strike * (blow - 1) };
    sound(`kulou_kuang_${Math.min(licks, Math.max(1, blow))}`);
    if (blow > 1) return;
    AudioManager.music('bg/scene1/bgm3');
    light(wild);
  }

  protected override arrive(isNew: boolean): void {
    if (isNew) this.appears();
    else super.arrive(isNew);
  }

  /** He was caught: he bows and sinks into the ground. */
  protected override die(): End {
    sound('rock_win_end');
    light(usual);
    return this.sinksAfter('chenggong') ?? super.die();
  }

  /** He gets away: he loses his head and sinks into the ground. */
  protected override leave(): End {
    light(usual);
    sound('rock_taopao');
    AudioManager.music('bg/scene1/bgm4');
    playOver(this, 'res/ani/newfishani/miss', 'miss');
    return this.sinksAfter('duantou') ?? super.leave();
  }

  private sinksAfter(last: string): End | null {
    const seconds = this.playAll([last, 'xiaoshi']);
    this.scheduleOnce(() => sound('rock_chu'), this.secondsOf(last));
    return seconds > 0 ? dying(seconds) : null;
  }

  private appears(): void {
    // The sound waits for the next frame, when he can be seen.
    this.scheduleOnce(() => sound('rock_ru'));
    this.act(['chuxian']);
  }
}
