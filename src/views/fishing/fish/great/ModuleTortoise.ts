import type { FishItemInfo } from '#cache/proto/schema';
import { AudioManager } from '#GameUtils/AudioManager';
import { FishRole } from '#rules/room/FishRole';
import { type Course, Roam } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import { dying, type End } from '../ends';
import type { SeaClock } from '../SeaClock';
import { ModuleStagedFish } from './ModuleStagedFish';

/** Strengths in tenths of a per cent at which the tortoise is sealed or weak. */
const sealed = 1000;
const weak = 10;
/** Seconds between two sounds of the tortoise. */
const speaks = 5;
const sound = (name: string) => AudioManager.sound(`effect/xuanwu/${name}`);

/** The animation that is repeated in each mood, and its sound. */
const moods = { sealed: ['fengyin', 'X_Fen'], walks: ['yidong', 'X_Zou'], weak: ['xuruo', 'X_Ruo'] } as const;

/** The black tortoise. It is sealed while its guards are there. Afterwards it can be hunted, and in the end it is weak. */
export class ModuleTortoise extends ModuleStagedFish {
  protected readonly roles = [FishRole.BlackTortoise];
  private mood: keyof typeof moods = 'walks';

  override init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    super.init(row, record, course, sea);
    const { XuanWuHP } = record;
    this.mood = XuanWuHP === sealed ? 'sealed' : XuanWuHP === weak ? 'weak' : 'walks';
    this.inVisible = XuanWuHP === sealed;
    if (this.mood === 'weak') this.roams((way) => way.rest());
    this.schedule(() => this.isLive && !this.isBeaten && sound(moods[this.mood][1]), speaks);
  }

  get isSealed(): boolean {
    return this.mood === 'sealed';
  }

  /** Breaks the seal. */
  xuanwuJF(): void {
    this.mood = 'walks';
    this.act(['fengyin', 'jipo', 'jiefeng'], () => this.roams((way) => way.setOut()));
    this.scheduleOnce(() => sound('X_Jie'), this.secondsOf('fengyin') + this.secondsOf('jipo'));
  }

  /** The tortoise has lost a part of its strength. Shots can hit it meanwhile. */
  xuanwuJP(): void {
    sound('X_Pai');
    if (this.play('jipo') > 0) this.picture.addAnimation(0, moods.walks[0], true);
  }

  /** The tortoise is weak: the next blow beats it. */
  xuanwuXR(): void {
    this.mood = 'weak';
    this.inVisible = false;
    this.roams((way) => way.rest());
    this.picture.setAnimation(0, moods.weak[0], true);
  }

  /** Changes how the tortoise walks around. Does nothing when it is beaten, because it has another course then. */
  private roams(change: (way: Roam) => void): void {
    const { course } = this.motion;
    if (course instanceof Roam) change(course);
  }

  protected override arrive(): void {
    this.picture.setAnimation(0, moods[this.mood][0], true);
  }

  protected override leave(): End {
    const seconds = this.play('taopao');
    return seconds > 0 ? dying(seconds) : super.leave();
  }
}
