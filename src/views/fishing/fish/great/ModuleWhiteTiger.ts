import type { FishItemInfo } from '#cache/proto/schema';
import { AudioManager } from '#GameUtils/AudioManager';
import { observe } from '#network/message/observe';
import type { Course } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import { ModuleSpineFish } from '../ModuleSpineFish';
import { playOver } from '../playOver';
import type { SeaClock } from '../SeaClock';

/**
 * The tiger's three stages: the repeated animation, its music, and the animation and sound with which the stage begins. Before the second
 * stage the tiger loses its armour, before the third it catches fire.
 */
const stages = [
  { loops: '1', music: 'effect/Wboss1' },
  { loops: '3', music: 'effect/Wboss3', begins: '2', sound: 'effect/Wboss2' },
  { loops: '5', music: 'effect/Wboss5', begins: '4', sound: 'effect/Wboss4' },
] as const;
/** Players who join more than so many seconds after a stage has begun don't see its beginning. */
const fresh = 2;
/** Seconds for which clouds hide the tiger at first. They have their own music. */
const clouds = 4.4;

/** The white tiger. Its stage depends only on its age, so that all players see the same. */
export class ModuleWhiteTiger extends ModuleSpineFish {
  /** The seconds of the first two stages. */
  private lengths: readonly number[] = [];
  private stage = -1;

  override init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    super.init(row, record, course, sea);
    this.lengths = [record.Stage1, record.Stage2].map((stage) => stage?.Time ?? Number.POSITIVE_INFINITY);
    observe(this, 'WorldBossCrashReq', ({ AwardScore = 0 }) => {
      if (AwardScore > 0) this.addScoreAni();
    });
  }

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    if (this.picture.data && this.isLive) this.follow(this.motion.age(sea));
    return super.swim(sea, dt, isTurned);
  }

  protected override arrive(): void {
    this.stage = -1;
  }

  private follow(age: number): void {
    const [first = 0, second = 0] = this.lengths;
    const since = age < first ? 0 : age < first + second ? first : first + second;
    const stage = age < first ? 0 : age < first + second ? 1 : 2;
    if (stage === this.stage) return;
    this.stage = stage;
    const { loops, music, ...change } = stages[stage as 0 | 1 | 2];
    AudioManager.music(music, clouds - age);
    if ('begins' in change && age - since < fresh) {
      AudioManager.sound(change.sound);
      this.play(change.begins);
      this.picture.addAnimation(0, loops, true);
    } else this.picture.setAnimation(0, loops, true);
  }

  /** Shows that the tiger has paid for a hit. */
  private addScoreAni(): void {
    AudioManager.sound('effect/Wboss7');
    playOver(this, 'res/ani/holyMonster/baoxingxing', 'animation');
  }
}
