import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { dollLevels } from '#rules/carnival';

/** The packs whose pools it tells of, from the least to the greatest. */
const packs: readonly number[] = dollLevels.map(({ goods }) => goods);
/** Seconds until the number appears, between two of its digits, and until all is over. */
const [appears, apart, stands] = [0.4, 0.5, 5];
/** Seconds for which a digit that still rolls shows the same. */
const rolls = 0.05;

/** A share of a pool: digits roll, and settle one after the other, the last first. */
export class Win2PoolNode extends Component {
  /** What is shown of each grade, from "1" to "5". */
  readonly grade!: Faces;
  readonly action!: Node;
  /** From left to right. */
  readonly digits!: readonly Label[];

  private pack = 0;
  private score = '';

  /** Before any hook. */
  setWinInfo({ ID = 0, Score = 0 }: { ID?: number; Score?: number }): void {
    this.pack = ID;
    this.score = `${Score}`.padStart(this.digits.length, '0');
  }

  override onLoad(): void {
    this.grade.shown = `${Math.max(0, packs.indexOf(this.pack)) + 1}`;
    this.action.active = false;
    this.scheduleOnce(() => this.tell(), appears);
  }

  private tell(): void {
    this.action.active = true;
    let settled = 0;
    const roll = () => {
      const rolling = this.digits.slice(0, this.digits.length - settled);
      for (const digit of rolling) digit.string = `${Math.floor(Math.random() * 10)}`;
    };
    const settle = () => {
      settled++;
      const place = this.digits.length - settled;
      const digit = this.digits[place];
      if (digit) digit.string = this.score[place] ?? '0';
      AudioManager.sound('effect/turntable_selected');
      if (settled < this.digits.length) this.scheduleOnce(settle, apart);
      else this.unschedule(roll);
    };
    this.schedule(roll, rolls);
    roll();
    settle();
    this.scheduleOnce(() => this.node.destroy(), stands);
  }
}
