import { startUpdateText } from '#common/counters/rolls';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';

/** Passed on to `startUpdateText`, which takes five times as long. */
const seconds = 0.3;
/** Seconds after which the node is destroyed even if its skeleton couldn't be loaded. */
const longest = 8;

/** A great win in the middle of the screen. Its score counts up. Then it disappears by itself. */
export class BigWin extends Component {
  spine!: Skeleton;
  number!: Label;
  /** The part of the win that a rune has added. */
  rune: Node | null = null;
  runeScore: Label | null = null;

  private score = 0;
  private counted: (() => void) | null = null;

  /** `counted` is called when the score has counted up. */
  init(score: number, runeScore: number, counted: () => void): void {
    this.score = score - runeScore;
    this.counted = counted;
    if (this.rune) this.rune.active = runeScore > 0;
    if (this.runeScore) this.runeScore.string = `+${runeScore}`;
  }

  override onLoad(): void {
    const { spine, number, score } = this;
    spine.attach(number.node, 'number');
    if (this.rune) spine.attach(this.rune, 'whole');
    spine.onEnd = () => this.node.destroy();
    this.scheduleOnce(() => this.node.destroy(), longest);
    this.scheduleOnce(() => {
      startUpdateText(number.node, number, 0, score, seconds, this.counted);
      AudioManager.sound('effect/number_roll');
    }, 0.2);
  }
}
