import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { dollLevels } from '#rules/carnival';

/** The packs that have a pool, from the cheapest to the most expensive. */
const packs: readonly number[] = dollLevels.map(({ goods }) => goods);
/** Seconds until the number appears, between two digits that stop, and until everything has ended. */
const [appears, apart, stands] = [0.4, 0.5, 5];
/** Seconds for which a rolling digit shows the same number. */
const rolls = 0.05;

/** Shows the share of a pool that the player has won. The digits roll and stop one after the other, the last one first. */
export class Win2PoolNode extends Component {
  /** The pictures for each grade, from "1" to "5". */
  readonly grade!: Faces;
  readonly action!: Node;
  /** The digits from left to right. */
  readonly digits!: readonly Label[];

  private pack = 0;
  private score = '';

  /** Must be called before the node is added to the scene. */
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
