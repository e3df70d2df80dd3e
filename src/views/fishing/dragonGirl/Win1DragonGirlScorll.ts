import { playStrip } from '#common/animations/strips';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { scaleTo, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { SpecialPoints } from '#rules/room/SpecialGame';

/** Seconds until the digits are known, from then until the first digit stops, between two digits that stop, and until the scroll closes. */
const times = { begins: 1, first: 1.5, more: 0.5, all: 4 };
/** Seconds for which each passing digit is shown. */
const passes = 0.03;

/** A scroll that shows the points of one event. If they are the best of the day, they are remembered. */
export class Win1DragonGirlScorll extends WinBase {
  /** The titles for points from wealth, from the dragon girl and from the beast. */
  title1!: Node;
  titel2!: Node;
  titel3!: Node;
  /** The labels of the digits and the rolling pictures in their places, both from the last digit to the first. */
  nums: Label[] = [];
  anis: Sprite[] = [];

  private score = 0;

  /** Must be called before the node is added to the scene. `kind` is one of `SpecialPoints`. */
  init(kind: number, score: number, _coins = 0, extra = 0): void {
    this.score = score;
    this.title1.active = kind === SpecialPoints.Wealth;
    this.titel2.active = kind === SpecialPoints.Girls;
    this.titel3.active = kind === SpecialPoints.Beast;
    const { getDrakanScore, setDrakanScore, getMammonScore, setMammonScore, getDragonScore, setDragonScore } = PlayerRecord;
    if (kind === SpecialPoints.Girls && score > (getDrakanScore() ?? 0)) setDrakanScore(score);
    if (kind === SpecialPoints.Wealth && extra > (getMammonScore() ?? 0)) setMammonScore(extra);
    if (kind === SpecialPoints.Beast && extra > (getDragonScore() ?? 0)) setDragonScore(extra);
  }

  override onLoad(): void {
    for (const ani of this.anis) playStrip(ani, 'res/ani/reel', 'shuzi_', 9, { loops: true, seconds: passes });
    AudioManager.sound('effect/turntable_runing_0');
    this.scheduleOnce(() => this.tell(), times.begins);
  }

  private tell(): void {
    const digits = `${this.score}`.padStart(this.nums.length, '0');
    for (const [place, num] of this.nums.entries()) {
      num.string = digits.at(-1 - place) ?? '0';
      this.scheduleOnce(() => this.stop(place), times.first + place * times.more);
    }
    this.scheduleOnce(() => this.close(), times.all);
  }

  private stop(place: number): void {
    const num = this.nums[place]?.node;
    this.anis[place]?.node.destroy();
    if (!num) return;
    num.active = true;
    num.runAction(sequence(scaleTo(0.08, 1.3), scaleTo(0.1, 1)));
    AudioManager.sound('effect/A3047/xuanzhong');
  }
}
