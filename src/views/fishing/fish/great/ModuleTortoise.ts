import { AudioManager } from '#GameUtils/AudioManager';
import { type Course, Roam } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import type { FishItemInfo } from '../../../../../.cache/proto/schema';
import { dying, type End } from '../ends';
import type { SeaClock } from '../SeaClock';
import { ModuleStagedFish } from './ModuleStagedFish';

/** Strengths in tenths of a per cent. */
const sealed = 1000;
const weak = 10;
/** Seconds between two sounds of it. */
const speaks = 5;
const sound = (name: string) => AudioManager.sound(`effect/xuanwu/${name}`);

/** What it does for as long as it isn't disturbed, and its voice meanwhile. */
const moods = { sealed: ['fengyin', 'X_Fen'], walks: ['yidong', 'X_Zou'], weak: ['xuruo', 'X_Ruo'] } as const;

/** The black tortoise: sealed while its guards stand, hunted afterwards, weak in the end. */
export class ModuleTortoise extends ModuleStagedFish {
  protected readonly roles = [66];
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

  /** The seal breaks. */
  xuanwuJF(): void {
    this.mood = 'walks';
    this.act(['fengyin', 'jipo', 'jiefeng'], () => this.roams((way) => way.setOut()));
    this.scheduleOnce(() => sound('X_Jie'), this.secondsOf('fengyin') + this.secondsOf('jipo'));
  }

  /** A part of its strength is gone. It can be hit all the time. */
  xuanwuJP(): void {
    sound('X_Pai');
    if (this.play('jipo') > 0) this.picture.addAnimation(0, moods.walks[0], true);
  }

  /** One more, and it is beaten. */
  xuanwuXR(): void {
    this.mood = 'weak';
    this.inVisible = false;
    this.roams((way) => way.rest());
    this.picture.setAnimation(0, moods.weak[0], true);
  }

  /** Beaten, it has another course. */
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
